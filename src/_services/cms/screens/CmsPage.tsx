import { ScreenPlaceholder } from '@/ui/placeholder';

export function CmsPage() {
  return <ScreenPlaceholder title="Information" />;
}
