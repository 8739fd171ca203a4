export { ExternalLink } from './ExternalLink';
export { FixedRoom } from './FixedRoom';
export { fontFamily } from './fontFamily';
export { Link } from './Link';
export { Typography, type TypographyProps } from './Typography';
export { textShade } from './textShade';
export { type TypeSize, typeScale } from './typeScale';
