import { Icon } from '@/ui/icon';
import { Motion } from '@/ui/motion';

/** Points down while its section is folded, and up while it is open. */
export function AnimatedArrow({ isOpen }: { isOpen: boolean }) {
  return (
    <Motion from={{ rotate: 90 }} to={{ rotate: -90 }} duration={150} forward={isOpen}>
      <Icon name="arrow-round" size={12} />
    </Motion>
  );
}
