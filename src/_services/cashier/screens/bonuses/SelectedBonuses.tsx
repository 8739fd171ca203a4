import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getGiftCartDepositGiftAction } from '@/_services/gifts/actions';
import { CardGift, GiftPromoMedia, GiftPromoMediaDescription } from '@/_services/gifts/cards';
import { useGiftsLabelCounter } from '@/_services/gifts/firstBundle';
import { getGiftsChosenSelector, getGiftsRequestStatusSelector } from '@/_services/gifts/selectors';
import type { Gift } from '@/_services/gifts/types';
import { Amount } from '@/_services/user/amount';
import { getIsMobileSelector } from '@/core/init-data/selectors';
import { toHundredths } from '@/core/language/hundredths';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { ECashierModalNames, useCashierModal } from '../../modals';
import { getCashierIframeDepositAmount } from '../../selectors';
import { getCurrentDep, getDepositBonus, reachesDeposit } from './depositBonus';

/** The bonuses in the cart, and what they add to the amount that the player types. */
export function SelectedBonuses() {
  const themed = useStylesTheme(getStylesTheme);
  const isMobile = useSelector(getIsMobileSelector);
  const cashGift = useSelector(getGiftsChosenSelector('cash_bonus'));
  const additionalGift = useSelector(getGiftsChosenSelector('additional_bonus'));
  const isForDeposit = true;
  // This hook also refetches the gifts, since the cart may have been changed on another device.
  const availableCount = useGiftsLabelCounter(isForDeposit);
  /** The typed amount in whole units. */
  const amount = Number(useSelector(getCashierIframeDepositAmount)) || 0;
  const areGiftsLoaded = useAreGiftsLoaded();
  const showDialogToSelectBonuses = useCashierModal(ECashierModalNames.cashierSelectBonus);

  const chosenCount = [cashGift, additionalGift].filter(Boolean).length;
  // An empty panel reserves the space until the gifts are loaded, so that the cashier page doesn't jump.
  if (!chosenCount && !availableCount) return areGiftsLoaded ? null : <View style={stylesBase.panel} />;
  return (
    <View style={[stylesBase.panel, themed.panel]}>
      <ButtonBox
        disabled={!isMobile}
        onPress={() => showDialogToSelectBonuses()}
        style={chosenCount ? stylesBase.headline : stylesBase.invitation}
      >
        <Headline count={chosenCount} bonus={getDepositBonus(cashGift, amount)} isLink={isMobile} />
      </ButtonBox>
      {chosenCount > 0 && (
        <View style={stylesBase.gifts}>
          {/* Cash bonuses have tiers with limits, additional bonuses only a minimum deposit. */}
          {cashGift && <ChosenGift gift={cashGift} disabled={!getCurrentDep(cashGift, amount)} />}
          {additionalGift && <ChosenGift gift={additionalGift} disabled={!reachesDeposit(additionalGift, amount)} />}
        </View>
      )}
    </View>
  );
}

/** Stays true during a refetch. */
function useAreGiftsLoaded() {
  const status = useSelector(getGiftsRequestStatusSelector);
  const [wereLoaded, setLoaded] = useState(false);
  const areLoaded = status === ERequestStatus.PENDING ? wereLoaded : status !== ERequestStatus.INIT;
  if (areLoaded !== wereLoaded) setLoaded(areLoaded);
  return areLoaded;
}

function Headline({ count, bonus, isLink }: { count: number; bonus: number; isLink: boolean }) {
  const { t } = useTranslation();
  const linkStyle = isLink ? ({ kind: 'brand-color-3-500', underline: true } as const) : {};
  if (!count)
    return (
      <>
        <Icon name="promo" size={24} color={linkStyle.kind} />
        <Typography {...linkStyle}>{t('No bonuses selected')}</Typography>
      </>
    );
  if (!bonus) return <Typography {...linkStyle}>{t('{{count}} bonus selected', { count })}</Typography>;
  return (
    <>
      <Typography>{`${t('Your bonus')}:`}</Typography>
      <Typography size="lg" strong>
        <Amount value={toHundredths(bonus)} />
      </Typography>
    </>
  );
}

function ChosenGift({ gift, disabled }: { gift: Gift; disabled: boolean }) {
  const { t } = useTranslation();
  const dispatchAndWait = useDispatchAndWait();
  const { title, subtitle } = gift.image_description;
  // After a removal, the other gift moves here. A double tap mustn't remove both.
  useLayoutEffect(() => ignoreRepeatedPress, []);
  const onDeactivate = () => dispatchAndWait(getGiftCartDepositGiftAction(gift.id, gift.type, 'unset'));
  return (
    <CardGift
      size="s"
      disabled={disabled}
      action={
        <ButtonBox accessibilityLabel={`${t('Remove bonus')}: ${title}`} hitSlop={14} onPress={onDeactivate}>
          <IconBox icon="close" size="xs" radial />
        </ButtonBox>
      }
    >
      <GiftPromoMedia height={48}>
        <GiftPromoMediaDescription
          title={
            <Typography size="xs" strong align="center" kind="secondary-17" numberOfLines={1}>
              {title}
            </Typography>
          }
          subtitle={
            <Typography align="center" kind="secondary-17" numberOfLines={1} style={stylesBase.subtitle}>
              {subtitle}
            </Typography>
          }
        />
      </GiftPromoMedia>
    </CardGift>
  );
}

const stylesBase = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 80,
    padding: 12,
    borderRadius: 6,
  },
  headline: { flexShrink: 1 },
  invitation: { flex: 1, minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  gifts: { flexDirection: 'row' },
  // Smaller than the type scale allows, since the band on the card is only 57 px wide.
  subtitle: { fontSize: 8, lineHeight: 10 },
});

const getStylesTheme = ({ colors }: Theme) => ({ panel: { backgroundColor: colors['secondary-5'] } });
