/*
 * Lays out the facts and the pros and cons of a game's info page. The facts are split into two
 * columns side by side. Pros and cons are two lists from one component, which differ in title,
 * icon and kind. The data comes in through props, and nothing is loaded here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useSeoMessages } from '../messages';
import type { GameSeoRecord } from '../records';

type Information = NonNullable<GameSeoRecord['information']>;

export function GameInformation({ information }: { information: Information }) {
  const { gameInformation } = useSeoMessages();
  // With an odd number the right column gets the extra fact: of 5 facts, 2 go to the left and 3 to
  // the right. A single fact leaves the left column empty.
  const middle = Math.floor(information.length / 2);
  return (
    <View style={stylesBase.section}>
      <Typography role="heading" strong size="xl" align="center">
        {gameInformation}
      </Typography>
      <View style={stylesBase.columns}>
        <Facts facts={information.slice(0, middle)} />
        <Facts facts={information.slice(middle)} />
      </View>
    </View>
  );
}

/**
 * Facts without a value are skipped, but only after the split, so they still count for the middle
 * and the columns may look uneven. The label is the React key and has to be unique within a
 * column.
 */
const Facts = ({ facts }: { facts: Information }) => (
  <View style={stylesBase.column}>
    {facts.map(
      ({ label, value }) =>
        !!value && (
          <View key={label}>
            <Typography strong>{label}</Typography>
            <Typography kind="primary-1-400">{value}</Typography>
          </View>
        ),
    )}
  </View>
);

/**
 * If `pros` is undefined, its title and icon still appear, with no points below them.
 */
export function ProsAndCons({ pros, cons }: { pros?: string[]; cons?: string[] }) {
  const texts = useSeoMessages();
  return (
    <View style={stylesBase.section}>
      <Points title={texts.pros} icon="plus" points={pros} />
      <Points title={texts.cons} icon="minus" kind="error" points={cons} />
    </View>
  );
}

interface PointsProps {
  title: ReactNode;
  icon: IconName;
  kind?: 'error';
  points?: string[];
}

/**
 * The text of a point is also its React key, so a list shouldn't contain the same text twice.
 */
function Points({ title, icon, kind, points }: PointsProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={stylesBase.points}>
      <View style={stylesBase.row}>
        <IconBox icon={icon} size="s" radial kind={kind} />
        <Typography role="heading" strong size="lg">
          {title}
        </Typography>
      </View>
      {points?.map((text) => (
        <View key={text} style={stylesBase.row}>
          <View style={[stylesBase.dot, themed.dot]} />
          <Typography kind="primary-1-400" style={stylesBase.text}>
            {text}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The dot takes up 6 + 2 * 9 = 24 in width, so with the gap of 8 the text starts at 32. `flex: 1`
 * on the text makes long points wrap inside the row.
 */
const stylesBase = StyleSheet.create({
  section: { width: '100%', gap: 16 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: 12 },
  points: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 6, height: 6, marginHorizontal: 9, borderRadius: 3 },
  text: { flex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  dot: { backgroundColor: colors['primary-1-300'] },
});
