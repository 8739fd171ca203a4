export { CasinoCard, CasinoCardB2B1, CasinoCardB2B2 } from './CasinoCard';
export { cardBoxStyles } from './cardBoxStyles';
export { GameOfMonthCard } from './GameOfMonthCard';
export { LangPanelIcon, useLangSettings } from './LangPanelIcon';
export { LiveDealersCard } from './LiveDealersCard';
export { MultipleGamesList } from './MultipleGamesList';
export type { CasinoCardProps, LiveDealersCardProps } from './types';
export { useCasinoCardWidth } from './useCasinoCardWidth';
export { VisibleWrapper } from './VisibleWrapper';
