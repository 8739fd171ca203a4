import { useEffect, useState } from 'react';
import { useReducedMotion } from '@/ui/motion';
import { Typography } from '@/ui/typography';
import { createScrambleSteps } from './scrambleSteps';

/** Time between two frames, in ms. */
const FRAME_TIME = 50;

interface TextScrambleProps {
  text: string;
  /** Delay before the animation starts, in ms. */
  delay: number;
}

/** Text that appears letter by letter, among random glitches. */
export function TextScramble({ text, delay }: TextScrambleProps) {
  const isMotionReduced = useReducedMotion();
  const [visibleText, setVisibleText] = useState('');
  useEffect(() => {
    const frames = isMotionReduced ? [text] : createScrambleSteps(text);
    const timers = frames.map((frame, index) => setTimeout(() => setVisibleText(frame), delay + index * FRAME_TIME));
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, [text, delay, isMotionReduced]);
  return (
    <Typography size="xl" strong align="center" accessibilityLabel={text}>
      {visibleText}
    </Typography>
  );
}
