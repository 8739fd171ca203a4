import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Amount } from '@/_services/user/amount';
import { useUserCurrency, useUserFields } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useWork } from '@/core/saga/useWork';
import { useOnChange } from '@/core/useOnChange';
import { Button } from '@/ui/button';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { acceptRebateAction, getRebateAvailableStatusAction, setRebateAvailableStatusAction } from '../actions';
import { getRebateAvailableSelector } from '../selectors';

interface RebateProps extends ViewProps {
  titleColor: ColorToken;
  amountColor: ColorToken;
}

/** What has come back of the player's bets, and the button that turns it into money. */
export function Rebate({ titleColor, amountColor, style, ...rest }: RebateProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const work = useWork();
  const isAvailable = useSelector(getRebateAvailableSelector);
  const accountCurrency = useUserCurrency();
  const { bet_cashback: rebate, currency } = useUserFields('bet_cashback', 'currency') ?? {};

  useEffect(() => {
    if (!isAvailable && rebate) dispatch(getRebateAvailableStatusAction());
    if (isAvailable && !rebate) dispatch(setRebateAvailableStatusAction(false));
  }, [isAvailable, rebate, dispatch]);

  const ask = () => {
    if (isAvailable) dispatch(getRebateAvailableStatusAction());
  };
  // The server answers for one currency.
  useOnChange(ask, accountCurrency, isAvailable);

  return (
    <View {...rest} style={[stylesBase.row, style]}>
      <View style={stylesBase.text}>
        <Typography kind={titleColor}>{t('Rebate')}</Typography>
        <Typography kind={amountColor}>
          <Amount value={Number(rebate) || 0} currency={currency} />
        </Typography>
      </View>
      {isAvailable && (
        <Button size="s" kind="primary1" text={t('Collect')} onPress={() => work(acceptRebateAction())} />
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 32 },
  text: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
