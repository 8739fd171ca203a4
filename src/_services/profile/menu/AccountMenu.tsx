import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslated } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { usePageTitle } from '@/platform/pageTitle';
import { Badge } from '@/ui/badge';
import { Button, ButtonIcon, ButtonText } from '@/ui/button';
import { Strip } from '@/ui/scroll/Strip';
import { AccountMenuSub } from './AccountMenuSub';
import { findActiveItem } from './menu';
import type { ProfileMenuItem } from './types';

interface AccountMenuProps {
  menuItems: ProfileMenuItem[];
  mobileSubMenu?: ProfileMenuItem[];
  isHideMenu?: boolean;
}

export function AccountMenu({ menuItems, mobileSubMenu, isHideMenu = false }: AccountMenuProps) {
  const { getLocationWithoutLang } = useGetLocation();
  const path = getLocationWithoutLang(useLocation().pathname);
  usePageTitle(useTranslated(() => findActiveItem(menuItems, path)?.title()));
  return (
    <>
      {!isHideMenu && <PagesStrip items={menuItems} path={path} />}
      {mobileSubMenu?.length ? <AccountMenuSub subMenu={mobileSubMenu} /> : null}
    </>
  );
}

function PagesStrip({ items, path }: { items: ProfileMenuItem[]; path: string }) {
  const activePath = items.find(({ to }) => path.includes(to))?.to;
  return (
    <Strip selected={activePath ?? ''}>
      {(trackPosition) =>
        items.map((item) => (
          <AccountMenuItem
            key={item.to}
            {...item}
            isActive={item.to === activePath}
            onLayout={trackPosition(item.to)}
          />
        ))
      }
    </Strip>
  );
}

interface AccountMenuItemProps extends ProfileMenuItem, Pick<ViewProps, 'onLayout'> {
  isActive: boolean;
}

function AccountMenuItem({ name, title, to, badge, isActive, onLayout }: AccountMenuItemProps) {
  const text = useTranslated(title);
  return (
    <View style={stylesBase.item} onLayout={onLayout}>
      <Badge count={badge} small>
        <Button kind="action" active={isActive} onPress={() => go(to)}>
          {name && <ButtonIcon name={name} />}
          <ButtonText>{text}</ButtonText>
        </Button>
      </Badge>
    </View>
  );
}

const stylesBase = StyleSheet.create({ item: { marginRight: 8, paddingVertical: 8 } });
