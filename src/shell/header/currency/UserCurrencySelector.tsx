/*
 * Shows the active wallet in the header and opens a menu of the player's wallets, with a button
 * below them to add a currency. `useUserCurrencySelector` supplies the wallets, the flags for open
 * and busy, and the handlers, so the components here only render. `WalletLabel` draws the icon and
 * name in the closed box and in the menu's rows, where `Wallet` puts the amount in front.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { IconBox } from '@/ui/icon-box';
import { SvgUri } from '@/ui/image';
import { SelectBox, SelectBoxOption } from '@/ui/select-box';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useUserCurrencySelector, type WalletOption } from './useUserCurrencySelector';

/** Shows the active wallet, with a menu to select another one. */
export function UserCurrencySelector() {
  const { t } = useTranslation();
  // Limits the menu to 60 percent of the window in each direction: in a window of 400 by 800 it is
  // at most 240 wide and 480 high.
  const { width, height } = useWindowDimensions();
  const selector = useUserCurrencySelector();
  // Comes after the hooks, since their number must not change when the setting does.
  if (!selector.multiCurrencyEnabled) return null;

  // Undefined if no wallet has the active currency, for example while the list is empty. The
  // closed box then shows no wallet, and the accessibility label ends after the colon.
  const active = selector.walletOptions.find(({ currency }) => currency === selector.activeCurrency);
  return (
    <SelectBox
      value={selector.activeCurrency}
      open={selector.showList}
      isBusy={selector.isChanging}
      onChangeOpen={selector.handleChangeOpen}
      onChange={selector.handleSelectChange}
      accessibilityLabel={`${t('Currency')}: ${active?.label ?? ''}`}
      stylesChildrenContainer={{ maxHeight: height * 0.6, maxWidth: width * 0.6 }}
      renderValue={() => active && <WalletLabel {...active} />}
      renderDropdown={({ optionsNode, hr }) => (
        <>
          {optionsNode}
          {hr}
          <Pressable accessibilityRole="button" style={stylesBase.add} onPress={selector.handleAddNewClick}>
            <IconBox icon="plus" size="s" radial />
            <Typography size="sm" kind="secondary-17">
              {t('Add Currency')}
            </Typography>
          </Pressable>
        </>
      )}
    >
      {selector.walletOptions.map((option) => (
        <SelectBoxOption
          key={option.currency}
          value={option.currency}
          renderOptions={(isChosen) => <Wallet {...option} color={isChosen ? 'brand-color-1-500' : 'secondary-3'} />}
        />
      ))}
    </SelectBox>
  );
}

/**
 * Takes `color` out of the props, so that `option` is a plain wallet, and gives it to both the
 * amount and the label. The amount leaves out its currency, as the label beside it names the
 * wallet.
 */
function Wallet({ color, ...option }: WalletOption & { color: ColorToken }) {
  return (
    <View style={stylesBase.wallet}>
      <Typography size="sm" kind={color} strong numberOfLines={1} style={stylesBase.amount}>
        <Amount value={option.value} currency={option.currency} onlyValue />
      </Typography>
      <View style={stylesBase.gap} />
      <WalletLabel {...option} color={color} />
    </View>
  );
}

/**
 * The closed box passes no `color` and so gets the default, which is also the colour of the rows
 * that are not chosen.
 */
function WalletLabel({ icon, label, color = 'secondary-3' }: Omit<WalletOption, 'value'> & { color?: ColorToken }) {
  return (
    <View style={stylesBase.label}>
      {icon && <SvgUri uri={icon} width={16} height={16} />}
      <Typography size="sm" kind={color} strong numberOfLines={1}>
        {label}
      </Typography>
    </View>
  );
}

/**
 * The gap starts at 56 and gives way down to 8. In a row that is 30 too narrow, it shrinks to 26
 * and the amount stays whole.
 */
const stylesBase = StyleSheet.create({
  wallet: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // For a long amount the gap shrinks, not the amount.
  amount: { flexShrink: 0 },
  gap: { width: 56, minWidth: 8, flexShrink: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
});
