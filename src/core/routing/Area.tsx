import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { matchPath } from './matchPath';
import { RouteParamsProvider, useRouteParams } from './params';
import { Redirect } from './Redirect';

export type AreaPage = {
  /**
   * Path relative to the area: "/" is the area itself, "/hunts/:id" matches exactly, and "/hunts/*" also matches deeper
   * paths, for pages that are areas themselves. A row without a path matches everything.
   */
  path?: string;
  /** The service that has to be enabled for this row. */
  gate?: EInitDataServices;
} & ({ page: ComponentType } | { redirect: string });

interface AreaProps {
  /** The first matching row is rendered. */
  pages: AreaPage[];
}

/** Renders the sub-pages of a page, such as the account. They may be areas as well. */
export function Area({ pages }: AreaProps) {
  const { '*': rest = '', ...params } = useRouteParams();
  const services = useSelector(getInitDataServicesSelector) ?? {};

  for (const row of pages) {
    const own = (!row.gate || services[row.gate]) && matchPath(row.path ?? '/*', `/${rest}`);
    if (!own) continue;
    if ('redirect' in row) return <Redirect to={row.redirect} />;
    return (
      <RouteParamsProvider params={{ ...params, ...own }}>
        <row.page />
      </RouteParamsProvider>
    );
  }
  return null;
}
