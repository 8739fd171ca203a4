import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AsyncContent } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useAccountInfoPageTranslationMessages } from '../../profileTranslationMessages';
import { getVerification } from '../../verification/actions';
import { VerificationPhone } from '../../verification/screens/phone/VerificationPhone';
import { getVerificationData, getVerificationStatus } from '../../verification/selectors';
import { UserFields } from './UserFields';

export function AccountInfo() {
  const { profile, mobilePhoneLabel } = useAccountInfoPageTranslationMessages();
  const themed = useStylesTheme(getStylesTheme);
  const dispatch = useDispatch();
  // The phones are part of the verification data, which `useAccountMenu` fetches.
  const status = useSelector(getVerificationStatus);
  const isEmpty = useSelector(getVerificationData).length === 0;
  return (
    <View style={stylesBase.page}>
      <Typography role="heading" size="xl">
        {profile}
      </Typography>
      <UserFields />
      <View style={[stylesBase.phones, themed.phones]}>
        <Typography kind="primary-1-300">{mobilePhoneLabel}</Typography>
        <AsyncContent status={status} retry={() => dispatch(getVerification())} isBlank={isEmpty}>
          <VerificationPhone />
        </AsyncContent>
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  phones: { gap: 12, paddingTop: 16, borderTopWidth: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ phones: { borderColor: colors['primary-1-200'] } });
