import { useIsOfflineScreenShown } from '@/platform/reachability';
import { useReducedMotion } from '@/ui/motion';

const style = { width: '100%', height: '100%', objectFit: 'cover' } as const;

export function BannerVideo({ src, poster }: { src: string; poster?: string }) {
  const isMotionReduced = useReducedMotion();
  if (useIsOfflineScreenShown()) return null;
  return (
    // Firefox would add the video to the tab order.
    <video key={src} poster={poster} style={style} autoPlay={!isMotionReduced} loop muted playsInline tabIndex={-1}>
      <source src={src} type="video/mp4" />
    </video>
  );
}
