/*
 * Draws one switch for each phone in the store, or a text if there is none. The store only decides
 * which switches exist, while their values come from the form.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Typography } from '@/ui/typography';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';
import { getPrivacySettingsSelector } from '../selectors';
import { ValidatedToggler } from './ValidatedToggler';

/** Switches for offers by SMS. The state contains only confirmed phones. */
export function SmsSubscription() {
  const { smsSubscription, smsNoConfirmedPhones } = usePrivacyPageTranslationMessages();
  // The number is the React key, the field name and the label, so each phone must occur only once.
  const { phones } = useSelector(getPrivacySettingsSelector);
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="lg">
        {smsSubscription}
      </Typography>
      {phones.map(({ phone }) => (
        <ValidatedToggler key={phone} name={phone} label={phone} />
      ))}
      {!phones.length && <Typography>{smsNoConfirmedPhones}</Typography>}
    </View>
  );
}

const stylesBase = StyleSheet.create({ block: { gap: 16 } });
