/*
 * Combines the result squares and two columns of titled values in the dark details panel. Each
 * title and value becomes a row through `renderPair`, which gives undefined without a value, and
 * `CardMediaDetailsList` skips such rows. The title must stay the first cell, because the list
 * measures that one to align the values.
 */
import type { Ref } from 'react';
import type { StyleProp, View, ViewProps, ViewStyle } from 'react-native';
import { Typography } from '@/ui/typography';
import { CardLiveDealersResults, type LiveDealersResult } from './CardLiveDealersResults';
import { CardMediaDetails } from './CardMediaDetails';
import { CardMediaDetailsList } from './CardMediaDetailsList';

export interface CardLiveDealersProps extends Omit<ViewProps, 'style'> {
  ref?: Ref<View>;
  /**
   * An empty array still takes up the height of the results row. Only undefined leaves the row
   * out.
   */
  livedealersResults?: LiveDealersResult[];
  limitsTitle?: string;
  limitsValue?: string;
  dealerTitle?: string;
  dealerValue?: string;
  seatsTitle?: string;
  /**
   * 0 is shown, because `formatCount` turns it into the non-empty string "0". For null or -1 the
   * whole row disappears, including its title.
   */
  freeSeatsValue?: number | null;
  playersTitle?: string;
  playersValue?: number | null;
  /**
   * Takes the place of the omitted `style` and is passed on to the panel.
   */
  styles?: StyleProp<ViewStyle>;
}

/** Details of a live table: latest results, limits, dealer, seats and players. */
export function CardLiveDealers({
  livedealersResults,
  limitsTitle,
  limitsValue,
  dealerTitle,
  dealerValue,
  seatsTitle,
  freeSeatsValue,
  playersTitle,
  playersValue,
  styles,
  ...rest
}: CardLiveDealersProps) {
  return (
    <CardMediaDetails {...rest} style={styles}>
      {livedealersResults && <CardLiveDealersResults results={livedealersResults} />}
      <CardMediaDetailsList
        columns={[
          [renderPair(limitsTitle, limitsValue), renderPair(dealerTitle, dealerValue)],
          [renderPair(seatsTitle, formatCount(freeSeatsValue)), renderPair(playersTitle, formatCount(playersValue))],
        ]}
      />
    </CardMediaDetails>
  );
}

/** Returns undefined for unknown counts, which are null or negative. */
const formatCount = (value?: number | null) => (value != null && value >= 0 ? String(value) : undefined);

/** Returns the cells of a row, or undefined without a value. */
const renderPair = (title?: string, value?: string) =>
  value
    ? [
        <Typography key="title" size="xs" kind="primary-1-300" transforms="uppercase" numberOfLines={1}>
          {title}
        </Typography>,
        <Typography key="value" size="sm" kind="secondary-17" numberOfLines={1}>
          {value}
        </Typography>,
      ]
    : undefined;
