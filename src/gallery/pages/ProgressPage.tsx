/*
 * Shows countdowns and progress bars in their variants. The countdowns count towards times derived
 * from a single `now`, and the bars get fixed values. `money` formats the amounts of the bars that
 * show money.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { Countdown } from '@/ui/countdown';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';

// In ms.
const MINUTE = 60_000;
/**
 * The samples' 51 hours are 2 days and 3 hours, so days and hours are both above zero.
 */
const HOUR = 60 * MINUTE;

/**
 * The position also sets the progress: 'primary' is 1 of 5 and 'success' is 5 of 5, a full bar.
 */
const colors: ProgressBarProps['color'][] = ['primary', 'fancy', 'info', 'danger', 'success'];

/**
 * `as const` keeps the icon names as literal types but makes the array readonly, so it is copied
 * with a spread where `list` is passed.
 */
const milestones = [
  { id: 'bronze', value: 250, icon: 'star' },
  { id: 'silver', value: 500, icon: 'star' },
  { id: 'gold', value: 1000, icon: 'tournament' },
] as const;

/**
 * Adds no separators or decimals: 1000 gives "€ 1000".
 */
const money = (value: number) => `€ ${value}`;

export function ProgressPage() {
  // Read once, when the page mounts. With `Date.now()` in the markup, each rerender would push the
  // ends of the countdowns back.
  const [now] = useState(() => Date.now());
  // The last section's values cover three cases: 20 lies before the first milestone, 500 is
  // exactly on 'silver', and 980 is just short of 'gold' at 1000. They are also the keys, so they
  // must differ.
  return (
    <>
      <Section title="Countdowns">
        <Countdown totalTime={now + 51 * HOUR} title="Ends in" />
        <Countdown totalTime={now + 51 * HOUR} title="Ends in" size="m" />
        <Countdown totalTime={now + 3 * MINUTE} isExpired={5 * MINUTE} title="Hurry" />
        <Countdown totalTime={now + 51 * HOUR} title="Ends in" isRow />
        <Countdown totalTime={now} freezed ttl={24} title="Frozen" isRow />
        <Countdown totalTime={now + 5000} title="Five seconds" isRow withComplete completedText="Finished" />
      </Section>
      <Section title="Bars">
        {colors.map((color, index) => (
          <ProgressBar label="Progress" key={color} color={color} size="full" max={5} current={index + 1} />
        ))}
        <ProgressBar
          label="Progress"
          withTitles
          max={200}
          current={120}
          size="full"
          renderMaxValue={money}
          renderMinValue={money}
        />
        <ProgressBar
          label="Progress"
          withTitles
          isReverseTitles
          mode="mini"
          max={200}
          current={90}
          size="full"
          color="info"
        />
        <View style={stylesBase.row}>
          <ProgressBar label="Progress" mode="mini" size="s" max={3} current={1} />
          <ProgressBar label="Progress" mode="mini" size="m" thickness="l" max={3} current={2} />
          <ProgressBar label="Progress" size="s" max={3} current={2} isNumeric />
        </View>
      </Section>
      <Section title="With milestones">
        {[20, 500, 980].map((current) => (
          <ProgressBar
            label="Progress"
            key={current}
            withTitles
            withMainTitle={false}
            size="full"
            max={1000}
            current={current}
            list={[...milestones]}
            renderCurrentValue={money}
            renderMaxValue={money}
            style={stylesBase.withBubble}
          />
        ))}
      </Section>
    </>
  );
}

/**
 * `withBubble` leaves room above the bars with milestones.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  withBubble: { marginTop: 24 },
});
