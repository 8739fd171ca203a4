import { ScreenPlaceholder } from '@/ui/placeholder';

export function ProfilePage() {
  return <ScreenPlaceholder title="Profile" />;
}
