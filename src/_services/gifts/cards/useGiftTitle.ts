import { useTranslation } from '@/core/i18n/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { Gift } from '../types';

/** HTML. Only a text with variables is one of those that are translated. */
export function useGiftTitle({ short_description }: Gift) {
  const { t } = useTranslation();
  const { value, template_variables } = short_description.title;
  return unescapeHtml(template_variables ? t(value, template_variables) : value);
}

/** Says which gift a button of its tile belongs to, for who can't see it. */
export function useNameWithGift(gift: Gift) {
  const title = useGiftTitle(gift).replace(/<[^>]*>/g, '');
  return (name: string) => (title ? `${name}: ${title}` : name);
}
