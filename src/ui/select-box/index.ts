export { SelectBox } from './SelectBox';
export { SelectBoxContext } from './SelectBoxContext';
export { SelectBoxOption } from './SelectBoxOption';
