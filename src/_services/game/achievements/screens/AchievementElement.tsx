import { StyleSheet, View } from 'react-native';
import { ImageLazyLoader } from '@/ui/image';
import { Motion } from '@/ui/motion';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';
import { Typography } from '@/ui/typography';

interface AchievementElementProps {
  image: string;
  description?: string;
  progress?: Pick<ProgressBarProps, 'label' | 'max' | 'current'>;
  /** Whether the achievement is collected. `false` dims the picture, `true` fades it in. Omitted for a VIP status. */
  isActiveImg?: boolean;
}

/** Tile of an achievement or a VIP status. */
export function AchievementElement({ image, description, progress, isActiveImg }: AchievementElementProps) {
  const picture = <ImageLazyLoader src={{ uri: image }} imgStyle={stylesBase.picture} />;
  return (
    <View style={stylesBase.tile}>
      {isActiveImg ? (
        <Motion from={{ opacity: 0.3 }} to={{ opacity: 1 }} duration={300}>
          {picture}
        </Motion>
      ) : (
        <View style={isActiveImg === false && stylesBase.dim}>{picture}</View>
      )}
      {description && (
        <Typography kind="primary-1-300" align="center" style={stylesBase.description}>
          {description}
        </Typography>
      )}
      {progress && <ProgressBar mode="mini" size="s" min={0} {...progress} style={stylesBase.progress} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  tile: { width: 100, alignItems: 'center' },
  picture: { width: 100, height: 100 },
  dim: { opacity: 0.3 },
  description: { marginTop: 10 },
  progress: { width: 100, marginTop: 16 },
});
