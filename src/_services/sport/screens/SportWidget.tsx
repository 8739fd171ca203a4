import { useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SportQuestCard, WARNING_TIME } from '@/_services/promotions/cards/SportQuestCard';
import type { SportQuest } from '@/_services/promotions/types';
import { useTranslation } from '@/core/i18n/useTranslation';
import { nativeDriver } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { WidgetBets, WidgetBetsArrow } from './WidgetBets';

const REST = { x: 8, y: -16 };
const PARKED = { x: -116, y: -16 };
/** So far to the left, and the gauge leaves. */
const FAR = -58;
const TAB = 44;
/** The gauge lies over odds: once it has been seen it leaves by itself. */
const SEEN = 5000;
/** In lower windows it would lie over the sportsbook's filters, and leaves at once. */
const LOW = 500;

const spring = { ...nativeDriver, stiffness: 120, damping: 15, mass: 1 };

/** The player's quest, floating over the sportsbook. It can be pushed off, and leaves a tab to bring it back by. */
export function SportWidget({ promo }: { promo: SportQuest }) {
  const { counter, progress } = promo;
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const [isOpen, setOpen] = useState(false);
  const { place, gauge, tab, gesture, isParked, pushOff, bringBack, isTap } = useGaugeMotion();
  const [card] = useState(() => new Animated.Value(0));

  const toggle = (open: boolean) => {
    setOpen(open);
    card.setValue(0);
    if (open) Animated.spring(card, { ...spring, toValue: 1 }).start();
  };

  if (isOpen) {
    const scale = card.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
    return (
      <View style={[stylesBase.whole, themed.whole]}>
        <Animated.View style={[stylesBase.card, { opacity: card, transform: [{ scale }] }]}>
          <SportQuestCard promo={promo} onClose={() => toggle(false)} />
        </Animated.View>
      </View>
    );
  }
  return (
    <View pointerEvents="box-none" style={stylesBase.corner}>
      <Animated.View {...gesture} style={{ transform: [{ translateX: place.x }, { translateY: place.y }] }}>
        <Animated.View
          pointerEvents={isParked ? 'auto' : 'none'}
          style={[
            stylesBase.tab,
            {
              opacity: tab,
              transform: [{ translateX: tab.interpolate({ inputRange: [0, 1], outputRange: [-TAB, TAB] }) }],
            },
          ]}
        >
          <WidgetBetsArrow size="l" onClick={bringBack} />
        </Animated.View>
        <Animated.View style={{ opacity: gauge }}>
          <WidgetBets
            current={progress?.current}
            max={progress?.total}
            description={t('Bets')}
            totalTime={counter}
            expirationTime={WARNING_TIME}
            onClick={() => isTap() && toggle(true)}
            onArrowClick={pushOff}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function useGaugeMotion() {
  const [isParked, setParked] = useState(false);
  const [motion] = useState(() => {
    const place = new Animated.ValueXY(REST);
    const gauge = new Animated.Value(1);
    const tab = new Animated.Value(0);

    const moveTo = (toValue: { x: number; y: number }) => Animated.spring(place, { ...spring, toValue }).start();
    const showTab = (toValue: 0 | 1) =>
      Animated.timing(tab, { ...nativeDriver, toValue, duration: 500, easing: Easing.ease }).start();
    const park = (isGone: boolean) => {
      setParked(isGone);
      showTab(isGone ? 1 : 0);
    };
    const drag = (x: number, y: number) => {
      gauge.setValue(1);
      park(x <= FAR);
      moveTo(x <= FAR ? PARKED : { x: REST.x + x, y: REST.y + y });
    };
    let droppedAt = 0;
    let isTouched = false;
    const drop = (x: number) => {
      droppedAt = Date.now();
      moveTo(x <= FAR ? PARKED : REST);
    };

    /** The way until it was no tap any more: the gesture counts from there. */
    let before = { dx: 0, dy: 0 };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isTouched = true;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        before = { dx, dy };
        return Math.hypot(dx, dy) > 5;
      },
      onPanResponderMove: (_, { dx, dy }) => drag(before.dx + dx, before.dy + dy),
      onPanResponderRelease: (_, { dx }) => drop(before.dx + dx),
      onPanResponderTerminate: (_, { dx }) => drop(before.dx + dx),
      onPanResponderTerminationRequest: () => false,
    });
    return {
      place,
      gauge,
      tab,
      gesture: panHandlers,
      isTouched: () => isTouched,
      /** A mouse that lets go of the gauge clicks it, too. */
      isTap: () => Date.now() - droppedAt > 100,
      pushOff: () => {
        Animated.timing(gauge, { ...nativeDriver, toValue: 0, duration: 300 }).start();
        park(true);
        moveTo(PARKED);
      },
      bringBack: () => {
        Animated.spring(gauge, { ...spring, toValue: 1 }).start();
        park(false);
        moveTo(REST);
      },
    };
  });
  const { pushOff, isTouched } = motion;
  const time = useWindowDimensions().height < LOW ? 0 : SEEN;
  useEffect(() => {
    const timer = setTimeout(() => isTouched() || pushOff(), time);
    return () => clearTimeout(timer);
  }, [pushOff, isTouched, time]);

  return { ...motion, isParked };
}

const stylesBase = StyleSheet.create({
  corner: { position: 'absolute', left: 0, bottom: 0, zIndex: 2 },
  whole: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'flex-end' },
  card: { width: 360, maxWidth: '100%', marginBottom: 16 },
  tab: { position: 'absolute', top: 0, right: 0 },
});

const getStylesTheme = ({ colors }: Theme) => ({ whole: { backgroundColor: colors['secondary-14'] } });
