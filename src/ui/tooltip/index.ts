export type { TooltipPlacement } from './placeTip';
export { Tooltip } from './Tooltip';
export { TooltipSurface } from './TooltipSurface';
export { TruncatedText } from './TruncatedText';
export { useTooltip } from './useTooltip';
