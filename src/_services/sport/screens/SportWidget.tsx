import { useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SportQuestCard, WARNING_TIME } from '@/_services/promotions/cards/SportQuestCard';
import type { SportQuest } from '@/_services/promotions/types';
import { useTranslation } from '@/core/language/useTranslation';
import { nativeDriver } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { WidgetBets, WidgetBetsArrow } from './WidgetBets';

// Positions of the gauge, relative to the bottom left corner of the page.
const VISIBLE = { x: 8, y: -16 };
const HIDDEN = { x: -116, y: -16 };
/** Horizontal distance of a drag that hides the gauge. */
const HIDE_DISTANCE = -58;
const TAB_WIDTH = 44;
/** The gauge covers odds, so it hides by itself after this delay, in ms. */
const HIDE_DELAY = 5000;
/** Window height below which the gauge hides at once, since it would cover the sportsbook's filters. */
const MIN_HEIGHT = 500;

const spring = { ...nativeDriver, stiffness: 120, damping: 15, mass: 1 };

/** Floating gauge with the progress of the player's quest. A drag hides it behind a tab at the edge. */
export function SportWidget({ promo }: { promo: SportQuest }) {
  const { counter, progress } = promo;
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const [isOpen, setOpen] = useState(false);
  const { position, gaugeOpacity, tabProgress, panHandlers, isHidden, hide, show, isTap } = useGaugeMotion();
  const [cardProgress] = useState(() => new Animated.Value(0));

  const openCard = () => {
    setOpen(true);
    cardProgress.setValue(0);
    Animated.spring(cardProgress, { ...spring, toValue: 1 }).start();
  };

  if (isOpen) {
    const scale = cardProgress.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
    return (
      <View style={[stylesBase.backdrop, themed.backdrop]}>
        <Animated.View style={[stylesBase.card, { opacity: cardProgress, transform: [{ scale }] }]}>
          <SportQuestCard promo={promo} onClose={() => setOpen(false)} />
        </Animated.View>
      </View>
    );
  }
  return (
    <View pointerEvents="box-none" style={stylesBase.corner}>
      <Animated.View {...panHandlers} style={{ transform: [{ translateX: position.x }, { translateY: position.y }] }}>
        <Animated.View
          pointerEvents={isHidden ? 'auto' : 'none'}
          style={[
            stylesBase.tab,
            {
              opacity: tabProgress,
              transform: [
                { translateX: tabProgress.interpolate({ inputRange: [0, 1], outputRange: [-TAB_WIDTH, TAB_WIDTH] }) },
              ],
            },
          ]}
        >
          <WidgetBetsArrow size="l" onClick={show} />
        </Animated.View>
        <Animated.View style={{ opacity: gaugeOpacity }}>
          <WidgetBets
            current={progress.current}
            max={progress.total}
            description={t('Bets')}
            totalTime={counter}
            expirationTime={WARNING_TIME}
            onClick={() => {
              if (isTap()) openCard();
            }}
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
    const gaugeOpacity = new Animated.Value(1);
    const tabProgress = new Animated.Value(0);

    const moveTo = (toValue: { x: number; y: number }) => Animated.spring(position, { ...spring, toValue }).start();
    const animateTab = (toValue: 0 | 1) =>
      Animated.timing(tabProgress, { ...nativeDriver, toValue, duration: 500, easing: Easing.ease }).start();
    const updateHidden = (value: boolean) => {
      setHidden(value);
      animateTab(value ? 1 : 0);
    };
    /** `x` and `y` are the distance from the start of the touch. */
    const followDrag = (x: number, y: number) => {
      // The gauge is transparent if `hide` was called.
      gaugeOpacity.setValue(1);
      updateHidden(x <= HIDE_DISTANCE);
      moveTo(x <= HIDE_DISTANCE ? HIDDEN : { x: VISIBLE.x + x, y: VISIBLE.y + y });
    };
    let releasedAt = 0;
    let isTouched = false;
    const endDrag = (x: number) => {
      releasedAt = Date.now();
      moveTo(x <= HIDE_DISTANCE ? HIDDEN : VISIBLE);
    };

    /** Distance at which the touch became a drag. `PanResponder` then counts from 0 again. */
    let distanceBefore = { dx: 0, dy: 0 };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isTouched = true;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        distanceBefore = { dx, dy };
        return Math.hypot(dx, dy) > 5;
      },
      onPanResponderMove: (_, { dx, dy }) => followDrag(distanceBefore.dx + dx, distanceBefore.dy + dy),
      onPanResponderRelease: (_, { dx }) => endDrag(distanceBefore.dx + dx),
      onPanResponderTerminate: (_, { dx }) => endDrag(distanceBefore.dx + dx),
      onPanResponderTerminationRequest: () => false,
    });
    return {
      position,
      gaugeOpacity,
      tabProgress,
      panHandlers,
      isTouched: () => isTouched,
      /** False directly after a drag, since in browsers a mouse drag ends with a click. */
      isTap: () => Date.now() - releasedAt > 100,
      hide: () => {
        Animated.timing(gaugeOpacity, { ...nativeDriver, toValue: 0, duration: 300 }).start();
        updateHidden(true);
        moveTo(HIDDEN);
      },
      show: () => {
        Animated.spring(gaugeOpacity, { ...spring, toValue: 1 }).start();
        updateHidden(false);
        moveTo(VISIBLE);
      },
    };
  });
  const { hide, isTouched } = motion;
  const delay = useWindowDimensions().height < MIN_HEIGHT ? 0 : HIDE_DELAY;
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!isTouched()) hide();
    }, delay);
    return () => clearTimeout(timer);
  }, [hide, isTouched, delay]);

  return { ...motion, isHidden };
}

const stylesBase = StyleSheet.create({
  corner: { position: 'absolute', left: 0, bottom: 0, zIndex: 2 },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'flex-end' },
  card: { width: 360, maxWidth: '100%', marginBottom: 16 },
  tab: { position: 'absolute', top: 0, right: 0 },
});

const getStylesTheme = ({ colors }: Theme) => ({ backdrop: { backgroundColor: colors['secondary-14'] } });
