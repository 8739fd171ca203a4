/*
 * Lists the limits for sports bets that count towards a gift's wagering: lowest and highest odds,
 * maximum bet, and the multipliers by number of events. The multipliers go into collapsible
 * blocks, while the general limits are always visible. Gifts without sports settings render
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { ListItemText } from '@/ui/list';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../../messages';
import { formatLimit } from '../../noLimit';
import type { Gift } from '../../types';
import { MaxBet } from '../MaxBet';
import { CollapsibleRows, LabelledRow } from './CollapsibleRows';
import type { Row } from './terms';

/** Rules for wagering the gift by sports bets. */
export function SportWagering({ gift }: { gift: Gift }) {
  const texts = useGiftMessages();
  // This flag hides the wager multipliers.
  const hidesMultipliers = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.ACT_10188_SPORT_WAGERING_SPT));
  const sports = gift.wagering_setting.wagering_setting_sports;
  if (!sports) return null;

  // One block for each rule. The number of events must stay the first row, since that row remains
  // visible when the block is collapsed. Upper bounds go through `formatLimit`, whereas lower ones
  // are printed as they are: a rule with `coeff_from` 1.5 and `wager` 3 shows "1.5" and "x3".
  const multipliers = sports.settings.map((rule): Row[] => [
    [texts.eventCount, `${rule.number} - ${formatLimit(rule.number_to)}`],
    [texts.oddFrom, String(rule.coeff_from)],
    [texts.oddTo, formatLimit(rule.coeff_to)],
    [texts.WagerMuliply, `x${rule.wager}`],
  ]);
  // The heading of the multipliers depends on the same condition as their blocks, so it doesn't
  // appear over nothing.
  return (
    <View style={stylesBase.block}>
      <Typography align="center" kind="brand-color-2-500">
        {texts.sportsWagering}
      </Typography>
      <LabelledRow row={[texts.minOdd, String(sports.min_coeff)]} />
      <LabelledRow row={[texts.maxOdd, formatLimit(sports.max_coeff)]} />
      <ListItemText firstElement={`${texts.maxBet}:`} secondElement={<MaxBet amounts={sports.max_bet} />} />
      {multipliers.length > 0 && !hidesMultipliers && (
        <>
          <Typography align="center">{texts.oddCount}</Typography>
          <CollapsibleRows blocks={multipliers} />
        </>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({ block: { width: '100%', gap: 8 } });
