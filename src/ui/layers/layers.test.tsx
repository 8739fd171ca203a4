import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Text, type View } from 'react-native';
import { addBackHandler, pressBack } from '@/platform/backHandlers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Modal } from '@/ui/modal';
import { Overlay } from '@/ui/overlay';
import { Layer } from '.';
import { labelLayer } from './focus';

/** A page with a dropdown, and a modal that opens by itself and has a dropdown, too. */
function Page({ hasWindow, isWindowShown = true }: { hasWindow: boolean; isWindowShown?: boolean }) {
  return (
    <>
      <List name="currencies" />
      {hasWindow && (
        <Layer isShown={isWindowShown} onRenderError={() => {}}>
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

test('the back button closes only the topmost layer, and nothing below a modal that can’t be closed', () => {
  const onPage = jest.fn(() => true);
  renderWithProviders(<Page hasWindow={false} />);
  fireEvent.press(screen.getByText('Choose currencies'));
  screen.rerender(<Page hasWindow />);
  fireEvent.press(screen.getByText('Choose countries'));
  // A page that loads late is mounted after the layers, but stays below them.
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

test('layers opened from a modal are hidden and shown together with it', () => {
  renderWithProviders(<Page hasWindow />);
  fireEvent.press(screen.getByText('Choose countries'));
  screen.rerender(<Page hasWindow isWindowShown={false} />);
  expect(isInReach('countries')).toBe(false);
  screen.rerender(<Page hasWindow />);
  expect(isInReach('countries')).toBe(true);
});

it('announces a modal by its first text, with all parts of that text', () => {
  const text = (textContent: string) => ({ nodeType: 3, textContent, childNodes: [] });
  const element = (...childNodes: { textContent: string }[]) => ({
    nodeType: 1,
    textContent: childNodes.map((child) => child.textContent).join(''),
    childNodes,
  });
  const modal = element(element(), element(element(text('A '), element(text('break')))), element(text('Close')));
  labelLayer(modal as unknown as View);
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('A break');
});

it('announces a waiting modal only when it shows', () => {
  const renderModal = (isShown: boolean) => (
    <Layer isShown={isShown} onRenderError={() => {}}>
      <Overlay visible label="Your currency" onClose={() => {}} />
    </Layer>
  );
  renderWithProviders(renderModal(false));
  expect(AccessibilityInfo.announceForAccessibility).not.toHaveBeenCalledWith('Your currency');
  screen.rerender(renderModal(true));
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Your currency');
});
