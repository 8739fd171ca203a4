import { useEffect, useMemo, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { useSilentFetch } from '@/core/queries/useFetch';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { parseBackgroundColor } from '@/ui/banner';
import { ButtonBox } from '@/ui/button';
import { Spinner } from '@/ui/feedback';
import { GradientBlock } from '@/ui/gradient';
import { IconBox } from '@/ui/icon-box';
import { Swiper, SwiperSlide } from '@/ui/swiper';
import { Typography, textShadow } from '@/ui/typography';
import { getBanners, setBanners } from '../actions';
import { getSlidesByLang } from '../selectors';

const { SPORT_NOT_SHOW_BANNERS } = ECookiesNames;
const MAX_BANNERS = 2;
/** Time for which the carousel stays closed, in days. */
const CLOSED_DAYS = 1;
/** Window height below which the banners would leave no room for the sportsbook, as on a phone held sideways. */
const MIN_HEIGHT = 400;

interface SportBannersProps {
  /** Whether the sportsbook has loaded. */
  isStarted: boolean;
  goToPage: (link: string) => void;
}

/** Carousel of banners above the sportsbook. */
export function SportBanners({ isStarted, goToPage }: SportBannersProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const lang = useLang() ?? '';
  const { width, height } = useWindowDimensions();
  const banners = useSelector(useMemo(() => getSlidesByLang(lang), [lang]));
  const [isEnabled, setEnabled] = useState(false);

  useEffect(() => {
    cookieManager.getValue(SPORT_NOT_SHOW_BANNERS).then((isClosed) => setEnabled(!isClosed));
  }, []);
  useSilentFetch(isEnabled ? getBanners() : undefined);

  const close = () => {
    cookieManager.setValue(SPORT_NOT_SHOW_BANNERS, 'true', CLOSED_DAYS).finally(() => {
      // Otherwise the next background fetch would bring the banners back.
      setEnabled(false);
      dispatch(setBanners([]));
    });
  };

  if (!isEnabled || banners?.length === 0 || height < MIN_HEIGHT) return null;
  if (!banners || !isStarted) return <View style={stylesBase.waiting}>{isStarted && <Spinner />}</View>;
  return (
    <View style={stylesBase.strip}>
      <Swiper loop autoPlay pagination width={width - 16} height={110}>
        {banners.slice(0, MAX_BANNERS).map(({ id, background, link, text }, index) => (
          <SwiperSlide key={id} index={index}>
            <GradientBlock kind={parseBackgroundColor(background)} style={stylesBase.banner}>
              <Pressable accessibilityRole="link" onPress={() => goToPage(link)} style={stylesBase.content}>
                <Typography kind="secondary-13" size="xl" style={textShadow}>
                  {text[lang]}
                </Typography>
              </Pressable>
              <ButtonBox accessibilityLabel={t('Close')} onPress={close} style={stylesBase.close}>
                <IconBox icon="close" kind="light" size="s" radial />
              </ButtonBox>
            </GradientBlock>
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  waiting: { height: 146 },
  strip: { alignItems: 'center', marginTop: 8 },
  banner: { flex: 1, borderRadius: 6, overflow: 'hidden' },
  content: { minHeight: 72, margin: 16, marginRight: 40, justifyContent: 'center' },
  close: { position: 'absolute', top: 8, right: 8 },
});
