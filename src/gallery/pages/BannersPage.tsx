/*
 * Shows the main banner with different contents: a picture or video, a button, and a prize with or
 * without a countdown. The banner takes its background and media as props, and the actions or info
 * as children. The last banner has neither picture nor countdown.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { EBackgroundGradients, MainBanner, MainBannerActions, MainBannerInfo } from '@/ui/banner';

const picture = '/media/m_thumbs/banner-welcome.webp';

/**
 * The title contains HTML entities, as a sample of text that has to be decoded before it is shown.
 */
const texts = {
  title: 'Welcome&nbsp;bonus &amp; 100 free spins',
  caption: 'For your first deposit of 20 or more. 18+, terms and conditions apply.',
};

/**
 * The countdown's end is worked out during rendering, 200,000,000 ms ahead, which is 2 days, 7
 * hours, 33 minutes and 20 seconds. Each new render of the page moves it forward again.
 */
export function BannersPage() {
  return (
    <View style={stylesBase.page}>
      <Section title="With a button">
        <MainBanner
          background={EBackgroundGradients.GRADIENT_2}
          imageSrc={picture}
          title={texts.title}
          caption={texts.caption}
        >
          <MainBannerActions kind="primary1" actionLink="/casino" actionTitle="Play now" />
        </MainBanner>
      </Section>
      <Section title="With a video and an external link">
        <MainBanner
          background={EBackgroundGradients.GRADIENT_3}
          videoSrc="/media/videos/banner-race.mp4"
          title="Autumn race"
        >
          <MainBannerActions isExternal isLeft kind="primary1" actionLink="https://example.com" actionTitle="Read on" />
        </MainBanner>
      </Section>
      <Section title="With a prize and a countdown">
        <MainBanner background={EBackgroundGradients.GRADIENT_15} imageSrc={picture} title="Autumn race">
          <MainBannerInfo
            descriptionName="Prize pool"
            descriptionTitle="€250,000"
            descriptionSubtitle="1,204 players"
            countdownTitle="Ends in"
            countdownTotalTime={Date.now() + 200_000_000}
          />
        </MainBanner>
        <MainBanner background={EBackgroundGradients.GRADIENT_5} title="Summer race">
          <MainBannerInfo descriptionName="Prize pool" descriptionTitle="€90,000" />
        </MainBanner>
      </Section>
    </View>
  );
}

/**
 * The page needs its own `gap`, because the gallery's gap only separates direct children and this
 * page gives it a single view.
 */
const stylesBase = StyleSheet.create({
  // Reduces the gallery's padding from 16 to 8, the margin of banners in the app.
  page: { gap: 32, marginHorizontal: -8 },
});
