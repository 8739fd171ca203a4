import { type ReactNode, useId } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { useUser } from '@/_services/user/hooks';
import type { LoggedUser } from '@/_services/user/types';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { noSpecialSymbolsAndDigitAllowed } from '@/ui/form';
import { Typography } from '@/ui/typography';
import {
  useAccountInfoPageTranslationMessages,
  useUserFieldsTranslationMessages,
} from '../../profileTranslationMessages';
import { getUserBirthday } from '../getUserBirthday';
import { EditableBirthDay } from './EditableBirthDay';
import { EditableCountry } from './EditableCountry';
import { EditableEmail, useEditableEmail } from './EditableEmail';
import { EditableNick } from './EditableNick';
import { EditableAddressField, EditableProfileField } from './EditableProfileField';

const isName = noSpecialSymbolsAndDigitAllowed;
const nameRules = {
  invalidRegEx: (value: string) => isName(value) || isName.mustNotContainSpecialSymbolsAndDigit(),
};
const MAX_NAME_LENGTH = 50;

export function UserFields() {
  const { t } = useTranslation();
  const texts = useAccountInfoPageTranslationMessages();
  const placeholders = useUserFieldsTranslationMessages();
  const user = useUser();
  if (!user) return null;

  const { first_name, last_name, address_country, address_city, address_zip } = user;
  const hasBirthday = user.day && user.month && user.year;
  return (
    <View style={stylesBase.rows}>
      <EmailRow user={user} />
      <Row label={texts.nickname}>
        <EditableNick />
      </Row>
      <Row label={texts.firstName} value={first_name}>
        <EditableProfileField
          name="first_name"
          placeholder={placeholders.placeholderFirstName}
          validateMaxLen={MAX_NAME_LENGTH}
          validationOptions={nameRules}
        />
      </Row>
      <Row label={texts.surname} value={last_name}>
        <EditableProfileField
          name="last_name"
          placeholder={placeholders.placeholderSurname}
          validateMaxLen={MAX_NAME_LENGTH}
          validationOptions={nameRules}
        />
      </Row>
      <Row label={texts.birthDate} value={hasBirthday && getUserBirthday(user)}>
        <EditableBirthDay />
      </Row>
      <Row label={texts.country} value={address_country && t(address_country)}>
        <EditableCountry />
      </Row>
      <Row label={texts.city} value={address_city}>
        <EditableProfileField name="address_city" placeholder={placeholders.placeholderAddressCity} />
      </Row>
      <AddressRow user={user} />
      <Row label={texts.postCode} value={address_zip}>
        <EditableProfileField name="address_zip" placeholder={placeholders.placeholderAddressZip} />
      </Row>
    </View>
  );
}

interface RowProps {
  label: ReactNode;
  value?: string | number;
  children?: ReactNode;
}

function Row({ label, value, children }: RowProps) {
  const { width, fontScale } = useWindowDimensions();
  // Large text on a small screen leaves no room for two columns.
  const isNarrow = width / fontScale < 300;
  const labelId = useId();
  return (
    // The group tells screen reader users which field an "Edit" button belongs to. It gets the focus when the editor is
    // closed.
    <View role="group" tabIndex={-1} aria-labelledby={labelId} style={!isNarrow && stylesBase.row}>
      <Typography id={labelId} kind="primary-1-300" style={!isNarrow && stylesBase.label}>
        {label}:
      </Typography>
      <View style={!isNarrow && stylesBase.value}>{value ? <Typography>{value}</Typography> : children}</View>
    </View>
  );
}

function EmailRow({ user }: { user: LoggedUser }) {
  const texts = useAccountInfoPageTranslationMessages();
  const dispatchAndWait = useDispatchAndWait();
  const editor = useEditableEmail(user);
  const { isDirty } = useFormState({ control: editor.methods.control });
  // The address can be changed until it is confirmed.
  const { email, can_change_email: isUnconfirmed } = user;
  return (
    <>
      <Row
        label={
          email ? (
            <Typography>
              {texts.email}{' '}
              <Typography kind={isUnconfirmed ? 'error-500' : 'success-500'}>
                ({isUnconfirmed ? texts.emailUnconfirmed : texts.emailConfirmed})
              </Typography>
            </Typography>
          ) : (
            texts.email
          )
        }
        value={isUnconfirmed ? '' : email}
      >
        <EditableEmail user={user} editor={editor} />
      </Row>
      {/* Hidden while a new address is typed, because saving it also sends a confirmation e-mail. */}
      {email && !!isUnconfirmed && !(editor.isEdit && isDirty) && (
        <Typography size="sm" underline onPress={() => dispatchAndWait(getUserEmailResend(email))}>
          {texts.resentConfirmation}
        </Typography>
      )}
    </>
  );
}

function AddressRow({ user: { address_street: street, address_building: building } }: { user: LoggedUser }) {
  const { address } = useAccountInfoPageTranslationMessages();
  const texts = useUserFieldsTranslationMessages();
  const { addressBuilding } = useSelector(getInitDataFeaturesSelector).profile;

  if (!addressBuilding) {
    return (
      <Row label={address} value={street}>
        <EditableProfileField name="address_street" placeholder={texts.placeholderAddressStreetAddress} />
      </Row>
    );
  }
  return (
    <Row label={address} value={street && building && `${street}, ${building}`}>
      <EditableAddressField
        placeholderStreet={texts.placeholderAddressStreet}
        placeholderBuild={texts.placeholderAddressBuilding}
        street={street}
        building={building}
      />
    </Row>
  );
}

const stylesBase = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  label: { width: '30%' },
  value: { flex: 1 },
});
