import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { useLeaveModal } from './useLeaveModal';

interface AlertButtonProps {
  text: string;
  /** Called before navigating to `to`. */
  onPress?: () => void;
  /** A path in the app, without the language. */
  to?: string;
}

/** The button of a notification. */
export function AlertButton({ text, onPress, to }: AlertButtonProps) {
  const leaveModal = useLeaveModal();
  const handlePress = () => {
    onPress?.();
    if (!to) return;
    leaveModal();
    go(to);
  };
  return <Button kind="secondary2" size="s" text={text} onPress={handlePress} />;
}
