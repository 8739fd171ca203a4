import { parseCasinoForSection } from '@/_services/games/parsers';
import type { ServerGame } from '@/_services/games/types';
import type { ParserValues } from '@/core/media/selectors';
import type { CashierPayoutHint, Invoice, ScratchCards } from './types';

/** What is added up and compared may come as a text. */
export const parseInvoice = (invoice: Invoice): Invoice => ({
  ...invoice,
  amount: Number(invoice.amount ?? 0),
  paid: Number(invoice.paid),
});

export const parseAvailableScratchCards = (cards?: Partial<ScratchCards>): Partial<ScratchCards> => ({
  deps: cards?.deps,
  start_date: cards?.start_date,
  end_date: cards?.end_date,
});

export const parseCashierPayoutHint = ({
  currency,
  errors,
  warnings,
  success,
  gifts_to_cancel,
}: CashierPayoutHint): CashierPayoutHint => ({ currency, errors, warnings, success, gifts_to_cancel });

/** The games of all lists in one, those of the player's kind of device. */
export const parseWSPayoutDeclinedGames = (
  games: Record<string, ServerGame[]> | undefined,
  isMobile: boolean,
  ...values: ParserValues
) =>
  Object.values(games ?? {})
    .flatMap((list) => list ?? [])
    .filter((game) => game.is_mobile === isMobile)
    .map((game) => parseCasinoForSection(game, ...values));
