import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { FiltersUrlManager } from '../FiltersUrlManager';
import type { useFiltersMenu } from '../hooks';
import { FilterGroup } from './FilterGroup';

type Menu = ReturnType<typeof useFiltersMenu>;

/** The lower limit after one step of the slider: its label, and both limits as they are sent, in hundredths. */
it.each([
  ['EUR', { minor_units: 2, symbol: '€' }, [10, 200], '€0.29', [29, 200]],
  ['JPY', { minor_units: 0, symbol: '¥' }, [1_650, 32_786], '¥48', [4_800, 32_786]],
  ['BTC', { minor_units: 8 }, [0.0002, 0.003], 'BTC 0.00000480', [0.00048, 0.003]],
  ['BTC', { minor_units: 5, multiplier: 1000, symbol: 'mBTC' }, [0.0002, 0.003], 'mBTC 0.00480', [0.00048, 0.003]],
])('a range of bets in %s with %j sends the amounts that it shows', (CURRENCY, settings, limits, label, sent) => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  store.dispatch(setInitDataAction({ LANG: 'en', CURRENCY, currency_settings: { [CURRENCY]: settings } }, true));
  const slidersChangeHandler = jest.fn();
  const menu = { localUrlManager: new FiltersUrlManager(), slidersChangeHandler };
  const values = limits.map((id) => ({ id: String(id), label: '', disabled: false }));
  renderWithProviders(
    <Provider store={store}>
      <FilterGroup
        group={{ slug: 'minimal_bet', filter_type: 'minmax', name: {}, description: {}, values }}
        menu={menu as Partial<Menu> as Menu}
      />
    </Provider>,
  );
  const [lower] = screen.getAllByRole('slider');
  if (lower) fireEvent(lower, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(screen.getAllByRole('slider')[0]?.props['aria-valuetext'].replace(/\s/g, ' ')).toBe(label);
  expect(slidersChangeHandler).toHaveBeenCalledWith(sent, 'minimal_bet');
});
