import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { useSilentFetch } from '@/core/queries/useFetch';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getLotteryTicketsList } from '../actions';
import { ELotteryModalNames, type TicketModalSettings, useLotteryModal } from '../modals';
import { getLotteryTicketBySlugSelect } from '../selectors';
import type { Lottery } from '../types';

export function LotteryPageCardsTicket({ lottery }: { lottery: Lottery }) {
  return lottery.userTickets || lottery.userTicketsWin ? <Tickets lottery={lottery} /> : null;
}

function Tickets({ lottery: { slug, userTickets, userTicketsWin } }: { lottery: Lottery }) {
  const { t } = useTranslation();
  const { tickets = [], winningTickets = [] } = useSelector(getLotteryTicketBySlugSelect(slug)) ?? {};
  // Refetches when the round's counts change.
  useSilentFetch(getLotteryTicketsList(slug), userTickets, userTicketsWin);

  if (!tickets.length && !winningTickets.length) return null;
  return (
    <View style={stylesBase.cards}>
      <CardTicket
        title={`${t('Your tickets')}:`}
        count={tickets.length}
        modalSettings={{ round: slug, list: 'tickets' }}
      />
      <CardTicket
        title={`${t('Winning tickets')}:`}
        count={winningTickets.length}
        modalSettings={{ round: slug, list: 'winningTickets' }}
        kind="primary"
      />
    </View>
  );
}

interface CardTicketProps {
  title: string;
  count: number;
  modalSettings: TicketModalSettings;
  kind?: 'primary';
}

function CardTicket({ title, count, modalSettings, kind }: CardTicketProps) {
  const themed = useStylesTheme(getStylesTheme);
  const showTickets = useLotteryModal(ELotteryModalNames.ticketListModal);
  if (!count) return null;
  return (
    <View style={[stylesBase.card, themed.card, kind && themed[kind]]}>
      <Typography size="lg" strong style={stylesBase.title}>
        {title}
      </Typography>
      <Icon name="lottery" size={24} />
      <ButtonBox accessibilityLabel={`${title} ${count}`} onPress={() => showTickets(modalSettings)}>
        <Typography size="lg" kind="brand-color-3-500" underline>
          {count}
        </Typography>
      </ButtonBox>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  cards: { alignItems: 'center', gap: 16 },
  card: {
    width: 304,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 6,
  },
  title: { flex: 1 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  card: { backgroundColor: colors['secondary-5'], ...shadows['shadow-1'] },
  primary: { borderWidth: 2, borderColor: colors['brand-color-1-500'] },
});
