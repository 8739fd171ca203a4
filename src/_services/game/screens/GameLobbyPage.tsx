import { useSelector } from 'react-redux';
import {
  getInitDataCasinoGameCategoriesSelector,
  getInitDataLiveDealersGameCategoriesSelector,
  getInitDataSectionDefaultSelector,
} from '@/core/init-data/selectors';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';

/** "/games/slots": a category by its name alone, as games know theirs. It has its page in one of the lobbies. */
export function GameLobbyPage() {
  const { category } = useRouteParams();
  const casino = useSelector(getInitDataCasinoGameCategoriesSelector) ?? [];
  const liveDealers = useSelector(getInitDataLiveDealersGameCategoriesSelector) ?? [];
  const lobby = useSelector(getInitDataSectionDefaultSelector);
  return <Redirect to={[...casino, ...liveDealers].find(({ slug }) => slug === category)?.url ?? lobby} />;
}
