import { ScreenPlaceholder } from '@/ui/placeholder';

export function EmailConfirmationPage() {
  return <ScreenPlaceholder title="E-mail confirmation" />;
}
