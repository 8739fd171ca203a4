export { ExternalLink } from './ExternalLink';
export { fontFamily } from './fontFamily';
export { LimitTextScale, MAX_TEXT_SCALE } from './LimitTextScale';
export { Link } from './Link';
export { Typography, type TypographyProps } from './Typography';
export { textShadow } from './textShadow';
export { TextPart, Untranslated } from './translation';
export { type TypeSize, typeScale } from './typeScale';
export { useTextScale } from './useTextScale';
