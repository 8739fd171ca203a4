import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ENavigationSpec } from '@/core/init-data/enums';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import type { NavigationItem } from '@/core/system-layout/records';
import { getTabbarConfigsSelector, getTabbarUrlsSelector } from '@/core/system-layout/selectors';
import { useRouteInputs } from '@/shell/routes/hooks';
import { matchRoute } from '@/shell/routes/matchRoute';
import { type ColorToken, useTheme } from '@/ui/theme';
import { checkActiveHref, checkActiveSubmenuHref, findIcon, findMenuPosition } from './menu';
import { useSpecs } from './specs';
import type { SubmenuEntry, TabBarEntry } from './types';

/** Returns the tab bar items for the current path. */
export function useTabBarConfig(): { config: TabBarEntry[] } {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const urls = useSelector(getTabbarUrlsSelector);
  const path = getLocationWithoutLang(pathname, true);
  const items = useSelector(getTabbarConfigsSelector(findMenuPosition(path, urls))) ?? [];
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const specs = useSpecs();

  const { inputs } = useRouteInputs();
  const homeSection = path === '/' ? matchRoute(path, inputs).section?.url : undefined;

  const readColor = (color?: string) => {
    const token = color?.match(/^var\(--token-brand-(.+)\)$/)?.[1];
    return token && token in colors ? (token as ColorToken) : undefined;
  };

  const readCommon = ({ title, icon, iconId, href, spec }: NavigationItem, isCurrent: typeof checkActiveHref) => ({
    title: title ? t(title) : '',
    ...(icon && { icon: findIcon(icon, spec) ?? icon }),
    ...(iconId && { iconSvg: { name: iconId, url: mediaUrl } }),
    ...(href && { href, isActive: isCurrent(path, href) }),
  });

  /** The home page shows a section, whose item is active too. */
  const checkActiveItem = (place: string, href: string) => checkActiveHref(place, href) || href === homeSection;

  const readEntry = (item: NavigationItem): SubmenuEntry => ({
    ...readCommon(item, checkActiveSubmenuHref),
    bgColor: readColor(item.bgColor),
    ...(item.badge && { badge: item.badge }),
    ...(item.content && { content: item.content.map(readEntry) }),
    ...(item.spec && specs[item.spec]),
  });

  /** With an icon or title there is no space for the search box. */
  const readSpec = ({ spec, title, icon, iconId }: NavigationItem) => {
    const props = spec && specs[spec];
    return spec === ENavigationSpec.SEARCH && (title || icon || iconId) ? { onClick: props?.onClick } : props;
  };

  return {
    config: items.map((item) => ({
      activeColor: readColor(item.color) ?? 'secondary-9',
      type: item.type,
      ...readCommon(item, checkActiveItem),
      ...readSpec(item),
      ...(item.content && { content: item.content.map(readEntry) }),
    })),
  };
}
