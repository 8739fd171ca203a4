export { ExternalLink, type ExternalLinkProps } from './ExternalLink';
export { fontFamily } from './fontFamily';
export { Link, type LinkProps } from './Link';
export { Typography, type TypographyProps } from './Typography';
export { type TypeSize, typeScale } from './typeScale';
