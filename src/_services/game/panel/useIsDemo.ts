import { useUserIsLogged } from '@/_services/user/hooks';
import { useQuery } from '@/core/routing/hooks';

/** Returns whether the current games run in demo mode. For visitors they always do. */
export function useIsDemo() {
  const isLogged = useUserIsLogged();
  return useQuery().get('demo') === '1' || !isLogged;
}
