import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';

/** Makes a selector; a screen makes its own once for its language. Competitions are there in every language. */
export const getFreeMoneyWidgetsSelector = (lang: string) =>
  createSelector(
    [
      (state: RootState) => state.freeMoney.freeMoneySlugs.items,
      (state: RootState) => state.freeMoney.freeMoneyWidgets,
    ],
    (keys, widgets) =>
      keys.flatMap((key) => {
        const widget = widgets[key];
        return widget && !('enabled' in widget && widget.enabled && !widget.enabled[lang]) ? widget : [];
      }),
  );

export const getFreeMoneyRequestStatusSelector = (state: RootState) => state.freeMoney.freeMoneySlugs.requestStatus;
