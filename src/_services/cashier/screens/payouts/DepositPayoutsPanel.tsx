import { StyleSheet, View } from 'react-native';
import { useAmount } from '@/_services/user/amount';
import { useUserCurrency } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { usePayouts } from '../../hooks';

/** Panel above the deposit form with the sum of the pending withdrawals in the active currency. */
export function DepositPayoutsPanel() {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const themed = useStylesTheme(getStylesTheme);
  const currency = useUserCurrency();
  const { payoutData } = usePayouts();

  const payouts = payoutData.filter((payout) => payout.currency === currency);
  if (!payouts.length) return null;
  const value = payouts.reduce((sum, { amount }) => sum + amount, 0);
  return (
    <View style={[stylesBase.panel, themed.panel]}>
      <Typography style={stylesBase.text}>
        {/* The text is the same for one withdrawal and for several. */}
        {t('You have {{payoutsCount}} pending withdrawal ({{payoutsSum}})', {
          payoutsCount: payouts.length,
          payoutsSum: getAmount({ value, currency }),
        })}
      </Typography>
      <Button kind="secondary1" size="s" text={t('view')} onPress={() => go('/account/cashier/payouts')} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 6,
  },
  text: { flexShrink: 1, maxWidth: 250 },
});

const getStylesTheme = ({ colors }: Theme) => ({ panel: { backgroundColor: colors['secondary-5'] } });
