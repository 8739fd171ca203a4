/*
 * Lets one play the server by hand: the buttons set a request status and a text, and two
 * `AsyncContent` frames of different height show the result. No request is made. Both frames share
 * the same state, so they change together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Button } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { Section } from '../Section';

const { PENDING, FULFILLED, REJECTED } = ERequestStatus;

export function AsyncContentPage() {
  const themed = useStylesTheme(getStylesTheme);
  // Starts as a first load: pending, with no content.
  const [status, setStatus] = useState(PENDING);
  const [content, setContent] = useState('');

  // Without a second argument the present text stays. After "Has content", "Waits" and "Fails"
  // thus show a reload with old content; after "Is empty" they show a load without any. Retrying
  // also returns to pending, and stays there until a button is pressed.
  const respond = (next: ERequestStatus, text = content) => {
    setStatus(next);
    setContent(text);
  };
  return (
    <>
      <Section title="The server’s response" row>
        <Button size="s" text="Waits" onPress={() => respond(PENDING)} />
        <Button size="s" text="Fails" onPress={() => respond(REJECTED)} />
        <Button size="s" text="Is empty" onPress={() => respond(FULFILLED, '')} />
        <Button size="s" text="Has content" onPress={() => respond(FULFILLED, 'The content')} />
      </Section>
      {/* The same content twice: as high as a page and as high as a row. */}
      {[stylesBase.page, stylesBase.row].map((size) => (
        <View key={size.minHeight} style={themed.frame}>
          <AsyncContent
            status={status}
            retry={() => respond(PENDING)}
            isBlank={!content}
            empty="Nothing here yet"
            style={size}
          >
            <View style={[size, stylesBase.content]}>
              <Typography>{content}</Typography>
            </View>
          </AsyncContent>
        </View>
      ))}
    </>
  );
}

/**
 * The two values of `minHeight` also serve as React keys of the frames, so they must differ.
 */
const stylesBase = StyleSheet.create({
  page: { minHeight: 288 },
  row: { minHeight: 112 },
  content: { alignItems: 'center', justifyContent: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ frame: { backgroundColor: colors['secondary-5'] } });
