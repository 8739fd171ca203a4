/*
 * Explains how a bonus can be wagered by sports bets, in a modal with up to two tables. The first
 * lists the limits of a bet, the second the multipliers by number of odds and their range. Both
 * read `wagering_setting_sports` and draw nothing if it is missing, so they can also be used
 * outside the modal. They share `Line` for their rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { TableCell, TableComponent, type TableProps, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../../messages';
import { type BonusModalSettings, usePromoModalClose } from '../../modals';
import { formatLimit } from '../../noLimit';
import { MaxBet } from '../../screens/MaxBet';
import type { ActiveBonus } from '../records';

/** Modal with the rules for wagering an active bonus by sports bets. */
export function SportWagering({ id, record: bonus }: RecordModalProps<BonusModalSettings, ActiveBonus>) {
  const texts = useGiftMessages();
  const close = usePromoModalClose(id);
  // Switching this flag on hides the multipliers, but the limits remain. `BonusSportWearing` uses
  // the same flag to hide the requirement on the card.
  const hidesMultipliers = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.ACT_10188_SPORT_WAGERING_SPT));
  return (
    <Modal size="m" onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="success-500">
          {texts.sportsWagering}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.tables}>
        <SportsWagering bonus={bonus} />
        {!hidesMultipliers && <SportsBetsSettings bonus={bonus} />}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={texts.continue} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Table with the limits of a single bet, shown in the modal `SportWagering`. */
export function SportsWagering({ bonus }: { bonus: ActiveBonus }) {
  const { t } = useTranslation();
  const { minOdd, maxOdd, maxBet, sportType, sportLeagues, sportEvents } = useGiftMessages();
  const sports = bonus.wagering_setting_sports;
  // The rules for sports are optional in a bonus.
  if (!sports) return null;
  // Pairs each label with its list of titles. The lists are handled alike below, where an empty
  // one adds no line.
  const titles = [
    [sportType, sports.branch_titles],
    [sportLeagues, sports.league_titles],
    [sportEvents, sports.event_titles],
  ] as const;
  // The label is also the React key of its line, so labels must differ. `flatMap` lets a list of
  // titles give one line or none: two titles are translated one by one and joined by a comma,
  // while an empty list gives an empty array, which disappears. The minimum odds are shown as they
  // are, and only the maximum goes through `formatLimit`, because only an upper bound can mean "no
  // limit".
  const limits: [label: string, value: ReactNode][] = [
    [minOdd, sports.min_coeff],
    [maxOdd, formatLimit(sports.max_coeff)],
    [maxBet, <MaxBet key="bet" amounts={sports.max_bet} />],
    ...titles.flatMap(([label, list]): [string, string][] =>
      list[0] ? [[label, list.map((title) => t(title)).join(', ')]] : [],
    ),
  ];
  return (
    <TableComponent>
      {/* One line for each, because six columns would break amounts and names. */}
      {limits.map(([label, value]) => (
        <Line
          key={label}
          cells={[
            <Typography key="label" strong>
              {label}
            </Typography>,
            value,
          ]}
        />
      ))}
    </TableComponent>
  );
}

/** Table with the wager multipliers. */
export function SportsBetsSettings({ bonus, ...rest }: { bonus: ActiveBonus } & TableProps) {
  const { oddCount, oddFrom, oddTo, wagerMulti } = useGiftMessages();
  const rules = bonus.wagering_setting_sports?.settings;
  // Covers both a bonus without rules for sports and one with an empty list, which would leave a
  // header above nothing.
  if (!rules?.length) return null;
  // A rule with `number` 1 and `wager` 2 gives a line that starts with "1 - " and ends with "x2".
  // The upper bounds, `number_to` and `coeff_to`, go through `formatLimit`, the lower ones don't.
  return (
    <TableComponent {...rest}>
      <Line is="header" cells={[oddCount, oddFrom, oddTo, wagerMulti]} />
      {rules.map(({ number, number_to, coeff_from, coeff_to, wager }, index) => (
        <Line
          // biome-ignore lint/suspicious/noArrayIndexKey: rules have no name, and stay in their order
          key={index}
          cells={[`${number} - ${formatLimit(number_to)}`, coeff_from, formatLimit(coeff_to), `x${wager}`]}
        />
      ))}
    </TableComponent>
  );
}

/**
 * Lays out one row for either table. Each row is measured by itself, so the columns line up only
 * because all cells have the same `flex`. Rows of a table therefore need the same number of cells.
 */
function Line({ is, cells }: { is?: 'header'; cells: ReactNode[] }) {
  return (
    <TableRow is={is} style={stylesBase.row}>
      {cells.map((cell, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its column
        <TableCell key={index} style={stylesBase.cell}>
          <Typography size="sm" strong={is === 'header'} align="center">
            {cell}
          </Typography>
        </TableCell>
      ))}
    </TableRow>
  );
}

const stylesBase = StyleSheet.create({
  tables: { gap: 24 },
  row: { gap: 8, paddingVertical: 4 },
  cell: { flex: 1 },
});
