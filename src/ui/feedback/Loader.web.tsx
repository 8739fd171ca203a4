import { useReducedMotion } from '@/ui/motion';
import type { Theme } from '@/ui/theme';

const circle = { cx: 10.5, cy: 10.5, r: 9.5, fill: 'transparent' };
/** Four steps with ease-in-out timing. */
const steps = {
  dur: '1400ms',
  repeatCount: 'indefinite',
  calcMode: 'spline',
  keySplines: Array(4).fill('.42 0 .58 1').join(';'),
};

/** The same ring as on the phone (`Loader.tsx`), but animated by the browser. */
export function Loader({ theme: { colors } }: { theme: Theme }) {
  const isMotionReduced = useReducedMotion();
  return (
    <svg aria-hidden width={42} height={42} viewBox="0 0 21 21">
      <circle {...circle} stroke={colors['primary-1-100']} />
      <g>
        {!isMotionReduced && <Rotation angles={[0, 360]} dur="2000ms" repeatCount="indefinite" />}
        <circle
          {...circle}
          stroke={colors['brand-color-1-500']}
          strokeLinecap="round"
          // Length of the visible arc, and of the gap after it, which is as long as the whole circle.
          strokeDasharray="27 60"
        >
          {!isMotionReduced && <Rotation angles={[0, 0, 45, 45, 360]} {...steps} />}
          {!isMotionReduced && (
            <animate attributeName="stroke-dasharray" values="1 60;1 60;53 60;53 60;1 60" {...steps} />
          )}
        </circle>
      </g>
    </svg>
  );
}

function Rotation({ angles, ...rest }: { angles: number[]; dur: string; repeatCount: string }) {
  const values = angles.map((angle) => `${angle} ${circle.cx} ${circle.cy}`).join(';');
  return <animateTransform attributeName="transform" type="rotate" values={values} {...rest} />;
}
