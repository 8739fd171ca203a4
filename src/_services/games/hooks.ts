import { useSelector } from 'react-redux';
import { EWidgetsName } from '@/core/init-data/enums';
import { getWidgetListSelector } from '@/core/system-layout/selectors';
import type { EGameSections } from './types';

/** What the server's layout puts on a lobby. */
export function useGamesPage(section: EGameSections) {
  const widgetsList = useSelector(getWidgetListSelector(section));
  const isBanner = widgetsList?.find(({ name }) => name === EWidgetsName.BANNER);
  return { widgetsList, isBanner };
}
