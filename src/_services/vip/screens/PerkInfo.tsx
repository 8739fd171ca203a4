import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUserInfoStatusAction } from '@/_services/user/actions';
import { Amount } from '@/_services/user/amount';
import type { UserInfoStatus } from '@/_services/user/records';
import { getUserInfoStatusState } from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { Icon } from '@/ui/icon';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { useVipMessages } from '../messages';
import { useVipModalClose } from '../modals';
import { ChartBar } from './ChartBar';

/** Modal that shows how the player's VIP status is calculated. */
export function PerkInfo({ id }: ModalProps) {
  const texts = useVipMessages();
  const close = useVipModalClose(id);
  const { getUserInfoStatus: info, request } = usePerkInfoModal();
  const sums = [
    [texts.best_months, info?.best_months],
    [texts.current_month, info?.current_month],
  ] as const;
  return (
    <Modal size="full" onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="success-500">
          {texts.perk_info}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <AsyncContent {...request} isBlank={!info} style={stylesBase.waiting}>
          <Typography align="center">{texts.counts_bets_sum}</Typography>
          <ChartBar months={info?.months_counters} />
          {sums.map(([label, value]) => (
            <Typography key={label} kind="primary-1-300">
              {`${label}:\u00a0`}
              <Typography kind="primary-1-600">
                <Amount value={value} currency={info?.currency} />
              </Typography>
            </Typography>
          ))}
          <PerkHistoryTable history={info?.history} />
        </AsyncContent>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={texts.ok} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

export function usePerkInfoModal() {
  const { status: info, requestStatus } = useSelector(getUserInfoStatusState);
  const request = useFetch(requestStatus, getUserInfoStatusAction());
  return { getUserInfoStatus: info, request };
}

const arrows = {
  upgrade: { color: 'success-500', style: { transform: [{ rotate: '-90deg' }] } },
  downgrade: { color: 'error-500', style: { transform: [{ rotate: '90deg' }] } },
} as const;

export function PerkHistoryTable({ history }: Pick<UserInfoStatus, 'history'>) {
  const { perk_history, date: dateLabel, level } = useVipMessages();
  if (!history?.length) return null;
  return (
    <View>
      <Typography role="heading" align="center">
        {perk_history}
      </Typography>
      <TableComponent>
        <TableRow is="header">
          {[dateLabel, level].map((title) => (
            <TableCell key={title} style={stylesBase.cell}>
              <Typography strong>{title}</Typography>
            </TableCell>
          ))}
        </TableRow>
        {history.map(({ date, level_name, type = '' }, index) => {
          const arrow = type in arrows && arrows[type as keyof typeof arrows];
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a day may have several changes
            <TableRow key={`${date} ${index}`}>
              <TableCell style={stylesBase.cell}>
                <Typography>{date}</Typography>
              </TableCell>
              <TableCell style={[stylesBase.cell, stylesBase.level]}>
                {arrow && <Icon name="arrow-round" size={13} {...arrow} />}
                <Typography>{level_name}</Typography>
              </TableCell>
            </TableRow>
          );
        })}
      </TableComponent>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  content: { gap: 12 },
  waiting: { minHeight: 360 },
  cell: { flex: 1 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
