export { Card, type CardProps } from './Card';
export { CardBadge, type CardBadgeProps } from './CardBadge';
export { CardBody, type CardBodyProps } from './CardBody';
export { CardContent, type CardContentProps } from './CardContent';
export { CardFooter, type CardFooterProps } from './CardFooter';
export { CardHeader, type CardHeaderProps } from './CardHeader';
export { CardLiveDealers, type CardLiveDealersProps } from './CardLiveDealers';
export {
  CardLiveDealersResults,
  type CardLiveDealersResultsProps,
  type LiveDealersResult,
} from './CardLiveDealersResults';
export { CardLiveDealersV2, type CardLiveDealersV2Props } from './CardLiveDealersV2';
export { CardMedia, type CardMediaProps } from './CardMedia';
export { CardMediaDetails } from './CardMediaDetails';
export { CardMediaDetailsList, type CardMediaDetailsListProps, type DetailsRow } from './CardMediaDetailsList';
export { CardMediaInfo, CardMediaInfoColumn, type CardMediaInfoProps } from './CardMediaInfo';
export { CardMediaOverlay, type CardMediaOverlayProps } from './CardMediaOverlay';
export { CardMediaPrize, type CardMediaPrizeProps } from './CardMediaPrize';
