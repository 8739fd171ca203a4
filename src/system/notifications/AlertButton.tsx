import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';

interface AlertButtonProps {
  text: string;
  /** Called before the player is taken to `to`. */
  onPress?: () => void;
  /** An in-app path without its language. */
  to?: string;
}

/** What a toast offers to do. */
export function AlertButton({ text, onPress, to }: AlertButtonProps) {
  const press = () => {
    onPress?.();
    if (to) go(to);
  };
  return <Button kind="secondary2" size="s" text={text} onPress={press} />;
}
