/*
 * Shows a button for each sample modal and opens the one that was pressed. The samples are
 * functions that take a `close` callback, so they hold no state, and the page alone decides what
 * is open. A press stores the sample's title, the title selects the function, and its result is
 * rendered in a `Layer`.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { Button } from '@/ui/button';
import { Layer } from '@/ui/layers';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';

/**
 * `long` ends with a space because it is repeated 16 times to make a text that needs scrolling.
 * The space separates the copies.
 */
const texts = {
  question: 'Cancel the bonus?',
  terms: 'Welcome bonus terms and all of their many conditions',
  short: 'You will lose the progress of your current bonus.',
  long: 'The offer is open to players aged 18 or over who make their first deposit. It is governed by the terms and conditions. ',
};

/** Functions that render a modal, by the title of the button that opens it. */
const samples: Record<string, (close: () => void) => ReactElement> = {
  'A question': (close) => (
    <Modal onClose={close}>
      <ModalHeader onClose={close}>{texts.question}</ModalHeader>
      <ModalContent>
        <Typography align="center">{texts.short}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="secondary1" text="Keep it" onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button kind="primary1" text="Cancel it" onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  ),
  'A long text': (close) => (
    <Modal size="m" onClose={close}>
      <ModalHeader onClose={close}>{texts.terms}</ModalHeader>
      <ModalContent>
        <Typography>{texts.long.repeat(16)}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="primary1" text="Accept" onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  ),
  'Only its button closes it': (close) => (
    <Modal>
      <ModalContent withHeader={false}>
        <Typography align="center">{texts.short}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text="Understood" onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  ),
  'Full width': (close) => (
    <Modal size="full" onClose={close}>
      <ModalHeader onClose={close} />
      <ModalContent fullWidth>
        <View style={stylesBase.picture} />
      </ModalContent>
    </Modal>
  ),
};

export function ModalsPage() {
  // The title of the open sample, or an empty string when none is open. As it is a single value,
  // two modals can't be open at once.
  const [openTitle, setOpenTitle] = useState('');
  // Passed to the sample for its buttons and, where it has them, its `Modal` and header. The
  // sample that only its button closes has no header and gives `Modal` no `onClose`.
  const close = () => setOpenTitle('');
  // `close` also serves as `onRenderError`, so that a sample that fails to render doesn't stay
  // selected. The titles come from the keys of `samples`, so the lookup finds a function for any
  // button.
  return (
    <Section title="Modals">
      {Object.keys(samples).map((title) => (
        <Button key={title} kind="secondary1" text={title} onPress={() => setOpenTitle(title)} />
      ))}
      {openTitle && <Layer onRenderError={close}>{samples[openTitle]?.(close)}</Layer>}
    </Section>
  );
}

/**
 * Stands in for a picture, with a height of its own because the view is empty.
 */
const stylesBase = StyleSheet.create({ picture: { height: 260, backgroundColor: '#000' } });
