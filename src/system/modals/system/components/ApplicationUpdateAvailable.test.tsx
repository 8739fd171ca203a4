import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ApplicationUpdateAvailable } from './ApplicationUpdateAvailable';

it('doesn’t restart the app if the window was closed during the download', async () => {
  const install = jest.fn();
  let finishDownload = () => {};
  const download = () =>
    new Promise<{ install: () => Promise<void> }>((resolve) => {
      finishDownload = () => resolve({ install });
    });
  const update = { description: 'Faster tables', packageSize: 2_000, download };
  renderWithProviders(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ApplicationUpdateAvailable id="updateAvailableModal" settings={{ update }} />
    </Provider>,
  );

  fireEvent.press(await screen.findByText('Update'));
  screen.unmount();
  await act(async () => finishDownload());
  expect(install).not.toHaveBeenCalled();
});
