/*
 * Draws a signed-in player's header in one of two forms. If the routing context holds a `back`
 * record, the bar shows its title and a button to its target. Otherwise it shows the short logo,
 * the buttons for currency and deposit, the balance and the wallet menu, with the chat laid over
 * the bar.
 */
import { Suspense, useContext, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GameCurrencyChangerButton } from '@/_services/game/currency/GameCurrencyChangerButton';
import { lateComponent } from '@/app/loadAfterStart';
import { getIsMultiCurrencyEnabledSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { lazyPart } from '@/core/lazyPart';
import { go } from '@/core/routing/history';
import { type BackRecord, Context } from '@/core/routing/mobileHeader';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';
import { Balance } from './Balance';
import { Header } from './Header';
import { HeaderItems } from './HeaderItems';
import { HomeLink } from './HomeLink';

const PushChat = lateComponent('PushChat', { canWait: true });
const UserCurrencySelector = lazyPart(
  async () => (await import('./currency/UserCurrencySelector')).UserCurrencySelector,
);

export function PlayerHeader() {
  const { back } = useContext(Context).mobileHeader;
  // The two forms are separate components, so clearing `back` unmounts `BackHeader` and runs its
  // cleanup. A change from one `back` record to another only renders it again.
  return back ? <BackHeader back={back} /> : <MoneyHeader />;
}

/**
 * An empty `title` or `to` leaves out its side of the bar, so a record can give a title without a
 * button.
 */
function BackHeader({ back: { to, title } }: { back: BackRecord }) {
  const { t } = useTranslation();
  // Called on unmounting: the chat's button takes the place of "Back", and a double tap would open the chat.
  useLayoutEffect(() => ignoreRepeatedPress, []);
  return (
    <Header
      leftSide={
        title && (
          <Typography kind="secondary-13" size="xl" numberOfLines={1}>
            {title}
          </Typography>
        )
      }
      rightSide={
        to && (
          <ButtonBox accessibilityLabel={t('Back')} onPress={() => go(to)}>
            <Icon name="arrow-1" size={32} color="secondary-3" />
          </ButtonBox>
        )
      }
    />
  );
}

/**
 * The chat's layer is a sibling of the bar and spans its full width. With `box-none` the layer
 * itself takes no presses, only its children do; without it, the logo and the buttons underneath
 * could not be pressed.
 */
function MoneyHeader() {
  // Used only for the fallback. If several currencies are enabled, an empty box holds the place of
  // the selector while it loads. Otherwise no space is reserved, because the selector renders
  // nothing when multiple currencies are off.
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  return (
    <>
      <LimitTextScale>
        <Header
          leftSide={<HomeLink short />}
          rightSide={
            <HeaderItems style={stylesBase.items}>
              <GameCurrencyChangerButton />
              <DepositButton />
              <Balance />
              <Suspense fallback={isMultiCurrency && <View style={stylesBase.currency} />}>
                <UserCurrencySelector />
              </Suspense>
            </HeaderItems>
          }
        />
      </LimitTextScale>
      <View style={stylesBase.chat} pointerEvents="box-none">
        <Suspense>
          <PushChat />
        </Suspense>
      </View>
    </>
  );
}

/**
 * The button shows only a plus sign, so the label tells screen readers what it does.
 */
function DepositButton() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  return (
    <ButtonBox accessibilityLabel={t('Deposit')} onPress={() => go('/account/cashier/deposit')}>
      <View style={[stylesBase.deposit, themed.deposit]}>
        <Icon name="plus" size={16} color="secondary-13" />
      </View>
    </ButtonBox>
  );
}

/**
 * The chat's `zIndex` of 2 puts it above the bar, which has 1. The deposit button is a circle
 * because its radius of 12 is half its side of 24.
 */
const stylesBase = StyleSheet.create({
  // Leaves space for the support chat's button.
  items: { marginRight: 48 },
  // Reserves the width of a currency selector with three letters, to avoid a layout shift when it loads.
  currency: { width: 79 },
  chat: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  deposit: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ deposit: { backgroundColor: colors['brand-color-2-500'] } });
