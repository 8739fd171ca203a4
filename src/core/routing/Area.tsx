import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { matchPath } from './matchPath';
import { RouteParamsProvider, useRouteParams } from './params';
import { Redirect } from './Redirect';

export type AreaPage = {
  /** Path relative to the area, such as "/hunts/:id", or "/hunts/*" for a page that is an area itself. */
  path?: string;
  gate?: EInitDataServices;
} & ({ page: ComponentType } | { redirect: string });

interface AreaProps {
  /** The first matching page is rendered. */
  pages: AreaPage[];
}

/** Renders the current sub-page of a page such as the account. */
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
