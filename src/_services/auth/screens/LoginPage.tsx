import { ScreenPlaceholder } from '@/ui/placeholder';

export function LoginPage() {
  return <ScreenPlaceholder title="Sign in" />;
}
