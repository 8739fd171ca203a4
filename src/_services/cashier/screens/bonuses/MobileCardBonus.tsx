import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/firstPage';
import { getOnboardingRegistrationState } from '@/_services/gifts/onboarding/selectors';
import { getGiftsChosenSelector, getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { RootState } from '@/app/state';
import { useTranslation } from '@/core/i18n/useTranslation';
import { getModals } from '@/system/modals/selectors';
import { Badge } from '@/ui/badge';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { Layer } from '@/ui/layers';
import { PageScrollContext } from '@/ui/scroll/PageScroll';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { ECashierModalNames, useCashierModal } from '../../modals';
import { getCashierIframeSelectMenu, getMobileCardBonusOpenSelector } from '../../selectors';

const SIZE = 76;
/** What stands out of the card's corner. */
const CLOSE = 12;
/** How high the cashier's button is, with the room beneath it. */
const BUTTON = 64;

const slots = ['cash_bonus', 'additional_bonus'] as const;

/** Whether the cart has an empty slot, and a gift for it. */
const useIsCanSelectBonus = () =>
  useSelector((state: RootState) =>
    slots.some((slot) => !getGiftsChosenSelector(slot)(state) && getGiftsNotActivatedSelector(slot)(state).length > 0),
  );

/** Invites the player to choose what a deposit brings, and says how much there is. */
export function MobileCardBonus({ callback }: { callback?: () => void }) {
  const { t } = useTranslation();
  const [isClosed, setClosed] = useState(false);
  const count = useGiftsLabelCounter(true);
  const canSelect = useIsCanSelectBonus();
  const showBonuses = useCashierModal(ECashierModalNames.cashierSelectBonus);
  if (!count || !canSelect || isClosed) return null;
  return (
    <CardBonus
      label={t('Select Bonus')}
      action={
        <ButtonBox accessibilityLabel={t('Close')} onPress={() => setClosed(true)}>
          <IconBox icon="close" size="s" sizeIcon={12} radial />
        </ButtonBox>
      }
      handlePress={callback ?? (() => showBonuses())}
    >
      <Badge count={count} small offset countStyle={{ minWidth: count > 9 ? 24 : 16 }}>
        <Icon name="promo" size={24} />
      </Badge>
      <Typography size="xs" strong align="center" numberOfLines={2}>
        {t('Select Bonus')}
      </Typography>
    </CardBonus>
  );
}

interface CardBonusProps extends ViewProps {
  label: string;
  /** Stands over the corner. */
  action?: ReactNode;
  handlePress: () => void;
}

function CardBonus({ label, action, handlePress, children, ...rest }: CardBonusProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={handlePress}
        style={({ pressed }) => [stylesBase.card, themed.card, pressed && themed.pressed]}
      >
        {children}
      </Pressable>
      <View style={stylesBase.action}>{action}</View>
    </View>
  );
}

/** The card above the tab bar. It gives way to windows, to the guide, and to payouts: they bring no bonus. */
export function PortalMobileCardBonus({ callback }: { callback?: () => void }) {
  const isOpen = useSelector(getMobileCardBonusOpenSelector);
  const hint = useSelector(getOnboardingRegistrationState);
  const isPayout = useSelector(getCashierIframeSelectMenu) === 'payout';
  if (!isOpen || hint || isPayout) return null;
  return <FloatingCard callback={callback} />;
}

function FloatingCard({ callback }: { callback?: () => void }) {
  const { page, place, look, isClear } = useClearOfButton();
  const hasWindow = useSelector(getModals).length > 0;
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <View ref={page} onLayout={look} style={stylesBase.page}>
      <Layer isShown={!hasWindow} onFailure={() => setFailed(true)}>
        <View ref={place} onLayout={look} style={stylesBase.place}>
          <View style={!isClear && stylesBase.away}>
            <MobileCardBonus callback={callback} />
          </View>
        </View>
      </Layer>
    </View>
  );
}

/** The cashier's page ends with its button, which the card must not cover. */
function useClearOfButton() {
  const pageScroll = useContext(PageScrollContext);
  const page = useRef<View>(null);
  const place = useRef<View>(null);
  const [isClear, setClear] = useState(true);
  const look = useCallback(() => {
    page.current?.measureInWindow((_, pageTop, __, pageHeight) => {
      const end = pageTop + pageHeight;
      place.current?.measureInWindow((_, top, __, height) => {
        // Behind a window it has no place.
        if (height) setClear(end < top - CLOSE || end - BUTTON > top + height);
      });
    });
  }, []);
  useEffect(() => pageScroll.subscribe(look), [pageScroll, look]);
  return { page, place, look, isClear };
}

const stylesBase = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  place: {
    position: 'absolute',
    bottom: 96,
    left: 0,
    right: 0,
    height: SIZE,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  away: { display: 'none' },
  card: { width: SIZE, height: SIZE, borderRadius: 6, alignItems: 'center', justifyContent: 'center', gap: 4 },
  action: { position: 'absolute', top: -CLOSE, right: -CLOSE },
});

const getStylesTheme = ({ colors }: Theme) => ({
  card: { backgroundColor: colors['secondary-5'], boxShadow: '0 4px 8px rgba(0, 0, 0, 0.4)' },
  pressed: { boxShadow: '0 8px 16px rgba(0, 0, 0, 0.6)' },
});
