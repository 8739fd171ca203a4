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
import { Loaded, LoadingFailed } from '@/ui/feedback';
import { ServerHtml } from '@/ui/html';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useLoadCmsPage } from '../hooks';
import type { CmsPageRecord } from '../types';

/** Editors mark with this name what opens the support's chat, whichever vendor runs it. */
const chatLinks = new Map([['liveagent', '/support']]);

/** A page that the brand writes itself, such as its terms. Whoever leads to one that may be missing says where else to go. */
export function CmsPage() {
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.CMS));
  const { cmsPage, load } = useLoadCmsPage();

  const { otherwise = '/page404' } = (useLocation().state ?? {}) as { otherwise?: string };

  if (!isEnabled || cmsPage.errors) return <Redirect to={otherwise} />;
  return (
    <Loaded status={cmsPage.requestStatus} retry={load} isEmpty={!cmsPage.page} empty={<LoadingFailed retry={load} />}>
      <Content page={cmsPage} />
    </Loaded>
  );
}

function Content({ page: { background, banner, title, casino, livedealers, page } }: { page: CmsPageRecord }) {
  usePageTitle(title);
  const tagsStyles = useStylesTheme(getTagsStyles);
  const hasChat = Boolean(useSelector(getInitDataSupportServiceSelector));
  const gameBox = boxOf(useCardGrid(EGameSections.CASINO));
  const tableBox = boxOf(useCardGrid(EGameSections.LIVEDEALERS));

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
          <View key={game.gid} style={[stylesBase.box, gameBox]}>
            <CasinoCard game={game} />
          </View>
        ))}
      </Cards>
      <Cards>
        {livedealers.map((game) => (
          <View key={game.gid} style={[stylesBase.box, tableBox]}>
            <LiveDealersCard game={game} />
          </View>
        ))}
      </Cards>
      {/* A blank behind a tag stays, and keeps what it joins in one line. */}
      <ServerHtml
        html={page.replaceAll('> ', '>\u00a0')}
        namedLinks={hasChat ? chatLinks : undefined}
        tagsStyles={tagsStyles}
        style={stylesBase.body}
      />
    </View>
  );
}

const Cards = ({ children }: { children: ReactNode[] }) =>
  children.length > 0 && <View style={stylesBase.cards}>{children}</View>;

/** The place of a card, with what stays free around it. */
const boxOf = ({ width, height }: CardGrid) => ({ width: width + 2 * CARD_MARGIN, height: height + 2 * CARD_MARGIN });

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
  box: { padding: CARD_MARGIN },
  body: { paddingBottom: 24 },
});

const getTagsStyles = ({ textColors }: Theme) => ({
  p: { color: textColors['primary-1-400'] },
  h1: { color: textColors['brand-color-2-500'], textAlign: 'center' as const },
  a: { color: textColors['brand-color-3-500'], textDecorationLine: 'none' as const },
});
