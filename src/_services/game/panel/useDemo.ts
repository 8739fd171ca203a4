import { useUserIsLogged } from '@/_services/user/hooks';
import { useQuery } from '@/core/routing/hooks';

/** Whether the games on screen are played without money; visitors have no other way. */
export function useDemo() {
  const isLogged = useUserIsLogged();
  return useQuery().get('demo') === '1' || !isLogged;
}
