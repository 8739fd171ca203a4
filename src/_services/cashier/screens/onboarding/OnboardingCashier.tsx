import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DepositBonusesSlider } from '@/_services/gifts/deposit/DepositGiftList';
import { hideOnboardingCashierGifts } from '@/_services/gifts/onboarding/actions';
import { getOnboardingRegistrationState } from '@/_services/gifts/onboarding/selectors';
import { EOnboardingHintTypes } from '@/_services/gifts/onboarding/types';
import { getGiftsChosenSelector, getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { useTranslation } from '@/core/language/useTranslation';
import { getModals } from '@/system/modals/selectors';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Layer, replaceLostFocus, useTopLayer } from '@/ui/layers';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';
import { ECashierModalNames } from '../../modals';
import { MobileCardBonus } from '../bonuses/MobileCardBonus';
import { TextScramble } from './TextScramble';
import { useOnboardingCashier } from './useOnboardingCashier';

// Durations in ms
const FADE_TIME = 1_000;
const SLIDE_TIME = 500;
const TEXT_DELAY = 1_000;

/** Onboarding that shows how to choose bonuses for a deposit. */
export function OnboardingCashier() {
  const dispatch = useDispatch();
  const isShown = useSelector(getOnboardingRegistrationState) === EOnboardingHintTypes.CASHIER_GIFT_HINT;
  // The onboarding covers the modal for selecting bonuses.
  const [modal] = useSelector(getModals);
  const hasOtherModal = modal && modal.id !== ECashierModalNames.cashierSelectBonus;
  return (
    isShown && (
      <Layer staysOnTop isShown={!hasOtherModal} onRenderError={() => dispatch(hideOnboardingCashierGifts())}>
        <LimitTextScale>
          <Pages />
        </LimitTextScale>
      </Layer>
    )
  );
}

function Pages() {
  const { t } = useTranslation();
  const { activeSlide, pageCount, clickByBonus, setBonus, closeOnboarding } = useOnboardingCashier();
  const texts = [
    t('Click here to select bonuses'),
    t('Select cash bonuses here'),
    t(
      'Select additional free spins or freebets here. You may receive cash bonus and additional offers at the same time.',
    ),
  ] as const;
  const box = useRef<View>(null);
  const label = texts[activeSlide];
  useTopLayer(box, closeOnboarding, label);
  return (
    <Motion from={{ opacity: 0 }} to={{ opacity: 1 }} duration={FADE_TIME} style={stylesBase.onboarding}>
      <View ref={box} role="dialog" aria-modal tabIndex={-1} style={StyleSheet.absoluteFill}>
        <StepOne activeSlide={activeSlide} text={texts[0]} callback={clickByBonus} />
        <StepTwo activeSlide={activeSlide} text={texts[1]} callback={setBonus} />
        {pageCount === 3 && <StepThree activeSlide={activeSlide} text={texts[2]} callback={setBonus} />}
        <ButtonBox onPress={closeOnboarding} style={stylesBase.close}>
          <Icon name="close" size={16} />
          <Typography>{t('Close')}</Typography>
        </ButtonBox>
      </View>
    </Motion>
  );
}

interface StepProps<Callback> extends Pick<PageProps, 'activeSlide' | 'text'> {
  callback: Callback;
}

type OnChoice = (slot: GiftCartSlot, gift?: Gift) => void;

function StepOne({ callback, ...step }: StepProps<() => void>) {
  return (
    <Page {...step} index={0} style={stylesBase.first}>
      <View style={stylesBase.card}>
        <MobileCardBonus callback={callback} />
      </View>
    </Page>
  );
}

function StepTwo({ callback, ...step }: StepProps<OnChoice>) {
  const { t } = useTranslation();
  return (
    <Page {...step} index={1} space={50}>
      <Choice slot="cash_bonus" title={t('Choose cash bonus')} onChange={callback} />
    </Page>
  );
}

function StepThree({ callback, ...step }: StepProps<OnChoice>) {
  const { t } = useTranslation();
  return (
    <Page {...step} index={2} space={150}>
      <Choice slot="additional_bonus" title={t('Choose addition bonus')} onChange={callback} />
    </Page>
  );
}

interface PageProps {
  index: number;
  activeSlide: number;
  text: string;
  /** Height above the text. */
  space?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The inner `Motion` slides the page in, the outer `Motion` slides it out. */
function Page({ index, activeSlide, text, space = 0, style, children }: PageProps) {
  const { width } = useWindowDimensions();
  const themed = useStylesTheme(getStylesTheme);
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    if (isDone) replaceLostFocus();
  }, [isDone]);
  if (activeSlide < index || isDone) return null;
  const isActive = index === activeSlide;
  return (
    <Motion
      from={{ translateX: 0 }}
      to={{ translateX: -width }}
      duration={SLIDE_TIME}
      forward={activeSlide > index}
      pointerEvents={isActive ? 'box-none' : 'none'}
      aria-hidden={!isActive}
      onEnd={isActive ? undefined : () => setDone(true)}
      style={StyleSheet.absoluteFill}
    >
      <Motion
        from={{ translateX: index ? width : 0 }}
        to={{ translateX: 0 }}
        duration={SLIDE_TIME}
        style={[stylesBase.page, style]}
      >
        <View style={[stylesBase.space, { height: space }]} />
        <View style={stylesBase.text}>
          <TextScramble text={text} delay={TEXT_DELAY} />
        </View>
        <View style={[stylesBase.pointer, index > 0 && stylesBase.atFirstGift]}>
          <View style={[stylesBase.dot, themed.pointer]} />
          <View style={[stylesBase.line, themed.pointer]} />
        </View>
        {children}
      </Motion>
    </Motion>
  );
}

interface ChoiceProps {
  slot: GiftCartSlot;
  title: string;
  onChange: OnChoice;
}

function Choice({ slot, title, onChange }: ChoiceProps) {
  const themed = useStylesTheme(getStylesTheme);
  const gifts = useSelector(getGiftsNotActivatedSelector(slot));
  const chosen = useSelector(getGiftsChosenSelector(slot));
  return (
    <View style={[stylesBase.choice, themed.choice]}>
      <Typography align="center">{`${title}:`}</Typography>
      <DepositBonusesSlider giftList={gifts} type={slot} selectedGift={chosen} onChange={onChange} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  onboarding: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)', overflow: 'hidden' },
  close: { position: 'absolute', top: 0, left: 0, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  page: { flex: 1, alignItems: 'center', paddingHorizontal: 16 },
  first: { justifyContent: 'flex-end', paddingBottom: 188 },
  space: { flexShrink: 1 },
  text: { minHeight: 65, justifyContent: 'flex-end' },
  pointer: { flexShrink: 1, alignItems: 'center', marginTop: 20, marginBottom: 10 },
  atFirstGift: { alignSelf: 'flex-start', width: '20%' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  line: { flexShrink: 1, width: 3, height: 120 },
  card: {
    width: 130,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 6,
  },
  choice: { width: '100%', gap: 8, padding: 12, borderWidth: 1, borderRadius: 6 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  pointer: { backgroundColor: colors['secondary-17'] },
  choice: { borderColor: colors['secondary-17'], backgroundColor: colors['secondary-4'] },
});
