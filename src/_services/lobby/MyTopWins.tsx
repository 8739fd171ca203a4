/*
 * Prepares the two lists of wins for the row with tabs. It decides whether the row appears at all,
 * labels the tabs and replaces each game's tags with the win to be shown. Nothing is fetched here:
 * the lists come in as props.
 */
import { useSelector } from 'react-redux';
import type { CasinoGame, GameTag } from '@/_services/games/types';
import { useAmount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { cryptoCurrencySymbols, fiatCurrencySymbols } from '@/core/language/AmountManager';
import { useTranslation } from '@/core/language/useTranslation';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { MainSliderWithSwitcher } from './MainSliderWithSwitcher';

interface MyTopWinsProps {
  byMultiplier?: CasinoGame[];
  byAmount?: CasinoGame[];
}

/** Games with the player's highest wins, by multiplier or by amount. The layout B2B2 has no such row. */
export function MyTopWins({ byMultiplier = [], byAmount = [] }: MyTopWinsProps) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  // The label of the second tab is the currency's fiat symbol, else its crypto symbol, else this
  // code itself.
  const currency = useSelector(getUserGameCurrencySelector) ?? '';
  const isEnabled = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T6647_MY_TOP_WINS));
  const version = useSelector(getLayoutVersionSelector);

  // One filled list is enough to show the row; the slider then opens on that tab.
  if (!isEnabled || version === ELayoutVersion.B2B2 || !(byMultiplier.length || byAmount.length)) return null;

  return (
    <MainSliderWithSwitcher
      sliderTitle={t('My top wins')}
      values={[
        {
          label: 'X',
          name: t('Multiplier'),
          list: byMultiplier,
          // A multiplier of 25 gives the tag "x25" in its own case. A game without a multiplier,
          // or with 0, keeps its tags.
          gameModifier: (game) =>
            game.multiplier ? withOnlyTag(game, { label: `x${game.multiplier}`, uppercase: false }) : game,
        },
        {
          label: fiatCurrencySymbols[currency] ?? cryptoCurrencySymbols[currency] ?? currency,
          name: t('Amount'),
          list: byAmount,
          // The amount is formatted in the player's current game currency.
          gameModifier: (game) =>
            withOnlyTag(game, { label: getAmount({ value: game['win-amount'], currency, hideCoins: true }) }),
        },
      ]}
    />
  );
}

/**
 * Copies the game, since the original belongs to the caller's list. All former tags are dropped,
 * and the spread comes last so that a tag with its own kind overrides 'fancy'.
 */
const withOnlyTag = (game: CasinoGame, tag: GameTag): CasinoGame => ({ ...game, tags: [{ kind: 'fancy', ...tag }] });
