import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { Gift } from '../types';

/** Returns the title as HTML. Only titles with variables are translation keys. */
export function useGiftTitle({ short_description }: Gift) {
  const { t } = useTranslation();
  const { value, template_variables } = short_description.title;
  return unescapeHtml(template_variables ? t(value, template_variables) : value);
}

/** Returns a function that adds the gift's title to an accessibility label. */
export function useGiftLabel(gift: Gift) {
  const title = useGiftTitle(gift).replace(/<[^>]*>/g, '');
  return (name: string) => (title ? `${name}: ${title}` : name);
}
