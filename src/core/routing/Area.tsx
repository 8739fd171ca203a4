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
   * paths, for pages that are areas themselves. By default every path matches.
   */
  path?: string;
  /** The service that has to be enabled for this page. */
  gate?: EInitDataServices;
} & ({ page: ComponentType } | { redirect: string });

interface AreaProps {
  /** The first matching page is rendered. */
  pages: AreaPage[];
}

/** Renders the current sub-page of a page such as the account. The sub-page may be an area as well. */
export function Area({ pages }: AreaProps) {
  const { '*': rest = '', ...params } = useRouteParams();
  const services = useSelector(getInitDataServicesSelector) ?? {};

  for (const route of pages) {
    const isEnabled = !route.gate || services[route.gate];
    const ownParams = isEnabled && matchPath(route.path ?? '/*', `/${rest}`);
    if (!ownParams) continue;
    if ('redirect' in route) return <Redirect to={route.redirect} />;
    return (
      <RouteParamsProvider params={{ ...params, ...ownParams }}>
        <route.page />
      </RouteParamsProvider>
    );
  }
  return null;
}
