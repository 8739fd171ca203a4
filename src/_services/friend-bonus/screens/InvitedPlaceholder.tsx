import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { Typography } from '@/ui/typography';
import { useFriendBonusTranslationMessages } from '../messages';

export function InvitedPlaceholder() {
  const { emptyInvitedFriends } = useFriendBonusTranslationMessages();
  return (
    <View style={stylesBase.column}>
      <Svg width={286} height={198} viewBox="0 0 286 198" aria-hidden>
        <Path fill="#6FCBFF" fillRule="evenodd" d={missingFriend} />
      </Svg>
      <Typography size="lg" align="center" kind="primary-1-600">
        {emptyInvitedFriends}
      </Typography>
    </View>
  );
}

/** A person beside the dashed outline of a missing friend. */
const missingFriend =
  'M98 40a32 32 0 1 1 0 64a32 32 0 0 1 0-64ZM38 170a60 60 0 0 1 120 0a6 6 0 0 1-6 6H44a6 6 0 0 1-6-6Z' +
  'M203 49h12v6h-12ZM184 58l6 5-7 9-6-5ZM234 58l7 9-6 5-7-9ZM175 78h6v12h-6ZM237 78h6v12h-6ZM183 96l7 9-6 5-7-9ZM235 96l6 5-7 9-6-5ZM203 112h12v6h-12Z' +
  'M172 130l5 5-9 9-5-5ZM192 121l3 6-12 5-2-6ZM209 119h12v6h-12ZM236 124l12 6-3 5-12-6ZM256 139l8 10-5 4-8-10ZM263 160h6v12h-6ZM170 170h14v6h-14ZM194 170h14v6h-14ZM218 170h14v6h-14ZM242 170h14v6h-14Z' +
  'M206 76h6v9h9v6h-9v9h-6v-9h-9v-6h9Z' +
  'M22 60l4 10 10 4-10 4-4 10-4-10-10-4 10-4ZM146 18l5 12 12 5-12 5-5 12-5-12-12-5 12-5Z';

const stylesBase = StyleSheet.create({ column: { alignItems: 'center', gap: 16, paddingBottom: 24 } });
