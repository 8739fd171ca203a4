import { ScreenPlaceholder } from '@/ui/placeholder';

export function RecoveryPassword() {
  return <ScreenPlaceholder title="Password recovery" />;
}
