export { Card, type CardProps } from './Card';
export { CardBody } from './CardBody';
export { CardMedia, type CardMediaProps } from './CardMedia';
export { CardMediaOverlay, type CardMediaOverlayProps } from './CardMediaOverlay';
