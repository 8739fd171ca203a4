export { ProgressBar, type ProgressBarProps, type ProgressMilestone } from './ProgressBar';
export { ProgressBarAchievementsItem, type ProgressBarAchievementsItemProps } from './ProgressBarAchievementsItem';
