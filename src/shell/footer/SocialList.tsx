import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { openUrl } from '@/platform/openUrl';
import { ButtonBox } from '@/ui/button';
import { SvgUri } from '@/ui/image';
import { getSocialNetworkIconsSelector } from './selectors';

export function SocialList() {
  const networks = useSelector(getSocialNetworkIconsSelector) ?? [];
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  // Rendering nothing also removes the list's bottom margin of 40, so an empty list leaves no gap.
  if (networks.length === 0) return null;

  return (
    <View style={stylesBase.list}>
      {networks.map(({ icon, url }) => (
        <ButtonBox
          key={icon}
          accessibilityRole="link"
          accessibilityLabel={getHost(url)}
          hitSlop={6}
          style={stylesBase.network}
          onPress={() => openUrl(url).catch(logFailure)}
        >
          <SvgUri uri={`${mediaUrl}/svg/${icon}`} width={32} height={32} />
        </ButtonBox>
      ))}
    </View>
  );
}

/** Returns the URL's host, which serves as the icon's label for screen readers. */
export const getHost = (url: string) => /^\w+:\/\/(?:www\.)?([^/?#]+)/.exec(url)?.[1] ?? url;

const stylesBase = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 40 },
  network: { marginHorizontal: 16 },
});
