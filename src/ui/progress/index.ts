export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export { ProgressBarAchievementsItem } from './ProgressBarAchievementsItem';
