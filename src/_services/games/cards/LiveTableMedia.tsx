import { StyleSheet, View } from 'react-native';
import { BannerVideo } from '@/ui/banner/BannerVideo';
import { ImageLazyLoader } from '@/ui/image';
import type { LiveDealersCardProps } from './types';

/** A table's picture, or its video on the large card. */
export function LiveTableMedia({ game, isBig }: Pick<LiveDealersCardProps, 'game' | 'isBig'>) {
  const video = isBig && 'video' in game && game.video.mp4;
  return (
    <>
      <ImageLazyLoader
        src={{ uri: game.thumbs_vertical_url.original }}
        name={game.name}
        fullSize
        imgStyle={stylesBase.picture}
      />
      {video && (
        <View style={StyleSheet.absoluteFill}>
          <BannerVideo src={video} />
        </View>
      )}
    </>
  );
}

const stylesBase = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
