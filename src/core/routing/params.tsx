import { createContext, type ReactNode, useContext } from 'react';

export type RouteParams = Readonly<Record<string, string | undefined>>;

const RouteParamsContext = createContext<RouteParams>({});

/** Provides the parameters of the matched route. */
export function RouteParamsProvider({ params, children }: { params: RouteParams; children: ReactNode }) {
  return <RouteParamsContext value={params}>{children}</RouteParamsContext>;
}

/** Returns the parameters of the current route, such as the slug in "/contests/:slug". */
export function useRouteParams<Params extends RouteParams = RouteParams>() {
  return useContext(RouteParamsContext) as Params;
}
