/*
 * Plays the looped splash video in a browser, and hides the native splash when the video has
 * loaded its first frame or fails.
 */
import video from '@/../assets/splashscreen.mp4';
import { hideNativeSplash } from '@/platform/nativeSplash';

const style = { width: '100%', height: '100%', objectFit: 'contain' } as const;

export function SplashVideo() {
  // Browsers generally block autoplay with sound, so the video wouldn't start without `muted`.
  return (
    <video
      src={video}
      style={style}
      autoPlay
      loop
      muted
      playsInline
      onLoadedData={hideNativeSplash}
      onError={hideNativeSplash}
    />
  );
}
