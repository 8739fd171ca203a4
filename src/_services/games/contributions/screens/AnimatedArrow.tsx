import { Icon } from '@/ui/icon';
import { Motion } from '@/ui/motion';

/** Points up while the section is open, and down while it is closed. */
export function AnimatedArrow({ isOpen }: { isOpen: boolean }) {
  return (
    <Motion from={{ rotate: 90 }} to={{ rotate: -90 }} duration={150} forward={isOpen}>
      <Icon name="arrow-round" size={12} />
    </Motion>
  );
}
