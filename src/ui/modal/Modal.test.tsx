import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { draw } from '@/testing/draw';
import { Modal } from '.';
import { FrontWindowContext } from './FrontWindowContext';

jest.mock('@/platform/backButton', () => ({ onBackPress: jest.fn(() => () => {}) }));

it('takes the back button only in front, and uses the press up even if it may not be closed', () => {
  const onClose = jest.fn();
  const screenOf = (isFront: boolean, close?: () => void) => (
    <FrontWindowContext value={isFront}>
      <Modal onClose={close}>
        <Text>Window</Text>
      </Modal>
    </FrontWindowContext>
  );
  draw(screenOf(false, onClose));
  expect(onBackPress).not.toHaveBeenCalled();

  screen.rerender(screenOf(true, onClose));
  const press = jest.mocked(onBackPress).mock.lastCall?.[0];
  expect(press?.()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);

  screen.rerender(screenOf(true));
  expect(press?.()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});
