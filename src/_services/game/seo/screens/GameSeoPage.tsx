/*
 * Shows a game's info page from what one loading hook gathers: the game, its texts and pictures,
 * and the place where a visitor signs in. A preloader stands in until the content is there. After
 * that the sections follow in a fixed order, and optional ones are left out if their data is
 * missing.
 */
import { StyleSheet, View } from 'react-native';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import { go } from '@/core/routing/history';
import { useRouteParams } from '@/core/routing/params';
import { usePageTitle } from '@/platform/pageTitle';
import { Button } from '@/ui/button';
import { Preloader } from '@/ui/feedback';
import { ServerHtml } from '@/ui/html';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';
import { useSeoMessages } from '../messages';
import { GameInformation, ProsAndCons } from './facts';
import { Impression } from './Impression';
import { ImagesGrid, TopImage } from './pictures';
import { useLoadGameSeoPage } from './useLoadGameSeoPage';

/** Info page of a game, for visitors. */
export function GameSeoPage() {
  const { gid = '' } = useRouteParams();
  const texts = useSeoMessages();
  const tagsStyles = useStylesTheme(htmlStyles);
  // The sign-in page is looked up asynchronously. Until it is found, `signInLocation` is undefined
  // and the two buttons that lead there do nothing, while the last one reads "Sign Up Now" because
  // `isTutorPassed` starts as false.
  const { location: signInLocation, isTutorPassed: hasSignedInBefore, gameData, seoGameData } = useLoadGameSeoPage(gid);
  usePageTitle(gameData?.name);

  // Null until the content is stored and the game's own request is no longer pending. Hooks have
  // to stay above this return, because React needs the same hooks in each render.
  if (!seoGameData) return <Preloader />;
  // For a record with `content_top_only`, the hook passes on `content_top` alone. The other fields
  // are then undefined, so the checks in the markup are what hides their sections.
  const { content_top, content_bottom, information, overall_impression, game_pros, game_cons, images } = seoGameData;
  const { top_image, banner_image } = seoGameData;
  // `gameData` can still be missing here, for example after its request has failed. The card and
  // its two buttons are then left out, and the button at the end remains as the way to sign in.
  return (
    <View style={stylesBase.page}>
      {gameData && (
        <View style={stylesBase.game}>
          <View style={stylesBase.card}>
            <CasinoCard game={{ ...gameData, gid: String(gameData.gid) }} />
          </View>
          <View style={stylesBase.actions}>
            <Typography role="heading" strong size="xl" align="center">
              <Untranslated>{gameData.name}</Untranslated>
            </Typography>
            <Button text={texts.playDemo} onPress={() => go(`/game-iframe/${encodeURIComponent(gid)}`)} />
            <Button
              kind="primary1"
              text={texts.playForReal}
              // Only this button replaces the page in the history, not the one at the end.
              onPress={() =>
                signInLocation && go(signInLocation.pathname, { replace: true, state: signInLocation.state })
              }
            />
          </View>
        </View>
      )}
      {information && <GameInformation information={information} />}
      {overall_impression && <Impression impression={overall_impression} />}
      {top_image?.image_url && <TopImage src={top_image.image_url} alt={top_image.alt} />}
      {!!content_top && <ServerHtml html={content_top} tagsStyles={tagsStyles} />}
      {!!images?.length && <ImagesGrid images={images} />}
      {/* Without cons, the pros aren't shown either. */}
      {game_cons && <ProsAndCons pros={game_pros} cons={game_cons} />}
      {!!content_bottom && <ServerHtml html={content_bottom} tagsStyles={tagsStyles} />}
      {banner_image?.image_url && <TopImage src={banner_image.image_url} alt={banner_image.alt} />}
      <Button
        size="l"
        text={hasSignedInBefore ? texts.signIn : texts.signUp}
        style={stylesBase.signIn}
        onPress={() => signInLocation && go(signInLocation.pathname, { state: signInLocation.state })}
      />
    </View>
  );
}

/**
 * The card gets the width that the actions and the gap leave. In a row of 360, the actions take
 * 162 and the gap 16, so the card is 182 wide and 182 / 0.86, about 212, high.
 */
const stylesBase = StyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  game: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  card: { flex: 1, aspectRatio: 0.86 },
  actions: { width: '45%', gap: 12 },
  signIn: { alignSelf: 'center' },
});

const htmlStyles = ({ textColors }: Theme) => {
  // Without `as const`, `textAlign` would have the type string, which React Native's text styles
  // don't accept.
  const heading = { color: textColors['brand-color-2-500'], textAlign: 'center' as const, fontSize: 24 };
  return { p: { color: textColors['primary-1-400'], margin: 0 }, h1: heading, h2: heading, h3: heading, h4: heading };
};
