export { generatePaginationItems } from './generatePaginationItems';
export { Pager } from './Pager';
export { PagerCircular } from './PagerCircular';
export { PagerNumeric } from './PagerNumeric';
export { PagerSelect } from './PagerSelect';
export { usePager } from './usePager';
