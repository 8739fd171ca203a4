/** Converts to hundredths, the unit of all amounts in requests. Rounds because 19.99 * 100 is less than 1999. */
export const toHundredths = (units: number) => Number((units * 100).toPrecision(12));
