/*
 * Requests a setup key on mounting, shows it as a picture and as text, and clears it from the
 * store on unmounting. The request runs in a saga, and its key and status come back through one
 * selector.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useCopy } from '@/system/notifications/system/useCopy';
import { ButtonBox } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { Icon } from '@/ui/icon';
import { Typography, Untranslated } from '@/ui/typography';
import { clearQrCode, getQrCode } from '../actions';
import { getUserTwoFactorAuthQrCode } from '../selectors';

/** Setup key for the authenticator app, as a QR code and as text to copy. */
export function TwoFAQRCode() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { qr, otp, requestStatus } = useSelector(getUserTwoFactorAuthQrCode);
  const notify = useSystemNotification(ESystemNotificationNames.copyClipBoardSuccessAlert);
  const copy = useCopy(() => notify({ status: 'success', showOnAllPages: true }));

  // `dispatch` is stable, so this runs once per mount. Mounting again requests a key again, so a
  // parent shouldn't remount this component without need.
  useEffect(() => {
    dispatch(getQrCode());
    return () => void dispatch(clearQrCode());
  }, [dispatch]);

  // Any status but FULFILLED counts as blank, including INIT in the first render, before the
  // effect has dispatched the request. `qr` is bare Base64, so the image needs the `data:` prefix
  // to load it.
  return (
    <AsyncContent
      status={requestStatus}
      retry={() => dispatch(getQrCode())}
      isBlank={requestStatus !== ERequestStatus.FULFILLED}
      style={stylesBase.reserved}
    >
      <View style={[stylesBase.reserved, stylesBase.block]}>
        <Image accessibilityLabel={otp} source={{ uri: `data:image/jpeg;base64,${qr}` }} style={stylesBase.picture} />
        <View style={stylesBase.row}>
          <Typography size="sm" align="center" selectable style={stylesBase.key}>
            <Untranslated>{otp}</Untranslated>
          </Typography>
          <ButtonBox accessibilityLabel={t('Copy')} onPress={() => copy(otp)}>
            <Icon name="copy" />
          </ButtonBox>
        </View>
      </View>
    </AsyncContent>
  );
}

/**
 * Picture and gap take 150 + 8 = 158 of the reserved 206, which leaves 48 for the key row. A key
 * that wraps onto more lines can still grow the block, as this is a minimum.
 */
const stylesBase = StyleSheet.create({
  // The same height for the loading state, so that the modal doesn't jump.
  reserved: { minHeight: 206 },
  block: { alignItems: 'center', gap: 8 },
  picture: { width: 150, height: 150 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  key: { flexShrink: 1, maxWidth: 270 },
});
