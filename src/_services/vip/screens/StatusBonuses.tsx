import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { VipStatus } from '@/_services/user/records';
import { getUserStatusesSelector, getUserStatusSelector } from '@/_services/user/selectors';
import { Icon } from '@/ui/icon';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { useVipMessages } from '../messages';

const NO_VALUE = '-';

/** Table that compares the bonuses of the player's VIP status with those of the next one. */
export function StatusBonuses() {
  const texts = useVipMessages();
  const current = useSelector(getUserStatusSelector)?.status;
  const statuses = useSelector(getUserStatusesSelector);
  if (!current && !statuses) return null;

  // If the player has no status, `findIndex` returns -1, and the next status is the first in the list.
  const next = statuses?.[statuses.findIndex(({ slug }) => slug === current?.slug) + 1];
  const rows: [label: string, getBenefit: (benefits: Benefits) => string | number | undefined][] = [
    [`${texts.rebate} %`, ({ rebate }) => rebate && `${rebate.percent ?? 0}%`],
    [texts.rebateFrequency, ({ rebate }) => rebate?.period],
    [`${texts.cashback} %`, ({ cashback }) => cashback && `${cashback.percent ?? 0}%(x${cashback.wager ?? 0})`],
    [texts.cashbackFrequency, ({ cashback }) => cashback?.period],
  ];
  return (
    <TableComponent>
      <TableRow is="header">
        <TableCell style={stylesBase.label}>
          <Typography strong>{texts.statusBonuses}</Typography>
        </TableCell>
        <TableCell style={stylesBase.cell}>
          <Typography strong>{texts.current}</Typography>
        </TableCell>
        {next && (
          <TableCell style={stylesBase.cell}>
            <Typography strong align="center">
              {texts.next}
            </Typography>
          </TableCell>
        )}
      </TableRow>
      {rows.map(([label, getBenefit]) => (
        <TableRow key={label}>
          <TableCell style={stylesBase.label}>
            <Typography kind="primary-1-300">{label}</Typography>
          </TableCell>
          <TableCell style={stylesBase.cell}>
            <Typography>{getBenefit(current?.benefits ?? {}) ?? NO_VALUE}</Typography>
          </TableCell>
          {next && (
            <TableCell style={[stylesBase.cell, stylesBase.next]}>
              <Icon name="arrow-2" size={16} color="success-500" style={stylesBase.arrow} />
              <Typography>{getBenefit(next.benefits ?? {}) ?? NO_VALUE}</Typography>
            </TableCell>
          )}
        </TableRow>
      ))}
    </TableComponent>
  );
}

type Benefits = NonNullable<VipStatus['benefits']>;

const stylesBase = StyleSheet.create({
  label: { flex: 2 },
  cell: { flex: 1 },
  next: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  arrow: { transform: [{ rotate: '180deg' }] },
});
