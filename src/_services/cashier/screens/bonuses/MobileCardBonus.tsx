import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/firstBundle';
import { getOnboardingRegistrationState } from '@/_services/gifts/onboarding/selectors';
import { getGiftsChosenSelector, getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { RootState } from '@/app/state';
import { useTranslation } from '@/core/language/useTranslation';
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

const CARD_SIZE = 76;
/** How far the close button extends beyond the card's corner. */
const CLOSE_OFFSET = 12;
/** Height of the button at the end of the cashier page, with its margin. */
const BUTTON_HEIGHT = 64;

const slots = ['cash_bonus', 'additional_bonus'] as const;

const useIsCanSelectBonus = () =>
  useSelector((state: RootState) =>
    slots.some((slot) => !getGiftsChosenSelector(slot)(state) && getGiftsNotActivatedSelector(slot)(state).length > 0),
  );

/** Card with the number of available gifts. A press opens the selection of bonuses. */
export function MobileCardBonus({ callback }: { callback?: () => void }) {
  const { t } = useTranslation();
  const [isClosed, setClosed] = useState(false);
  const isForDeposit = true;
  const count = useGiftsLabelCounter(isForDeposit);
  const canSelect = useIsCanSelectBonus();
  const showBonuses = useCashierModal(ECashierModalNames.cashierSelectBonus);
  if (!count || !canSelect || isClosed) return null;
  return (
    <CardBonus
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

interface CardBonusProps {
  /** Button at the card's corner. */
  action?: ReactNode;
  handlePress: () => void;
  children: ReactNode;
}

function CardBonus({ action, handlePress, children }: CardBonusProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        onPress={handlePress}
        style={({ pressed }) => [stylesBase.card, themed.card, pressed && themed.pressed]}
      >
        {children}
      </Pressable>
      <View style={stylesBase.action}>{action}</View>
    </View>
  );
}

interface PortalMobileCardBonusProps {
  isHidden: boolean;
  callback?: () => void;
}

/** The card, floating above the tab bar. */
export function PortalMobileCardBonus(props: PortalMobileCardBonusProps) {
  const onboardingHint = useSelector(getOnboardingRegistrationState);
  if (onboardingHint) return null;
  return <FloatingCard {...props} />;
}

function FloatingCard({ isHidden, callback }: PortalMobileCardBonusProps) {
  const { pageRef, cardRef, measure, coversButton } = useButtonOverlap();
  const isOpen = useSelector(getMobileCardBonusOpenSelector);
  const isPayout = useSelector(getCashierIframeSelectMenu) === 'payout';
  const hasModal = useSelector(getModals).length > 0;
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <View ref={pageRef} onLayout={measure} style={stylesBase.page}>
      {/* Hidden instead of unmounted, so that it remembers that the player has closed it. */}
      <Layer isShown={isOpen && !isHidden && !isPayout && !hasModal} onRenderError={() => setFailed(true)}>
        <View ref={cardRef} onLayout={measure} style={stylesBase.floating}>
          <View style={coversButton && stylesBase.hidden}>
            <MobileCardBonus callback={callback} />
          </View>
        </View>
      </Layer>
    </View>
  );
}

/** Measures whether the card covers the button at the end of the cashier page. */
function useButtonOverlap() {
  const pageScroll = useContext(PageScrollContext);
  const pageRef = useRef<View>(null);
  const cardRef = useRef<View>(null);
  const [coversButton, setCovers] = useState(false);
  const measure = useCallback(() => {
    pageRef.current?.measureInWindow((_, pageTop, __, pageHeight) => {
      const buttonBottom = pageTop + pageHeight;
      const buttonTop = buttonBottom - BUTTON_HEIGHT;
      cardRef.current?.measureInWindow((_, top, __, height) => {
        // The height is 0 while the card is hidden.
        if (height) setCovers(buttonBottom >= top - CLOSE_OFFSET && buttonTop <= top + height);
      });
    });
  }, []);
  useEffect(() => pageScroll.subscribe(measure), [pageScroll, measure]);
  return { pageRef, cardRef, measure, coversButton };
}

const stylesBase = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  floating: {
    position: 'absolute',
    bottom: 96,
    left: 0,
    right: 0,
    height: CARD_SIZE,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  hidden: { display: 'none' }, // An unmounted card would forget that the player has closed it.
  card: {
    width: CARD_SIZE,
    height: CARD_SIZE,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  action: { position: 'absolute', top: -CLOSE_OFFSET, right: -CLOSE_OFFSET },
});

const getStylesTheme = ({ colors }: Theme) => ({
  card: { backgroundColor: colors['secondary-5'], boxShadow: '0 4px 8px rgba(0, 0, 0, 0.4)' },
  pressed: { boxShadow: '0 8px 16px rgba(0, 0, 0, 0.6)' },
});
