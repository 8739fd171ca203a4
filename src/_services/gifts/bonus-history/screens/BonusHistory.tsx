import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { ColumnAmount } from '@/_services/user/amount/ColumnAmount';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { DateRangePicker } from '@/ui/date-picker';
import { AsyncContent, LoadingFailed } from '@/ui/feedback';
import { Icon, type IconProps } from '@/ui/icon';
import { Pager } from '@/ui/pager';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../../messages';
import { EPromoModalNames, usePromoModal } from '../../modals';
import { getWagered } from '../../wagering';
import { useBonusHistory } from '../hooks';
import type { BonusHistoryItem } from '../records';

export function BonusHistory() {
  const { t } = useTranslation();
  const lang = useLang();
  const texts = useGiftMessages();
  const themed = useStylesTheme(getStylesTheme);
  const [isOpen, setOpen] = useState(false);
  const { bonuses, total, pageCount, request, pageNum, setPageNum, dateRange, onChangeDateRange } = useBonusHistory();
  const [start, end] = dateRange;
  const isTotalLoaded = bonuses.length > 0 || request.status === ERequestStatus.FULFILLED;
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="xl" align="center" kind="primary-1-600">
        {texts.bonusHistory}
      </Typography>
      <DateRangePicker
        startDate={start.toDate()}
        endDate={end.toDate()}
        // Without a default, the field would be empty until the player selects a range.
        defaultValue={start.toISOString()}
        onChange={({ startDate, endDate }) => onChangeDateRange(startDate, endDate ?? startDate)}
        isOpen={isOpen}
        setOpen={setOpen}
        locale={lang}
        placeholder={texts.datePickerPlaceholder}
        okText={texts.ok}
        cancelText={texts.cancel}
        style={stylesBase.centred}
      />
      <AsyncContent
        {...request}
        isBlank={!bonuses.length}
        empty={t('No bonuses have been found')}
        style={stylesBase.waiting}
      >
        <TableComponent>
          <TableRow is="header">
            {(['status', 'amount', 'wagering', 'more'] as const).map((column) => (
              <TableCell key={column} style={stylesBase[column]}>
                <Typography size="sm" strong>
                  {texts[column]}
                </Typography>
              </TableCell>
            ))}
          </TableRow>
          {bonuses.map((bonus, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two bonuses may have the same date
            <BonusRow key={`${bonus.date} ${index}`} bonus={bonus} />
          ))}
        </TableComponent>
      </AsyncContent>
      {request.status === ERequestStatus.REJECTED && bonuses.length > 0 && (
        <LoadingFailed retry={request.retry} style={stylesBase.failed} />
      )}
      <Pager numeric pageCount={pageCount} activePage={pageNum} onChange={setPageNum} style={stylesBase.centred} />
      <View style={[stylesBase.total, themed.total]}>
        <Typography kind="primary-1-300">{`${texts.bonusReceived}:`}</Typography>
        <Typography strong kind="primary-1-600">
          {isTotalLoaded ? <Amount value={total} /> : '–'}
        </Typography>
      </View>
    </View>
  );
}

const statusIcons: Record<string, Pick<IconProps, 'name' | 'color'>> = {
  Active: { name: 'arrow-round' },
  Wagered: { name: 'checkmark' },
  Cancelled: { name: 'close', color: 'error-500' },
  Nulled: { name: 'close', color: 'error-500' },
};

function BonusRow({ bonus }: { bonus: BonusHistoryItem }) {
  const texts = useGiftMessages();
  const showDetails = usePromoModal(EPromoModalNames.activeBonusHistoryDetails);
  const { status, amount, currency, wager_target } = bonus;
  const { wagered, percent } = getWagered(bonus);
  const icon = statusIcons[status];
  return (
    <TableRow>
      <TableCell style={stylesBase.status}>{icon && <Icon {...icon} size={16} aria-label={texts[status]} />}</TableCell>
      <TableCell style={stylesBase.amount}>
        <ColumnAmount value={amount} currency={currency} />
      </TableCell>
      <TableCell style={stylesBase.wagering}>
        <Typography size="sm">
          {`${percent}% (`}
          <Amount value={wagered} currency={currency} />
          {` ${texts.of} `}
          <Amount value={wager_target} currency={currency} />)
        </Typography>
      </TableCell>
      <TableCell style={stylesBase.more}>
        <Typography role="button" size="sm" kind="brand-color-3-500" onPress={() => showDetails({ bonus })}>
          {texts.more}
        </Typography>
      </TableCell>
    </TableRow>
  );
}

const stylesBase = StyleSheet.create({
  block: { gap: 16 },
  centred: { alignSelf: 'center' },
  waiting: { minHeight: 330 },
  failed: { minHeight: 0 },
  status: { width: 54 },
  // Wide enough for an amount in Bitcoin.
  amount: { width: '25%', paddingRight: 8 },
  wagering: { flex: 1, paddingVertical: 4 },
  more: { paddingLeft: 8 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 16,
    borderTopWidth: 1,
  },
});

const getStylesTheme = ({ colors }: Theme) => ({ total: { borderTopColor: colors['primary-1-200'] } });
