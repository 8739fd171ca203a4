import type { ReactNode } from 'react';
import { Trans } from 'react-i18next';
import { Link } from '@/ui/typography';
import { EGameSections } from '../types';
import { useContributionMessages } from './messages';

export interface ContributionCategory {
  type: EGameSections;
  title: string;
  /** Shown below the title while the section is open. */
  categoryInfo?: ReactNode;
}

const COVERAGE_NOTE =
  '* Contribution for this game depends on the coverage of the table on a single bet on Roulette Games Supplied by Evolution Gaming. Please find detailed information on bet coverage values on our <1>terms and conditions</1>.';

/** Returns the sections of the contribution page. */
export function useContributionsCategories(): ContributionCategory[] {
  const { casino, liveDealers } = useContributionMessages();
  const terms = <Link to="/termsandconditions" underline={false} />;
  return [
    { type: EGameSections.CASINO, title: casino },
    {
      type: EGameSections.LIVEDEALERS,
      title: liveDealers,
      categoryInfo: <Trans i18nKey={COVERAGE_NOTE} components={{ 1: terms }} />,
    },
  ];
}

/** Returns which sections are open at first: only the casino. */
export const getFoldStateFromCategories = (categories: ContributionCategory[]) =>
  Object.fromEntries(categories.map(({ type }) => [type, type === EGameSections.CASINO]));
