import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { SvgUri } from '@/ui/image';

/** What the server says of a table's language. */
export function useLangSettings(lang?: string) {
  return useSelector(getInitDataLangSettingsSelector)?.find(({ slug }) => slug === lang);
}

/** A language's flag. */
export function LangPanelIcon({ icon, size = 24 }: { icon: string; size?: number }) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  return <SvgUri uri={`${mediaUrl}/svg/${icon}`} width={size} height={size} />;
}
