/*
 * Imitates a request by hand to show how `Loaded` presents its outcomes. The four buttons call
 * `answer`, which sets the status and the content together. Two frames of different height render
 * the same state, so a large and a small area can be compared.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Button } from '@/ui/button';
import { Loaded } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { Section } from '../Section';

const { PENDING, FULFILLED, REJECTED } = ERequestStatus;

export function LoadedPage() {
  const themed = useStylesTheme(getStylesTheme);
  const [status, setStatus] = useState(PENDING);
  const [content, setContent] = useState('');

  // Without `text` the current content stays: "Fails" after "Has content" keeps 'The content'. An
  // empty string isn't undefined, so "Is empty" does clear it.
  const answer = (next: ERequestStatus, text = content) => {
    setStatus(next);
    setContent(text);
  };
  return (
    <>
      <Section title="The server’s answer" row>
        <Button size="s" text="Waits" onPress={() => answer(PENDING)} />
        <Button size="s" text="Fails" onPress={() => answer(REJECTED)} />
        <Button size="s" text="Is empty" onPress={() => answer(FULFILLED, '')} />
        <Button size="s" text="Has content" onPress={() => answer(FULFILLED, 'The content')} />
      </Section>
      {[stylesBase.page, stylesBase.row].map((room) => (
        <View key={room.minHeight} style={themed.frame}>
          <Loaded
            status={status}
            retry={() => answer(PENDING)}
            isEmpty={!content}
            empty="Nothing here yet"
            style={room}
          >
            <View style={[room, stylesBase.content]}>
              <Typography>{content}</Typography>
            </View>
          </Loaded>
        </View>
      ))}
    </>
  );
}

/**
 * The `minHeight` of `page` and `row` is also the key of their frames, so the two must differ.
 */
const stylesBase = StyleSheet.create({
  page: { minHeight: 288 },
  row: { minHeight: 112 },
  content: { alignItems: 'center', justifyContent: 'center' },
});

/**
 * Defined at module level, so the hook gets the same function on each render.
 */
const getStylesTheme = ({ colors }: Theme) => ({ frame: { backgroundColor: colors['secondary-5'] } });
