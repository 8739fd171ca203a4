import { useRef } from 'react';
import { useEffectOn } from '@/core/useEffectOn';

/** Calls back when a value changes to another. Its first value doesn't count, nor do empty ones, as while it loads. */
export function useOnChange(value: unknown, callback: () => unknown) {
  const last = useRef<unknown>(undefined);
  const checkValue = () => {
    if (!value) return;
    if (last.current && value !== last.current) callback();
    last.current = value;
  };
  useEffectOn(checkValue, value);
}
