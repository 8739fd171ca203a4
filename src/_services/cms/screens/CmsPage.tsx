/*
 * Shows a page from the CMS: a banner, a title, casino games, live dealer games and a body of
 * HTML, of which each part may be missing. CmsPage loads the record and decides between a
 * redirect, the loading states and the content. Content lays out a loaded record and is mounted
 * inside AsyncContent. Both game sections share Cards and getCellSize but have a card grid of
 * their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { CARD_MARGIN, type CardGrid, useCardGrid } from '@/_services/games/catalogue/useCardGrid';
import { EGameSections } from '@/_services/games/types';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataSupportServiceSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { Redirect } from '@/core/routing/Redirect';
import { useLocation } from '@/core/routing/Router';
import { usePageTitle } from '@/platform/pageTitle';
import { MainBanner, parseBackgroundColor } from '@/ui/banner';
import { AsyncContent, LoadingFailed } from '@/ui/feedback';
import { ServerHtml } from '@/ui/html';
import { LongList } from '@/ui/scroll/LongList';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useLoadCmsPage } from '../hooks';
import type { CmsPageRecord } from '../types';

/** In the CMS's HTML, a link named "liveagent" opens the support chat. */
const chatLinks = new Map([['liveagent', '/support']]);

export function CmsPage() {
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.CMS));
  // The hooks stand above the redirect because React needs the same hooks in each render, whether
  // or not the service is enabled.
  const { cmsPage, load } = useLoadCmsPage();
  // A link to a page that may be missing can name another page, which then opens instead.
  const { otherwise = '/page404' } = (useLocation().state ?? {}) as { otherwise?: string };
  // `errors` mean that the page doesn't exist.
  if (!isEnabled || cmsPage.errors) return <Redirect to={otherwise} />;

  const { page, casino, livedealers } = cmsPage;
  // A title or a banner alone doesn't count as content, so a page that has nothing else is blank
  // as well.
  const isBlank = !page && casino.length === 0 && livedealers.length === 0;
  return (
    <AsyncContent status={cmsPage.requestStatus} retry={load} isBlank={isBlank} empty={<LoadingFailed retry={load} />}>
      <Content page={cmsPage} />
    </AsyncContent>
  );
}

function Content({ page: { background, banner, title, casino, livedealers, page } }: { page: CmsPageRecord }) {
  usePageTitle(title);
  const tagsStyles = useStylesTheme(getTagsStyles);
  // Without a support service there is no chat to open, so the links named in chatLinks are not
  // passed to the HTML.
  const hasChat = Boolean(useSelector(getInitDataSupportServiceSelector));
  const casinoCellSize = getCellSize(useCardGrid(EGameSections.CASINO));
  const liveDealersCellSize = getCellSize(useCardGrid(EGameSections.LIVEDEALERS));

  // In the body, a space after a tag becomes a no-break space, which HTML doesn't collapse: in
  // "<b>Note:</b> text" the gap before "text" is kept.
  return (
    <View style={banner.original ? stylesBase.withBanner : undefined}>
      {!!banner.original && <MainBanner background={parseBackgroundColor(background)} imageSrc={banner.original} />}
      {!!title && (
        <Typography role="heading" kind="brand-color-2-500" size="2xl" align="center" style={stylesBase.title}>
          {title}
        </Typography>
      )}
      <Cards>
        {casino.map((game) => (
          <View key={game.gid} style={[stylesBase.cell, casinoCellSize]}>
            <CasinoCard game={game} />
          </View>
        ))}
      </Cards>
      <Cards>
        {livedealers.map((game) => (
          <View key={game.gid} style={[stylesBase.cell, liveDealersCellSize]}>
            <LiveDealersCard game={game} />
          </View>
        ))}
      </Cards>
      <ServerHtml
        html={page.replaceAll('> ', '>\u00a0')}
        namedLinks={hasChat ? chatLinks : undefined}
        tagsStyles={tagsStyles}
        style={stylesBase.body}
      />
    </View>
  );
}

/**
 * An empty section renders nothing, because an empty container would still add its bottom margin
 * of 16.
 */
const Cards = ({ children }: { children: ReactNode[] }) =>
  children.length > 0 && (
    <View style={stylesBase.cards}>
      <LongList>{children}</LongList>
    </View>
  );

/**
 * The grid gives the size of the card alone. React Native counts padding as part of the width, so
 * the margin on both sides is added: with a margin of 4, a card 100 wide needs a cell of 108.
 */
const getCellSize = ({ width, height }: CardGrid) => ({
  width: width + 2 * CARD_MARGIN,
  height: height + 2 * CARD_MARGIN,
});

/**
 * The negative margin of `cards` offsets the padding of the outer cells, so that the margin
 * separates cards without also insetting the section.
 */
const stylesBase = StyleSheet.create({
  withBanner: { paddingTop: 8 },
  title: { marginVertical: 32 },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: -CARD_MARGIN,
    marginBottom: 16,
  },
  cell: { padding: CARD_MARGIN },
  body: { paddingBottom: 24 },
});

/**
 * The keys are names of HTML tags. Without `as const`, TypeScript would widen "center" and "none"
 * to string, which a text style doesn't accept.
 */
const getTagsStyles = ({ textColors }: Theme) => ({
  p: { color: textColors['primary-1-400'] },
  h1: { color: textColors['brand-color-2-500'], textAlign: 'center' as const },
  a: { color: textColors['brand-color-3-500'], textDecorationLine: 'none' as const },
});
