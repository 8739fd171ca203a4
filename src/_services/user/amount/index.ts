export { AmountWithExchange, default as Amount } from './Amount';
export { useAmount } from './useAmount';
