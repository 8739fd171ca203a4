import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Pager, usePager } from '@/ui/pager';
import { Typography } from '@/ui/typography';
import { type TicketModalSettings, useLotteryModalClose } from '../modals';

const TICKETS_PER_PAGE = 20;
const TICKETS_HEIGHT = 400;

/** Searchable, paginated list of the player's ticket numbers. */
export function TicketModal({ id, record: tickets }: RecordModalProps<TicketModalSettings, string[]>) {
  const { t } = useTranslation();
  const close = useLotteryModalClose(id);
  const [search, setSearch] = useState('');
  const { currentPage, handlePageChange } = usePager();

  // Keyboards add a space after a pasted or suggested text.
  const number = search.trim().toLowerCase();
  const matchingTickets = tickets.filter((ticket) => ticket.toLowerCase().includes(number));
  const pageTickets = matchingTickets.slice((currentPage - 1) * TICKETS_PER_PAGE, currentPage * TICKETS_PER_PAGE);
  return (
    <Modal size="m" onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center">
          {t('Your Tickets')}
        </Typography>
      </ModalHeader>
      <ModalContent style={stylesBase.panel} styleContentWrap={stylesBase.content}>
        <Input
          value={search}
          placeholder={t('Tickets Search')}
          startAdornment={<Icon name="search" size={26} />}
          onChangeText={(text) => {
            setSearch(text);
            handlePageChange(1);
          }}
        />
        <View style={stylesBase.tickets}>
          {pageTickets.map((ticket) => (
            <Typography key={ticket} align="center" style={stylesBase.ticket}>
              {ticket}
            </Typography>
          ))}
          {!pageTickets.length && (
            <View style={stylesBase.nothing}>
              <Icon name="search-big" size={110} />
              <Typography strong>{t('Not found')}</Typography>
            </View>
          )}
        </View>
        <Pager
          numeric
          activePage={currentPage}
          pageCount={Math.ceil(matchingTickets.length / TICKETS_PER_PAGE)}
          onChange={handlePageChange}
        />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Close')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  panel: { maxHeight: 520 },
  content: { gap: 8 },
  // Grows with the phone's text size, so that no ticket is cut off.
  tickets: { minHeight: TICKETS_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  ticket: { width: '50%', paddingVertical: 10 },
  nothing: { flex: 1, height: TICKETS_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
