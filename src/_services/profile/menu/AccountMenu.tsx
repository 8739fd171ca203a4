import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { go } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { usePageTitle } from '@/platform/pageTitle';
import { Badge } from '@/ui/badge';
import { Button, ButtonIcon, ButtonText } from '@/ui/button';
import { AccountMenuSub } from './AccountMenuSub';
import { findActiveItem } from './menu';
import type { ProfileMenuItem } from './types';

interface AccountMenuProps {
  menuItems: ProfileMenuItem[];
  /** The pages below the present one. */
  mobileSubMenu?: ProfileMenuItem[];
  isHideMenu?: boolean;
}

/** Leads from page to page of the account; the button of the page that is open comes to the strip's left edge. */
export function AccountMenu({ menuItems, mobileSubMenu, isHideMenu = false }: AccountMenuProps) {
  const { getLocationWithoutLang } = useGetLocation();
  const path = getLocationWithoutLang(useLocation().pathname, true);
  usePageTitle(findActiveItem(menuItems, path)?.title());
  return (
    <>
      {!isHideMenu && <Strip items={menuItems} path={path} />}
      {mobileSubMenu?.length ? <AccountMenuSub subMenu={mobileSubMenu} /> : null}
    </>
  );
}

function Strip({ items, path }: { items: ProfileMenuItem[]; path: string }) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const active = items.findLast(({ to }) => path.includes(to))?.to ?? '';
  useEffect(() => {
    strip.current?.scrollTo({ x: places.current[active] ?? 0 });
  }, [active]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {items.map((item) => (
        <AccountMenuItem
          key={item.to}
          {...item}
          isActive={path.includes(item.to)}
          onLayout={(x) => {
            places.current[item.to] = x;
            if (item.to === active) strip.current?.scrollTo({ x });
          }}
        />
      ))}
    </ScrollView>
  );
}

interface AccountMenuItemProps extends ProfileMenuItem {
  isActive: boolean;
  /** Gets the distance from the strip's beginning. */
  onLayout: (x: number) => void;
}

function AccountMenuItem({ name, title, to, badge, isActive, onLayout }: AccountMenuItemProps) {
  return (
    <View style={stylesBase.item} onLayout={({ nativeEvent }: LayoutChangeEvent) => onLayout(nativeEvent.layout.x)}>
      <Badge count={badge} small>
        <Button kind="action" active={isActive} onPress={() => go(to)}>
          {name && <ButtonIcon name={name} />}
          <ButtonText>{title()}</ButtonText>
        </Button>
      </Badge>
    </View>
  );
}

const stylesBase = StyleSheet.create({ item: { marginRight: 8, paddingVertical: 8 } });
