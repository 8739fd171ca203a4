import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import { Button, ButtonIcon, ButtonText } from '@/ui/button';
import { Strip } from '@/ui/scroll/Strip';
import type { PromoSection } from './usePromoSections';

interface CasinoPromoMenuProps {
  /** Name of the open section. */
  section: string;
  sections: PromoSection[];
}

/** Navigation between the sections that have promotions. */
export function CasinoPromoMenu({ section, sections }: CasinoPromoMenuProps) {
  const shown = sections.filter(({ isEnabled, size }) => isEnabled && size > 0);
  return (
    <Strip selected={section} style={stylesBase.menu} contentContainerStyle={stylesBase.items}>
      {(trackPosition) =>
        shown.map(({ name, icon, title }) => (
          <Button
            // Each new section moves the others, and browsers call `onLayout` of a moved button only if it is a new element.
            key={`${shown.length} ${name}`}
            kind="action"
            active={name === section}
            onLayout={trackPosition(name)}
            onPress={() => go(`/casino-promo/${name}`)}
          >
            <ButtonIcon name={icon} />
            <ButtonText>{title}</ButtonText>
          </Button>
        ))
      }
    </Strip>
  );
}

const stylesBase = StyleSheet.create({
  menu: { flexGrow: 0, minHeight: 56 },
  items: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 8 },
});
