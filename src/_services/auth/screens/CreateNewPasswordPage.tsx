import { ScreenPlaceholder } from '@/ui/placeholder';

export function CreateNewPasswordPage() {
  return <ScreenPlaceholder title="New password" />;
}
