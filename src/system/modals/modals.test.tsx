import { setUserLogout } from '@/core/session/actions';
import 'react-native-gesture-handler/jestSetup';
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, useContext, useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { reportFailure } from '@/platform/crashReports';
import { Layers } from '@/ui/layers';
import { LayerContext } from '@/ui/layers/LayerContext';
import { hideModal, removeAllModal, showModal } from './actions';
import { creatorSagaModal, modalName } from './creators';
import { ModalList } from './ModalList';
import { modalForRecord } from './modalForRecord';
import { systemModalReducers } from './reducer';
import { RegisterModal } from './registry';
import { modalSaga } from './sagas';
import type { ModalProps } from './types';

jest.mock('@/platform/crashReports', () => ({ reportFailure: jest.fn() }));

const names = { a: modalName<{ text: string }>('a'), b: modalName<{ text: string }>('b'), broken: modalName('broken') };

let mounts = 0;

/** Shows the number of its mount, to detect a modal that lost its state. */
function TestModal({ id, settings }: ModalProps<{ text: string }>) {
  const [mount] = useState(() => ++mounts);
  const { isTop } = useContext(LayerContext);
  return <Text>{`${id} ${settings.text ?? '-'} #${mount}${isTop ? ' front' : ''}`}</Text>;
}

const OtherModal = ({ settings }: ModalProps<{ amount: number }>) => settings.amount;

function BrokenModal(): ReactNode {
  throw new Error('This window fails to draw');
}

function start() {
  mounts = 0;
  RegisterModal(names, { a: TestModal, b: TestModal, broken: BrokenModal });
  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({
    reducer: { systemModal: systemModalReducers },
    middleware: () => new Tuple(sagaMiddleware),
  });
  sagaMiddleware.run(modalSaga);
  render(
    <Provider store={store}>
      <ModalList />
      <Layers />
    </Provider>,
  );
  const texts = (options?: object) => screen.queryAllByText(/./, options).map(({ props }) => props.children);
  return {
    dispatch: (...actions: Action[]) => {
      for (const action of actions) act(() => void store.dispatch(action));
    },
    visible: () => texts(),
    mounted: () => texts({ includeHiddenElements: true }),
  };
}

test('modals wait behind the first one, and a listed id is not listed again', () => {
  const { dispatch, visible, mounted } = start();
  dispatch(showModal({ id: 'a', settings: { text: 'first' } }), showModal({ id: 'b' }));
  dispatch(showModal({ id: 'a', settings: { text: 'second' } }));
  expect(visible()).toEqual(['a first #1 front']);
  expect(mounted()).toHaveLength(2);

  dispatch(hideModal('a'));
  expect(visible()).toEqual(['b - #2 front']);
});

test('a child modal is shown in front, and the one behind it keeps its state', () => {
  const { dispatch, visible, mounted } = start();
  dispatch(showModal({ id: 'a' }), showModal({ id: 'b' }, true));
  expect(visible()).toEqual(['b - #2 front']);
  expect(mounted()).toContain('a - #1');

  dispatch(hideModal('b'));
  expect(visible()).toEqual(['a - #1 front']);

  // A child with the same id doesn't affect the state of the first, and one `hideModal` closes both.
  dispatch(showModal({ id: 'a' }, true));
  expect(mounted()).toEqual(['a - #1', 'a - #3 front']);
  dispatch(hideModal('a'));
  expect(mounted()).toEqual([]);
});

test.each([removeAllModal(), setUserLogout()])('$type closes all', (action) => {
  const { dispatch, mounted } = start();
  dispatch(showModal({ id: 'a' }), showModal({ id: 'b' }));
  dispatch(action);
  expect(mounted()).toEqual([]);
});

test('a window that fails to render is closed and reported, and the others stay', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { dispatch, visible } = start();
  dispatch(showModal({ id: 'a' }), showModal({ id: 'broken' }, true));
  expect(visible()).toEqual(['a - #1 front']);
  expect(reportFailure).toHaveBeenCalledTimes(1);
});

test('a window with a record shows its current state, and closes when it is gone', () => {
  let records: Record<string, { text: string }> = { one: { text: 'First' } };
  const AboutRecord = modalForRecord((_, { text }: { text: string }) => records[text])(({ record }) => (
    <Text>{record.text}</Text>
  ));
  const { dispatch, visible } = start();
  RegisterModal({ a: names.a }, { a: AboutRecord });
  const change = (next: typeof records) => {
    records = next;
    // Every action updates the windows.
    dispatch(showModal({ id: 'b' }), hideModal('b'));
  };
  dispatch(showModal({ id: 'a', settings: { text: 'one' } }));
  expect(visible()).toEqual(['First']);
  change({ one: { text: 'Second' } });
  expect(visible()).toEqual(['Second']);
  change({});
  expect(visible()).toEqual([]);
  change({ one: { text: 'Third' } });
  expect(visible()).toEqual([]);
});

test('an unknown name hides no other window', () => {
  const { dispatch, visible } = start();
  dispatch(showModal({ id: 'constructor' }), showModal({ id: 'b' }));
  expect(visible()).toEqual(['b - #1 front']);
});

test('settings and components are type-checked', () => {
  const show = creatorSagaModal();
  const withoutWindow = 'signMessageByCryptoWalletModal';
  show(names.a, { text: 'Hello' });
  show(names.broken);

  // @ts-expect-error
  show(names.a, { txt: 'Hello' });
  // @ts-expect-error
  show(names.a);
  // @ts-expect-error
  show(names.broken, { text: 'Hello' });
  // @ts-expect-error
  show(withoutWindow);
  // @ts-expect-error
  RegisterModal(names, { a: TestModal, broken: BrokenModal });
  // @ts-expect-error
  RegisterModal(names, { a: TestModal, b: OtherModal, broken: BrokenModal });
});
