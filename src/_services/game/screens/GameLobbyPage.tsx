import { useSelector } from 'react-redux';
import {
  getInitDataCasinoGameCategoriesSelector,
  getInitDataLiveDealersGameCategoriesSelector,
  getInitDataSectionDefaultSelector,
} from '@/core/init-data/selectors';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';

/** Redirects "/games/:category" to the category's page in the casino or live-dealer lobby. */
export function GameLobbyPage() {
  const { category } = useRouteParams();
  const casino = useSelector(getInitDataCasinoGameCategoriesSelector) ?? [];
  const liveDealers = useSelector(getInitDataLiveDealersGameCategoriesSelector) ?? [];
  const lobby = useSelector(getInitDataSectionDefaultSelector);
  return <Redirect to={[...casino, ...liveDealers].find(({ slug }) => slug === category)?.url ?? lobby} />;
}
