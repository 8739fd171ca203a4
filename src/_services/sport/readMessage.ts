import { readJson } from '@/core/readJson';
import { isPath } from '@/core/routing/isPath';

/** Messages from the sportsbook's page. */
export type SportMessage =
  | { action: 'init' | 'refresh' }
  | { action: 'navigate'; route: string }
  | { action: 'bets_count'; betsTotal: number; sessionData?: unknown }
  | { action: 'betslip_opened'; isOpen: boolean };

/** Parses a message. Returns undefined for unknown ones, and for navigation outside the app. */
export function readMessage(text: string): SportMessage | undefined {
  const message = readJson(text) as Record<string, unknown> | null | undefined;
  if (typeof message !== 'object' || !message) return;
  const isValid = {
    init: true,
    refresh: true,
    navigate: isPath(message.route),
    bets_count: typeof message.betsTotal === 'number',
    betslip_opened: typeof message.isOpen === 'boolean',
  };
  if (isValid[message.action as keyof typeof isValid]) return message as SportMessage;
}
