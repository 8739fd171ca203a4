import { createContext, type ReactNode, useContext } from 'react';

export type RouteParams = Readonly<Record<string, string | undefined>>;

const RouteParamsContext = createContext<RouteParams>({});

/** Hands the parameters of the matched route to its screen. */
export function RouteParamsProvider({ params, children }: { params: RouteParams; children: ReactNode }) {
  return <RouteParamsContext value={params}>{children}</RouteParamsContext>;
}

/** The parameters of the route that is shown, such as the slug in "/contests/:slug". */
export function useRouteParams<Params extends RouteParams = RouteParams>() {
  return useContext(RouteParamsContext) as Params;
}
