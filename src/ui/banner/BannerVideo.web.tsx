import { useContext } from 'react';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { useReducedMotion } from '@/ui/motion';
import { SlideSeenContext } from '@/ui/swiper/SwiperContext';

const style = { width: '100%', height: '100%', objectFit: 'cover' } as const;

export function BannerVideo({ src, poster }: { src: string; poster?: string }) {
  const isMotionReduced = useReducedMotion();
  const isSeen = useContext(SlideSeenContext);
  if (useIsOfflineScreenShown()) return null;
  return (
    // Firefox would add the video to the tab order.
    <video key={src} poster={poster} style={style} autoPlay={!isMotionReduced} loop muted playsInline tabIndex={-1}>
      {isSeen && <source src={src} type="video/mp4" />}
    </video>
  );
}
