/** Amounts travel in hundredths of the currency's unit. Computed plainly, 19.99 times 100 is a little less than 1999. */
export const toHundredths = (units: number) => Number((units * 100).toPrecision(12));
