export { AmountWithExchange, ColumnAmount, default as Amount } from './Amount';
export { useAmount } from './useAmount';
