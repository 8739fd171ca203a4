import { ScreenPlaceholder } from '@/ui/placeholder';

export function RegistrationPage() {
  return <ScreenPlaceholder title="Registration" />;
}
