import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { addBackHandler, pressBack } from '@/platform/backHandlers';
import { draw } from '@/testing/draw';
import { Modal } from '@/ui/modal';
import { Overlay } from '@/ui/overlay';
import { Layer } from '.';

/** A page with a list that drops down, and a window that comes by itself and has a list of its own. */
function Page({ hasWindow, isWindowShown = true }: { hasWindow: boolean; isWindowShown?: boolean }) {
  return (
    <>
      <List name="currencies" />
      {hasWindow && (
        <Layer isShown={isWindowShown} onFailure={() => {}}>
          <Modal>
            <List name="countries" />
          </Modal>
        </Layer>
      )}
    </>
  );
}

function List({ name }: { name: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>{`Choose ${name}`}</Text>
      <Overlay visible={isOpen} onClose={() => setOpen(false)}>
        <Text>{`All ${name}`}</Text>
      </Overlay>
    </>
  );
}

const isInReach = (name: string) => Boolean(screen.queryByText(`All ${name}`));
const isOpen = (name: string) => Boolean(screen.queryByText(`All ${name}`, { includeHiddenElements: true }));
const press = () => act(() => void pressBack());

test('the back button closes one thing, the topmost, and nothing below a window that may not be closed', () => {
  const onPage = jest.fn(() => true);
  draw(<Page hasWindow={false} />);
  fireEvent.press(screen.getByText('Choose currencies'));
  screen.rerender(<Page hasWindow />);
  fireEvent.press(screen.getByText('Choose countries'));
  // A page that loads late comes after all that floats, and below it.
  const leave = addBackHandler(onPage);

  press();
  expect([isOpen('countries'), isOpen('currencies'), isInReach('currencies')]).toEqual([false, true, false]);
  press();
  expect(isOpen('currencies')).toBe(true);

  screen.rerender(<Page hasWindow={false} />);
  press();
  expect(isOpen('currencies')).toBe(false);
  expect(onPage).not.toHaveBeenCalled();
  press();
  expect(onPage).toHaveBeenCalledTimes(1);
  leave();
});

test('what a window has opened goes out of sight with it, and comes back', () => {
  draw(<Page hasWindow />);
  fireEvent.press(screen.getByText('Choose countries'));
  screen.rerender(<Page hasWindow isWindowShown={false} />);
  expect(isInReach('countries')).toBe(false);
  screen.rerender(<Page hasWindow />);
  expect(isInReach('countries')).toBe(true);
});
