/*
 * Builds the menu entry for responsible gaming and its sub-pages, whose paths extend the parent's
 * path.
 */
import i18n from 'i18next';
import type { ProfileMenuItem } from '@/_services/profile/menu/types';

/**
 * The title stays a function, so the text is looked up when the menu calls it, not at import.
 * `deposit-limits` gives `/account/profile/limits/deposit-limits`.
 */
const page = (name: string, title: () => string): ProfileMenuItem => ({
  name: '',
  title,
  to: `/account/profile/limits/${name}`,
  hideMenu: true,
});

export const limitsMenu: ProfileMenuItem = {
  name: 'limits',
  title: () => i18n.t('Responsible gaming'),
  to: '/account/profile/limits',
  subMenu: {
    'pause-my-play': page('pause-my-play', () => i18n.t('Pause My Play')),
    'deposit-limits': page('deposit-limits', () => i18n.t('Deposit Limits')),
    'spending-limits': page('spending-limits', () => i18n.t('Spending Limits')),
    'reality-check': page('reality-check', () => i18n.t('Reality Check')),
    'self-exclusion': page('self-exclusion', () => i18n.t('Self-Exclusion')),
    'deposit-net': page('deposit-net', () => i18n.t('Net Deposits')),
  },
};
