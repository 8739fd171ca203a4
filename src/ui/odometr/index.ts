export { Odometr, type OdometrProps } from './Odometr';
