import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import { Button, ButtonIcon, ButtonText } from '@/ui/button';
import type { PromoSection } from './usePromoSections';

interface CasinoPromoMenuProps {
  /** The one that is open. */
  section: string;
  sections: PromoSection[];
}

/** Leads to every kind of promotion that there is. */
export function CasinoPromoMenu({ section, sections }: CasinoPromoMenuProps) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  // Links within the page open another section, too.
  useEffect(() => {
    strip.current?.scrollTo({ x: (places.current[section] ?? GAP) - GAP });
  }, [section]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={stylesBase.menu}
      contentContainerStyle={stylesBase.items}
    >
      {sections
        .filter(({ isOn, size }) => isOn && size > 0)
        .map(({ name, icon, title }, place) => (
          <Button
            // biome-ignore lint/suspicious/noArrayIndexKey: a browser tells of the place of new buttons, not of moved ones
            key={`${place} ${name}`}
            kind="action"
            active={name === section}
            onLayout={({ nativeEvent }) => {
              const { x } = nativeEvent.layout;
              places.current[name] = x;
              if (name === section) strip.current?.scrollTo({ x: x - GAP, animated: false });
            }}
            onPress={() => go(`/casino-promo/${name}`)}
          >
            <ButtonIcon name={icon} />
            <ButtonText>{title}</ButtonText>
          </Button>
        ))}
    </ScrollView>
  );
}

const GAP = 8;

const stylesBase = StyleSheet.create({
  menu: { flexGrow: 0, minHeight: 56 },
  items: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingVertical: 8 },
});
