import { useSelector } from 'react-redux';
import { ENavigationSpec } from '@/core/init-data/enums';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import type { NavigationItem } from '@/core/system-layout/records';
import { getTabbarConfigsSelector, getTabbarUrlsSelector } from '@/core/system-layout/selectors';
import { useRouteConditions } from '@/shell/routes/hooks';
import { matchRoute } from '@/shell/routes/matchRoute';
import { type ColorToken, useTheme } from '@/ui/theme';
import { useBehaviours } from './behaviours';
import { checkActiveHref, checkActiveSubmenuHref, findIcon, findMenuIndex } from './menu';
import type { SubmenuEntry, TabBarEntry } from './types';

export function useTabBarConfig(): { config: TabBarEntry[] } {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const urls = useSelector(getTabbarUrlsSelector);
  const path = getLocationWithoutLang(pathname);
  const items = useSelector(getTabbarConfigsSelector(findMenuIndex(path, urls))) ?? [];
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const behaviours = useBehaviours();

  // The home page shows a section, so the item of that section is active there, too.
  const { conditions } = useRouteConditions();
  const homeSectionUrl = path === '/' ? matchRoute(path, conditions).section?.url : undefined;
  const checkActiveItem = (currentPath: string, href: string) =>
    checkActiveHref(currentPath, href) || href === homeSectionUrl;

  /** Converts a CSS variable from the server, such as "var(--token-brand-secondary-9)", to a colour of the theme. */
  const parseColor = (color?: string) => {
    const token = color?.match(/^var\(--token-brand-(.+)\)$/)?.[1];
    return token && token in colors ? (token as ColorToken) : undefined;
  };

  const getCommonProps = (
    { title, icon, iconId, href, spec }: NavigationItem,
    checkActive: typeof checkActiveHref,
  ) => ({
    title: title ? t(title) : '',
    ...(icon && { icon: findIcon(icon, spec) }),
    ...(iconId && { iconSvg: { name: iconId, url: mediaUrl } }),
    ...(href && { href, isActive: checkActive(path, href) }),
  });

  const toSubmenuEntry = (item: NavigationItem): SubmenuEntry => ({
    ...getCommonProps(item, checkActiveSubmenuHref),
    bgColor: parseColor(item.bgColor),
    ...(item.badge && { badge: item.badge }),
    ...(item.content && { content: item.content.map(toSubmenuEntry) }),
    ...(item.spec && behaviours[item.spec]),
  });

  const getBehaviourProps = ({ spec, title, icon, iconId }: NavigationItem) => {
    const props = spec && behaviours[spec];
    // Unlike a submenu, the tab bar has no space for the search box beside an icon or title.
    const hasOwnContent = Boolean(title || icon || iconId);
    return spec === ENavigationSpec.SEARCH && hasOwnContent ? { onClick: props?.onClick } : props;
  };

  return {
    config: items.map((item) => ({
      activeColor: parseColor(item.color) ?? 'secondary-9',
      type: item.type,
      ...getCommonProps(item, checkActiveItem),
      ...getBehaviourProps(item),
      ...(item.content && { content: item.content.map(toSubmenuEntry) }),
    })),
  };
}
