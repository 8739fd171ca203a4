/*
 * Draws a row with the rebate on the left and, while it can be collected, a button on the right.
 * The amount, the flag and the function that collects all come from `useRebate`, so the parent
 * passes just colours and view props.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { useUserField } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { Button } from '@/ui/button';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useRebate } from '../hooks';

interface RebateProps extends ViewProps {
  titleColor: ColorToken;
  amountColor: ColorToken;
}

/** The rebate on the player's bets, with a button to collect it. */
export function Rebate({ titleColor, amountColor, style, ...rest }: RebateProps) {
  const { t } = useTranslation();
  const currency = useUserField('currency');
  const { rebate, isAvailable, collect } = useRebate();
  // The caller's `style` comes last in the list, so it wins over the row's own style where both
  // set the same property.
  return (
    <View {...rest} style={[stylesBase.row, style]}>
      <View style={stylesBase.text}>
        <Typography kind={titleColor}>{t('Rebate')}</Typography>
        <Typography kind={amountColor}>
          <Amount value={rebate} currency={currency} />
        </Typography>
      </View>
      {isAvailable && <Button size="s" kind="primary1" text={t('Collect')} onPress={collect} />}
    </View>
  );
}

/**
 * `minHeight` keeps the row at least 32 high when the button is absent, and long texts wrap beside
 * the button.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 32 },
  text: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
