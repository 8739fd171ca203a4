import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from '@/ui/motion';

/** A muted video that repeats. Paused if the player prefers reduced motion. */
export function BannerVideo({ src }: { src: string }) {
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
