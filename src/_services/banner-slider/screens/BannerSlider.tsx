import { useMemo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { usePickByLang } from '@/core/language/usePickByLang';
import { usePickPicture } from '@/core/language/usePickPicture';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { openOrAlert } from '@/platform/openOrAlert';
import { MainBanner, MainBannerActions, parseBackgroundColor } from '@/ui/banner';
import { CustomPagination, Swiper, SwiperSlide } from '@/ui/swiper';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { getSliderItems } from '../actions';
import { getMainSlideSuperMainSource, getMainSlides, getMainSlidesByCategory, getMainSlidesStatus } from '../selectors';
import { Banner } from './Banner';

/** Height of the slides, and of the space for the pagination below them. */
const sizes = { normal: { height: 290, below: 28 }, compact: { height: 200, below: 44 } };

export function BannerSlider({ category }: { category?: string }) {
  const { width } = useWindowDimensions();
  const lang = useLang() ?? '';
  const pick = usePickByLang();
  const pickPicture = usePickPicture();
  const themed = useStylesTheme(getStylesTheme);

  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.BANNERS));
  const { status } = useFetch(useSelector(getMainSlidesStatus), isEnabled ? getSliderItems() : undefined);
  const hasSlidesOfAnyCategory = useSelector(getMainSlides).length > 0;
  const defaultCategory = useSelector(getMainSlideSuperMainSource);
  const shownCategory = category ?? defaultCategory;
  const slides = useSelector(useMemo(() => getMainSlidesByCategory(shownCategory, lang), [shownCategory, lang]));

  const isCompact = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B2;
  const { height, below } = sizes[isCompact ? 'compact' : 'normal'];

  if (!isEnabled) return null;
  if (slides.length === 0) {
    // The slides of all categories arrive together.
    const isLoading = !hasSlidesOfAnyCategory && (status === ERequestStatus.INIT || status === ERequestStatus.PENDING);
    return isLoading && <View style={[stylesBase.placeholder, themed.placeholder, { height, marginBottom: below }]} />;
  }

  return (
    <View style={stylesBase.wrapper}>
      <Swiper
        width={width}
        height={height}
        loop
        pagination={isCompact}
        customPagination={isCompact ? undefined : <CustomPagination width={width} />}
      >
        {slides.map((slide, index) => {
          const video = slide.isVideoPriority?.[lang] ? slide.video.mov[lang] : undefined;
          const SlideBanner = isCompact ? Banner : MainBanner;
          const title = pick(slide.title);
          const actionTitle = pick(slide.btnText);
          const hasButton = !!actionTitle && (!!title || !isCompact);
          return (
            <SwiperSlide key={slide._id} index={index} duration={slide.duration} style={stylesBase.slide}>
              <SlideBanner
                background={parseBackgroundColor(slide.background)}
                imageSrc={pickPicture(slide.image2x)}
                videoSrc={video}
                title={title}
                caption={isCompact ? undefined : pick(slide.caption)}
              >
                {hasButton && (
                  <MainBannerActions
                    kind="primary1"
                    style={isCompact ? stylesBase.compactAction : stylesBase.action}
                    isLeft={isCompact}
                    actionLink={slide.btnUrl}
                    actionTitle={actionTitle}
                    isExternal={slide.isExternal}
                  />
                )}
              </SlideBanner>
              {/* The picture may show a button. "/" stands for a missing link. */}
              {!hasButton && slide.btnUrl !== '/' && (
                <Pressable
                  accessibilityRole="link"
                  accessibilityLabel={title || slide.btnUrl}
                  style={StyleSheet.absoluteFill}
                  onPress={() => (slide.isExternal ? openOrAlert(slide.btnUrl) : go(slide.btnUrl))}
                />
              )}
            </SwiperSlide>
          );
        })}
      </Swiper>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  placeholder: { borderRadius: 6 },
  // Padding instead of a margin, because the pagination's touch area extends into it.
  wrapper: { alignItems: 'center', overflow: 'hidden', paddingBottom: 16 },
  slide: { marginHorizontal: 8, justifyContent: 'flex-start' },
  action: { marginTop: 2 },
  compactAction: { marginTop: 24 },
});

const getStylesTheme = ({ colors }: Theme) => ({ placeholder: { backgroundColor: colors['secondary-5'] } });
