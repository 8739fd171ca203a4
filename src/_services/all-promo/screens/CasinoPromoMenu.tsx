import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import { Button, ButtonIcon, ButtonText } from '@/ui/button';
import { Strip } from '@/ui/scroll/Strip';
import type { PromoSection } from './usePromoSections';

interface CasinoPromoMenuProps {
  /** The one that is open. */
  section: string;
  sections: PromoSection[];
}

/** Leads to every kind of promotion that there is. */
export function CasinoPromoMenu({ section, sections }: CasinoPromoMenuProps) {
  return (
    <Strip selected={section} style={stylesBase.menu} contentContainerStyle={stylesBase.items}>
      {(follow) =>
        sections
          .filter(({ isOn, size }) => isOn && size > 0)
          .map(({ name, icon, title }, place) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: a browser tells of the place of new buttons, not of moved ones
              key={`${place} ${name}`}
              kind="action"
              active={name === section}
              onLayout={follow(name)}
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

const GAP = 8;

const stylesBase = StyleSheet.create({
  menu: { flexGrow: 0, minHeight: 56 },
  items: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingVertical: 8 },
});
