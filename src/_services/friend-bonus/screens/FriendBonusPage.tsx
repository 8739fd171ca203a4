/*
 * Lays out the referral page: a banner, the link with its hint, the invited friends and the terms.
 * One hook loads the data and supplies the request's state, which `AsyncContent` uses for the part
 * below the banner.
 */
import { StyleSheet, View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { AsyncContent } from '@/ui/feedback';
import { IconBox } from '@/ui/icon-box';
import { ImageLazyLoader } from '@/ui/image';
import { Tooltip } from '@/ui/tooltip';
import { Link, Typography } from '@/ui/typography';
import { useLoadFriendBonus } from '../hooks';
import { useFriendBonusTranslationMessages } from '../messages';
import { BonusLink } from './BonusLink';
import { InvitedHistory } from './InvitedHistory';

/** Page with the player's referral link and the invited friends. */
export function FriendBonusPage() {
  const texts = useFriendBonusTranslationMessages();
  const { request, isActiveLink, bonusLink, banner } = useLoadFriendBonus();
  // A stored link counts as content even while a new request runs, so a refetch after a balance
  // change does not blank the page. A finished request counts too, even if the link came back
  // empty.
  const hasContent = bonusLink || request.status === ERequestStatus.FULFILLED;
  return (
    <View style={stylesBase.page}>
      {banner && (
        <ImageLazyLoader src={{ uri: banner.original }} style={stylesBase.banner} imgStyle={stylesBase.picture} />
      )}
      <AsyncContent {...request} isBlank={!hasContent} style={stylesBase.loading}>
        <View style={stylesBase.label}>
          <Typography>{texts.universalLink}</Typography>
          <Tooltip content={texts.universalLinkHelperText} placement="top" color="dark">
            <IconBox icon="information" size="xs" kind="info" radial />
          </Tooltip>
        </View>
        <BonusLink link={bonusLink} isActive={isActiveLink} />
        <InvitedHistory />
        <Link to="/referafriend" align="center">
          {texts.termsAndConditions}
        </Link>
      </AsyncContent>
    </View>
  );
}

/**
 * The banner's ratio of 3 matches the 1200x400 image that the parser asks for, as 1200 / 400 = 3.
 */
const stylesBase = StyleSheet.create({
  page: { paddingVertical: 16 },
  banner: { width: '100%', aspectRatio: 3, marginBottom: 32 },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  loading: { minHeight: 100 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
});
