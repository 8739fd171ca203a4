import { ScreenPlaceholder } from '@/ui/placeholder';

export function TournamentPage() {
  return <ScreenPlaceholder title="Tournament" />;
}
