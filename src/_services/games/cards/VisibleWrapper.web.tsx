import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VisibleWrapperProps } from './VisibleWrapper';

export function VisibleWrapper({ onVisible, style, children }: VisibleWrapperProps) {
  const box = useRef<View>(null);

  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => entries.some((entry) => entry.isIntersecting) && onVisible(),
    );
    observer.observe(box.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [onVisible]);

  return (
    <View ref={box} style={style}>
      {children}
    </View>
  );
}
