import { useEffect, useState } from 'react';
import { useReducedMotion } from '@/ui/motion';
import { Typography } from '@/ui/typography';
import { scrambleSteps } from './scrambleSteps';

const STEP = 50;

interface TextScrambleProps {
  text: string;
  /** Milliseconds before it begins. */
  delay: number;
}

/** A text that writes itself. */
export function TextScramble({ text, delay }: TextScrambleProps) {
  const isStill = useReducedMotion();
  const [shown, setShown] = useState('');
  useEffect(() => {
    const steps = isStill ? [text] : scrambleSteps(text);
    const timers = steps.map((step, index) => setTimeout(() => setShown(step), delay + index * STEP));
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, [text, delay, isStill]);
  return (
    <Typography size="xl" strong align="center" accessibilityLabel={text}>
      {shown}
    </Typography>
  );
}
