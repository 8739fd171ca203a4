import { useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SportQuestCard, WARNING_TIME } from '@/_services/promotions/cards/SportQuestCard';
import type { SportQuest } from '@/_services/promotions/types';
import { useTranslation } from '@/core/i18n/useTranslation';
import { nativeDriver } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { WidgetBets, WidgetBetsArrow } from './WidgetBets';

// Positions of the gauge, relative to the bottom left corner.
const VISIBLE = { x: 8, y: -16 };
const HIDDEN = { x: -116, y: -16 };
/** Dragging the gauge this far to the left hides it. */
const HIDE_DISTANCE = -58;
const TAB_WIDTH = 44;
/** Time after which the gauge hides, in ms, since it covers odds. */
const VISIBLE_TIME = 5000;
/** In lower windows the gauge hides at once, since it would cover the sportsbook's filters. */
const MIN_HEIGHT = 500;

const spring = { ...nativeDriver, stiffness: 120, damping: 15, mass: 1 };

/**
 * Shows the progress of the player's quest in a floating gauge. A press opens the quest's card. The player can drag the
 * gauge off the screen; a tab at the edge then brings it back.
 */
export function SportWidget({ promo }: { promo: SportQuest }) {
  const { counter, progress } = promo;
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const [isOpen, setOpen] = useState(false);
  const { position, gauge, tab, gesture, isHidden, hide, show, isTap } = useGaugeMotion();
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
      <Animated.View {...gesture} style={{ transform: [{ translateX: position.x }, { translateY: position.y }] }}>
        <Animated.View
          pointerEvents={isHidden ? 'auto' : 'none'}
          style={[
            stylesBase.tab,
            {
              opacity: tab,
              transform: [
                { translateX: tab.interpolate({ inputRange: [0, 1], outputRange: [-TAB_WIDTH, TAB_WIDTH] }) },
              ],
            },
          ]}
        >
          <WidgetBetsArrow size="l" onClick={show} />
        </Animated.View>
        <Animated.View style={{ opacity: gauge }}>
          <WidgetBets
            current={progress.current}
            max={progress.total}
            description={t('Bets')}
            totalTime={counter}
            expirationTime={WARNING_TIME}
            onClick={() => isTap() && toggle(true)}
            onArrowClick={hide}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function useGaugeMotion() {
  const [isHidden, setHidden] = useState(false);
  const [motion] = useState(() => {
    const position = new Animated.ValueXY(VISIBLE);
    const gauge = new Animated.Value(1);
    const tab = new Animated.Value(0);

    const moveTo = (toValue: { x: number; y: number }) => Animated.spring(position, { ...spring, toValue }).start();
    const showTab = (toValue: 0 | 1) =>
      Animated.timing(tab, { ...nativeDriver, toValue, duration: 500, easing: Easing.ease }).start();
    const updateHidden = (value: boolean) => {
      setHidden(value);
      showTab(value ? 1 : 0);
    };
    const drag = (x: number, y: number) => {
      gauge.setValue(1);
      updateHidden(x <= HIDE_DISTANCE);
      moveTo(x <= HIDE_DISTANCE ? HIDDEN : { x: VISIBLE.x + x, y: VISIBLE.y + y });
    };
    let releasedAt = 0;
    let isTouched = false;
    const release = (x: number) => {
      releasedAt = Date.now();
      moveTo(x <= HIDE_DISTANCE ? HIDDEN : VISIBLE);
    };

    /** Distance until the gesture was recognized as a drag. Later events don't include it. */
    let start = { dx: 0, dy: 0 };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isTouched = true;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        start = { dx, dy };
        return Math.hypot(dx, dy) > 5;
      },
      onPanResponderMove: (_, { dx, dy }) => drag(start.dx + dx, start.dy + dy),
      onPanResponderRelease: (_, { dx }) => release(start.dx + dx),
      onPanResponderTerminate: (_, { dx }) => release(start.dx + dx),
      onPanResponderTerminationRequest: () => false,
    });
    return {
      position,
      gauge,
      tab,
      gesture: panHandlers,
      isTouched: () => isTouched,
      /** False directly after a drag, since releasing the mouse also triggers a click. */
      isTap: () => Date.now() - releasedAt > 100,
      hide: () => {
        Animated.timing(gauge, { ...nativeDriver, toValue: 0, duration: 300 }).start();
        updateHidden(true);
        moveTo(HIDDEN);
      },
      show: () => {
        Animated.spring(gauge, { ...spring, toValue: 1 }).start();
        updateHidden(false);
        moveTo(VISIBLE);
      },
    };
  });
  const { hide, isTouched } = motion;
  const time = useWindowDimensions().height < MIN_HEIGHT ? 0 : VISIBLE_TIME;
  useEffect(() => {
    const timer = setTimeout(() => isTouched() || hide(), time);
    return () => clearTimeout(timer);
  }, [hide, isTouched, time]);

  return { ...motion, isHidden };
}

const stylesBase = StyleSheet.create({
  corner: { position: 'absolute', left: 0, bottom: 0, zIndex: 2 },
  whole: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'flex-end' },
  card: { width: 360, maxWidth: '100%', marginBottom: 16 },
  tab: { position: 'absolute', top: 0, right: 0 },
});

const getStylesTheme = ({ colors }: Theme) => ({ whole: { backgroundColor: colors['secondary-14'] } });
