/*
 * Draws the contribution page: a heading, a search input, and a foldable section for each
 * category. The state and handlers come from `useContributionPage`; this code decides which
 * sections are visible and which request `AsyncContent` reports on. That request is either the
 * first load or a new search, while the status of later pages goes to the section concerned.
 */
import { StyleSheet, View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { usePageTitle } from '@/platform/pageTitle';
import { AsyncContent } from '@/ui/feedback';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { EGameSections } from '../../types';
import { useContributionPage } from '../hooks';
import { useContributionMessages } from '../messages';
import { ContributionSection } from './ContributionSection';

/** Lists for each game how much bets count towards wagering and rebate. */
export function ContributionPage() {
  const page = useContributionPage();
  const { gameContribution, gameSearch } = useContributionMessages();
  const searchWord = page.contributionSearchWord;

  // Keyed by section type, so that each category finds its own lists below. `count` follows the
  // search word, as in the hook, and so belongs to the list that is shown.
  const lists = {
    [EGameSections.CASINO]: {
      loaded: page.casinoGames.all,
      found: page.casinoContributionSearch.all,
      count: searchWord ? page.searchCount.casino : page.casinoCount.all,
      fetchNext: page.fetchNextCasinoChunk,
    },
    [EGameSections.LIVEDEALERS]: {
      loaded: page.livedealersGames.all,
      found: page.liveDealersContributionSearch.all,
      count: searchWord ? page.searchCount.livedealers : page.livedealersCount.all,
      fetchNext: page.fetchNextLivedealersChunk,
    },
  };
  // Hides a section whose list is known to be empty. If a search finds no live dealer games, only
  // the casino section remains, even when its own list is empty too.
  const isVisible = (type: EGameSections) => {
    const { loaded, found } = lists[type];
    // The casino section shows the message "Not found".
    if (searchWord) return type === EGameSections.CASINO || found?.length !== 0;
    // Compared with 0 rather than tested for being truthy: an undefined list hasn't been loaded
    // yet and keeps its section visible.
    return loaded?.length !== 0;
  };

  // `searchWord` only changes when the results are loaded.
  const isSearch = page.text !== '' && page.searchStatus !== ERequestStatus.INIT;
  // Status and retry must belong to the same request, so that a retry repeats what failed. Until
  // the first search starts, typing leaves the first load's status in place, and emptying the
  // input returns to it at once. The content counts as blank until the chosen request is
  // fulfilled, so old results don't stay on screen during a new search.
  const request = isSearch
    ? { status: page.searchStatus, retry: page.retrySearch }
    : { status: page.requestStatus, retry: page.retryLoad };

  usePageTitle(gameContribution);
  return (
    <View style={stylesBase.page}>
      <Typography role="heading" size="xl" strong align="center">
        {gameContribution}
      </Typography>
      <Input
        startAdornment={<Icon name="search" size={20} color="primary-1-400" />}
        value={page.text}
        placeholder={gameSearch}
        inputMode="search"
        autoCorrect={false}
        onChangeText={page.searchHandler}
        styleWrap={stylesBase.search}
      />
      <AsyncContent {...request} isBlank={request.status !== ERequestStatus.FULFILLED}>
        {page.categories
          .filter(({ type }) => isVisible(type))
          .map((category) => (
            <ContributionSection
              key={category.type}
              {...category}
              {...lists[category.type]}
              nextStatus={page.nextPageStatus[category.type]}
              searchWord={searchWord}
              isOpen={page.foldState[category.type] ?? false}
              onToggle={() => page.changeFoldState(category.type)}
            />
          ))}
      </AsyncContent>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { paddingVertical: 24, gap: 16 },
  search: { maxWidth: 368, alignSelf: 'center' },
});
