import { useVideoPlayer, VideoView } from 'expo-video';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { ServerPicture } from '@/ui/image/ServerPicture';
import { useReducedMotion } from '@/ui/motion';
import { SlideSeenContext } from '@/ui/swiper/SwiperContext';

interface BannerVideoProps {
  src: string;
  /** Shown until the video plays, which some phones refuse while they save power. */
  poster?: string;
}

/** A muted video that repeats. Paused if the player prefers reduced motion, and absent behind the offline screen. */
export function BannerVideo({ src, poster }: BannerVideoProps) {
  const isSeen = useContext(SlideSeenContext);
  const isOffline = useIsOfflineScreenShown();
  return (
    <>
      {!!poster && <ServerPicture uri={poster} fit="cover" style={StyleSheet.absoluteFill} />}
      {isSeen && !isOffline && <Video src={src} />}
    </>
  );
}

function Video({ src }: BannerVideoProps) {
  const isMotionReduced = useReducedMotion();
  const player = useVideoPlayer(src, (created) => {
    created.loop = true;
    created.muted = true;
    // By default, the phone's screen never turns off while a video plays.
    created.keepScreenOnWhilePlaying = false;
    if (!isMotionReduced) created.play();
  });
  return <VideoView player={player} style={StyleSheet.absoluteFill} contentFit="cover" nativeControls={false} />;
}
