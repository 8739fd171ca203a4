import type { ComponentProps, ComponentType } from 'react';
import { lazyPart } from '@/core/lazyPart';

type AfterStart = typeof import('./afterStart');

export const loadAfterStart = () => import('./afterStart');

/** One of the pages, windows and alerts that load after the first page: `later('LoginPage')`. */
export const later = <Name extends keyof AfterStart>(name: Name) =>
  lazyPart(async () => (await loadAfterStart())[name] as ComponentType<ComponentProps<AfterStart[Name]>>);
