import { ScreenPlaceholder } from '@/ui/placeholder';

export function FillRequiredFieldsPage() {
  return <ScreenPlaceholder title="Your details" />;
}
