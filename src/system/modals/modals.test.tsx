import 'react-native-gesture-handler/jestSetup';
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { useContext, useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { setUserLogout } from '@/_services/user/actions';
import { FrontWindowContext } from '@/ui/modal/FrontWindowContext';
import { hideModal, removeAllModal, showModal } from './actions';
import { ModalList } from './ModalList';
import { systemModalReducers } from './reducer';
import { RegisterModal } from './registry';
import { modalSaga } from './sagas';
import type { ModalProps } from './types';

let mounts = 0;

/** Tells which mount it is, so that a modal that started over shows. */
function TestModal({ id, settings }: ModalProps<{ text: string }>) {
  const [mount] = useState(() => ++mounts);
  const isFront = useContext(FrontWindowContext);
  return <Text>{`${id} ${settings?.text ?? '-'} #${mount}${isFront ? ' front' : ''}`}</Text>;
}

async function start() {
  mounts = 0;
  await RegisterModal({ a: TestModal, b: TestModal });
  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: { systemModal: systemModalReducers },
    middleware: () => new Tuple(workflows),
  });
  workflows.run(modalSaga);
  render(
    <Provider store={store}>
      <ModalList />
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

test('modals wait behind the first one, and a listed id is not listed again', async () => {
  const { dispatch, visible, mounted } = await start();
  dispatch(showModal({ id: 'a', settings: { text: 'first' } }), showModal({ id: 'b' }));
  dispatch(showModal({ id: 'a', settings: { text: 'second' } }));
  expect(visible()).toEqual(['a first #1 front']);
  expect(mounted()).toHaveLength(2);

  dispatch(hideModal('a'));
  expect(visible()).toEqual(['b - #2 front']);
});

test('a child comes in front; the modal behind it goes on as it was', async () => {
  const { dispatch, visible, mounted } = await start();
  dispatch(showModal({ id: 'a' }), showModal({ id: 'b' }, true));
  expect(visible()).toEqual(['b - #2 front']);
  expect(mounted()).toContain('a - #1');

  dispatch(hideModal('b'));
  expect(visible()).toEqual(['a - #1 front']);

  // A child of the same id leaves the first one's state alone, and one hide closes both.
  dispatch(showModal({ id: 'a' }, true));
  expect(mounted()).toEqual(['a - #3 front', 'a - #1']);
  dispatch(hideModal('a'));
  expect(mounted()).toEqual([]);
});

test.each([removeAllModal(), setUserLogout()])('$type closes all', async (action) => {
  const { dispatch, mounted } = await start();
  dispatch(showModal({ id: 'a' }), showModal({ id: 'b' }));
  dispatch(action);
  expect(mounted()).toEqual([]);
});
