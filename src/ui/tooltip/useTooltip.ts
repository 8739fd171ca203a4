/*
 * Holds whether a tooltip is shown and on which side of its anchor, which it measures at each
 * showing.
 */
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import type { TooltipPlacement } from './placeTip';

/** Space that a bubble needs above its anchor. With less, it opens below. */
const MIN_SPACE_ABOVE = 90;

export function useTooltip(placement: TooltipPlacement, anchor: RefObject<View | null>) {
  const [showTip, setShowTip] = useState(false);
  const [position, setPosition] = useState(placement);

  const handleShowTip = () => {
    anchor.current?.measureInWindow((_x, y) => {
      // `y` is the anchor's distance from the window's top: 60 turns 'top' into 'bottom', while 90
      // keeps 'top'.
      if (placement === 'top' && y < MIN_SPACE_ABOVE) setPosition('bottom');
    });
    setShowTip(true);
  };
  const handleHideTip = () => setShowTip(false);

  return { position, showTip, handleShowTip, handleHideTip };
}
