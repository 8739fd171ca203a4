/*
 * Plays the splash video muted, in a loop and without controls, and hides the native splash as
 * soon as the player is ready.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import video from '@/../assets/splashscreen.mp4';
import { hideNativeSplash } from '@/platform/nativeSplash';

export function SplashVideo() {
  const player = useVideoPlayer(video, (created) => {
    created.loop = true;
    created.muted = true;
    created.play();
  });

  // The status can become "readyToPlay" more than once, for example after buffering, so
  // hideNativeSplash may be called repeatedly.
  useEventListener(player, 'statusChange', ({ status }) => {
    // Also hides the native splash if the video fails.
    if (status === 'readyToPlay' || status === 'error') hideNativeSplash();
  });

  return <VideoView player={player} style={StyleSheet.absoluteFill} contentFit="contain" nativeControls={false} />;
}
