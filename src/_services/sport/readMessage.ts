import { readJson } from '@/core/readJson';
import { isPath } from '@/core/routing/isPath';

/** What the sportsbook's page tells the app. */
export type SportMessage =
  | { action: 'init' | 'refresh' }
  | { action: 'navigate'; route: string }
  | { action: 'bets_count'; betsTotal: number; sessionData?: unknown }
  | { action: 'betslip_opened'; isOpen: boolean };

/** Nothing for what the app doesn't know, and for places outside of it. */
export function readMessage(text: string): SportMessage | undefined {
  const message = readJson(text) as Record<string, unknown> | null | undefined;
  if (typeof message !== 'object' || !message) return;
  const isKnown = {
    init: true,
    refresh: true,
    navigate: isPath(message.route),
    bets_count: typeof message.betsTotal === 'number',
    betslip_opened: typeof message.isOpen === 'boolean',
  };
  if (isKnown[message.action as keyof typeof isKnown]) return message as SportMessage;
}
