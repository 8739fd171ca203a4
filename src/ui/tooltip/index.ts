export type { TooltipPlacement } from './placeTip';
export { Tooltip, type TooltipProps } from './Tooltip';
export { useTooltip } from './useTooltip';
