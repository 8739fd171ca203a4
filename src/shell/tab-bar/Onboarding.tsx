import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  hideOnboardingCashier,
  hideOnboardingGift,
  hideOnboardingRegistration,
} from '@/_services/gifts/onboarding/actions';
import { EOnboardingHintTypes } from '@/_services/gifts/onboarding/types';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { HintsHiddenContext } from './HintsHiddenContext';

// Times in ms
const SHOW_DELAY = 500;
const FADE_TIME = 100;
const WINDOW_MARGIN = 16;

export function useOnboardingHint(type: EOnboardingHintTypes) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const hints = {
    [EOnboardingHintTypes.REGISTRATION_HINT]: {
      text: t('Sign up within a few easy steps and enjoy a variety of welcome bonuses!'),
      hide: hideOnboardingRegistration,
    },
    [EOnboardingHintTypes.GIFT_HINT]: {
      text: t('No-deposit bonus is available! \n Click here to claim it!'),
      hide: hideOnboardingGift,
    },
    [EOnboardingHintTypes.CASHIER_HINT]: {
      text: t('Click here to open cashier, select bonuses, make a deposit and enjoy playing!'),
      hide: hideOnboardingCashier,
    },
    // `OnboardingCashier` shows this hint.
    [EOnboardingHintTypes.CASHIER_GIFT_HINT]: undefined,
  };
  const hint = hints[type];
  return hint && { text: hint.text, closeHandler: () => dispatch(hint.hide()) };
}

/** A bubble with a hint, above an item of the tab bar. */
export function Onboarding({ type }: { type: EOnboardingHintTypes }) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const hint = useOnboardingHint(type);
  const { width } = useWindowDimensions();
  const [isDelayOver, setDelayOver] = useState(false);
  const isShown = !useContext(HintsHiddenContext) && isDelayOver;
  const bubble = useRef<View>(null);
  const [left, setLeft] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setDelayOver(true), SHOW_DELAY);
    return () => clearTimeout(timer);
  }, []);

  if (!hint) return null;

  /** The bubble's `left` is relative to the tab bar item. */
  const fitToWindow = () => bubble.current?.measureInWindow((x) => setLeft((current) => current + WINDOW_MARGIN - x));

  return (
    <Motion
      from={{ opacity: 0 }}
      to={{ opacity: 1 }}
      duration={FADE_TIME}
      forward={isShown}
      style={stylesBase.hint}
      pointerEvents={isShown ? 'box-none' : 'none'}
    >
      <View style={[stylesBase.tail, themed.background]} />
      <View
        ref={bubble}
        accessibilityRole="alert"
        onLayout={fitToWindow}
        style={[stylesBase.bubble, themed.background, { left, width: width - 2 * WINDOW_MARGIN }]}
      >
        <Typography kind="secondary-17" size="m" strong align="center" style={stylesBase.text}>
          {hint.text}
        </Typography>
        <ButtonBox accessibilityLabel={t('Close')} onPress={hint.closeHandler}>
          <Icon name="close" size={20} color="secondary-17" />
        </ButtonBox>
      </View>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({
  hint: { position: 'absolute', bottom: 100, left: 0, right: 0, zIndex: 3 },
  bubble: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 4,
  },
  text: { flex: 1 },
  tail: {
    position: 'absolute',
    bottom: -5,
    left: '50%',
    width: 10,
    height: 10,
    marginLeft: -5,
    transform: [{ rotate: '45deg' }],
  },
});

const getStylesTheme = ({ colors }: Theme) => ({ background: { backgroundColor: colors['brand-color-1-400'] } });
