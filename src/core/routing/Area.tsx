import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { matchPath } from './matchPath';
import { RouteParamsProvider, useRouteParams } from './params';
import { Redirect } from './Redirect';

export type AreaPage = {
  /**
   * Below the area: "/" is the area's own path, and "/hunts/:id" exactly that; "/hunts/*" takes deeper paths, too, and a
   * page that is an area needs them. A row without a path takes all that the rows above it leave.
   */
  path?: string;
  /** The row is there while this service is on. */
  gate?: EInitDataServices;
} & ({ page: ComponentType } | { redirect: string });

interface AreaProps {
  /** The first row that fits is shown; without one the area stays empty. */
  pages: AreaPage[];
}

/** A part of the app with pages of its own, such as the account. A page may be an area again. */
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
