import { useEffect, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getSliderItems } from '@/_services/banner-slider/actions';
import {
  getMainSlideSuperMainSource,
  getMainSlidesByCategory,
  getMainSlidesStatus,
} from '@/_services/banner-slider/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { historyInstance } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { MainBanner, MainBannerActions, parseBackgroundColor } from '@/ui/banner';
import { CustomPagination, Swiper, SwiperSlide } from '@/ui/swiper';

const getIsBannersEnabled = getIsServiceEnabledSelector(EInitDataServices.BANNERS);

/** The promotional carousel of a lobby. */
export function BannerSlider({ category }: { category?: string }) {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const { makeUrl } = useMakeUrl();
  const lang = useLang() ?? '';

  const isEnabled = useSelector(getIsBannersEnabled);
  const status = useSelector(getMainSlidesStatus);
  const superMainSource = useSelector(getMainSlideSuperMainSource);
  const source = category ?? superMainSource;
  const slides = useSelector(useMemo(() => getMainSlidesByCategory(source, lang), [source, lang]));

  useEffect(() => {
    if (isEnabled) dispatch(getSliderItems());
  }, [isEnabled, dispatch]);

  if (!isEnabled) return null;
  if (slides.length === 0) {
    // The rows below keep their places when the slides arrive.
    const isLoading = status === ERequestStatus.INIT || status === ERequestStatus.PENDING;
    return isLoading && <View style={stylesBase.room} />;
  }

  return (
    <View style={stylesBase.wrapper}>
      <Swiper width={width} height={HEIGHT} loop customPagination={<CustomPagination width={width} />}>
        {slides.map((slide, index) => (
          <SwiperSlide key={slide._id} index={index} duration={slide.duration} style={stylesBase.slide}>
            <MainBanner
              background={parseBackgroundColor(slide.background)}
              imageSrc={slide.image2x[lang]?.original}
              title={slide.title[lang]}
              caption={slide.caption[lang]}
            >
              <MainBannerActions
                kind="primary1"
                style={stylesBase.action}
                actionLink={slide.btnUrl}
                actionTitle={slide.btnText[lang]}
                isExternal={slide.isExternal}
                onClick={() => slide.isExternal || historyInstance.instance.push(makeUrl({ to: slide.btnUrl }))}
              />
            </MainBanner>
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

const HEIGHT = 290;

const stylesBase = StyleSheet.create({
  wrapper: { alignItems: 'center', overflow: 'hidden', marginBottom: 16 },
  room: { height: HEIGHT + 28 },
  slide: { marginHorizontal: 8, justifyContent: 'flex-start' },
  action: { marginTop: 2 },
});
