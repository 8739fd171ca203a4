export type { TooltipPlacement } from './placeTip';
export { Tooltip, type TooltipProps } from './Tooltip';
export { TooltipSurface, type TooltipSurfaceProps } from './TooltipSurface';
export { useTooltip } from './useTooltip';
