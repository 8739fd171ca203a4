export { CutText } from './CutText';
export type { TooltipPlacement } from './placeTip';
export { Tooltip } from './Tooltip';
export { TooltipSurface } from './TooltipSurface';
export { useTooltip } from './useTooltip';
