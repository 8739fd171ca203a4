import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { SvgUri } from '@/ui/image';

/** Returns the settings of a language from the init data. */
export function useLangSettings(lang?: string) {
  return useSelector(getInitDataLangSettingsSelector)?.find(({ slug }) => slug === lang);
}

/** Flag of a language. */
export function LangPanelIcon({ icon, size = 24 }: { icon: string; size?: number }) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  return <SvgUri uri={`${mediaUrl}/svg/${icon}`} width={size} height={size} />;
}
