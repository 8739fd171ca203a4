/*
 * Renders a badge that opens the authenticator app's page in one of two stores. `imageName` picks
 * the name, address and icon from one table. Layout comes from a static style sheet and colours
 * from the theme, and the caller's styles come last, so they win over both.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLang } from '@/core/language/hooks';
import { logFailure } from '@/core/log';
import { openUrl } from '@/platform/openUrl';
import { ButtonBox } from '@/ui/button';
import { Path, Svg } from '@/ui/svg';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/**
 * The keys of this table are the values that `imageName` accepts, so a new entry extends the prop
 * type by itself.
 */
const stores = {
  appstore: {
    name: 'App Store',
    // Ignores the language that the component passes, so the address is the same for all players.
    address: () => 'https://apps.apple.com/us/app/google-authenticator/id388497605',
    iconPath:
      'M128 24a104 104 0 1 0 104 104A104 104 0 0 0 128 24M84 180l-5 8a8 8 0 0 1-14-8l5-8a8 8 0 0 1 14 8M128 152H56a8 8 0 0 1 0-16h35l28-45l-14-23a8 8 0 0 1 14-8l9 15l9-15a8 8 0 0 1 14 8L110 136H128a8 8 0 0 1 0 16m72 0h-26l17 28a8 8 0 0 1-14 8l-38-64a8 8 0 0 1 14-8L165 136H200a8 8 0 0 1 0 16',
  },
  googleplay: {
    name: 'Google Play',
    // With `de`, the address ends in `&hl=de`. Encoding keeps special characters in the value from
    // adding another parameter.
    address: (lang = '') =>
      `https://play.google.com/store/apps/details?id=com.google.android.apps.authenticator2&hl=${encodeURIComponent(lang)}`,
    iconPath:
      'M240 114L72 18a16 16 0 0 0-16 0A16 16 0 0 0 48 32v192a16 16 0 0 0 8 14a16 16 0 0 0 16 0l168-96a16 16 0 0 0 0-28ZM160 139l19 19l-89 51ZM90 47l89 51L160 117ZM193 150l-22-22l22-22l39 22Z',
  },
};

interface DownloadImageProps {
  imageName: keyof typeof stores;
  imageStyles?: StyleProp<ViewStyle>;
}

/** Link to the authenticator app in an app store. */
export function DownloadImage({ imageName, imageStyles }: DownloadImageProps) {
  const { name, address, iconPath } = stores[imageName];
  const themed = useStylesTheme(getStylesTheme);
  const lang = useLang();
  // A failure to open the store is caught and logged here, so it doesn't become an unhandled
  // rejection. The icon is hidden from screen readers because the name next to it says the same.
  return (
    <ButtonBox accessibilityRole="link" hitSlop={4} onPress={() => openUrl(address(lang)).catch(logFailure)}>
      <View style={[stylesBase.badge, themed.badge, imageStyles]}>
        <Svg width={28} height={28} viewBox="0 0 256 256" fill={themed.icon.color} aria-hidden>
          <Path d={iconPath} />
        </Svg>
        <Typography size="lg" strong kind="secondary-17">
          {name}
        </Typography>
      </View>
    </ButtonBox>
  );
}

const stylesBase = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
});

/**
 * `icon` is no view style: its colour is read for the `fill` of the SVG.
 */
const getStylesTheme = ({ colors }: Theme) => ({
  badge: { backgroundColor: colors['secondary-1'], borderColor: colors['primary-1-300'] },
  icon: { color: colors['secondary-17'] },
});
