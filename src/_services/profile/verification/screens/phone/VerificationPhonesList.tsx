import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  getVerificationPhoneIsValid as checkNumber,
  setVerificationPhoneIsValid,
} from '@/_services/auth/phone-confirmation/actions';
import {
  getVerificationPhoneErrors,
  getVerificationPhoneIsValid,
  getVerificationPhoneStatus,
  getVerificationPhoneValidateStatus,
} from '@/_services/auth/phone-confirmation/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { TextField } from '@/ui/labelled-field';
import { PhoneInput } from '@/ui/phone-input';
import { Typography } from '@/ui/typography';
import { useIconMeaning } from '../../../menu/AccountMenuSub';
import { useVerificationPhoneMessages } from '../../../profileTranslationMessages';
import {
  getVerificationFirstUnconfirmedPhone,
  getVerificationPhoneLimit,
  getVerificationPhones,
} from '../../selectors';
import { formatPhone } from './formatPhone';
import { useAddPhone } from './useAddPhone';

/** Minimum length of a number, including the "+". */
const MIN_LENGTH = 10;

function toPhoneNumber(text: string) {
  const number = text.replace(/\s/g, '');
  return !number || number.includes('+') ? number : `+${number}`;
}

interface VerificationPhonesListProps {
  /** The typed number, or else the account's unconfirmed one. */
  currentPhoneNumber: string;
  /** Whether the player has opened the input or typed in it. `onType('')` opens it. */
  isEditing: boolean;
  onType: (number: string) => void;
}

export function VerificationPhonesList(props: VerificationPhonesListProps) {
  const { addNewNumber, noConfirmedPhone } = useVerificationPhoneMessages();
  const confirmed = useIconMeaning('checkmark-success');
  const phones = useSelector(getVerificationPhones);
  const hasUnconfirmedPhone = Boolean(useSelector(getVerificationFirstUnconfirmedPhone));
  const limit = useSelector(getVerificationPhoneLimit);
  if (!phones) return null;

  const canAdd = phones.length < limit;
  const isOpen = props.isEditing || hasUnconfirmedPhone;
  return (
    <View style={stylesBase.list}>
      {phones.map(({ phone }) => (
        <View key={phone} style={stylesBase.phone}>
          <Icon name="checkmark-success" size={24} color="success-500" aria-label={confirmed} />
          <Typography>{formatPhone(phone, '### ## #### ####')}</Typography>
        </View>
      ))}
      {canAdd && !isOpen && <Button text={addNewNumber} onPress={() => props.onType('')} />}
      {canAdd && isOpen && <NumberField {...props} />}
      {canAdd && isOpen && !phones.length && <Typography kind="primary-1-300">{noConfirmedPhone}</Typography>}
    </View>
  );
}

function NumberField(props: VerificationPhonesListProps) {
  const { t } = useTranslation();
  const { verify, incorrectPhone } = useVerificationPhoneMessages();
  const { phoneError, isPhoneError, disableAddButton, onPhoneChange, onPhoneAdd } = usePhonesList(props);
  return (
    <>
      <TextField
        inputProps={{ isInvalid: isPhoneError || Boolean(phoneError), id: 'mobilePhone' }}
        render={(field) => (
          <PhoneInput
            {...field}
            // Focused when it replaces the button that was pressed, or appears again after a rejected request.
            autoFocus={props.isEditing || Boolean(phoneError)}
            initialValue={props.currentPhoneNumber}
            onChangePhoneNumber={onPhoneChange}
            onSubmitEditing={() => !isPhoneError && onPhoneAdd()}
          />
        )}
        helperText={isPhoneError ? incorrectPhone : t(phoneError)}
      />
      <Button kind="primary1" text={verify} disabled={disableAddButton} onPress={onPhoneAdd} />
    </>
  );
}

function usePhonesList({ currentPhoneNumber, isEditing, onType }: VerificationPhonesListProps) {
  const dispatch = useDispatch();
  const requestCode = useAddPhone();
  const isValid = useSelector(getVerificationPhoneIsValid);
  const checkStatus = useSelector(getVerificationPhoneValidateStatus);

  const validate = (phone: string, { saveOldErrors = false } = {}) =>
    dispatch(phone.length < MIN_LENGTH ? setVerificationPhoneIsValid(false) : checkNumber(phone, saveOldErrors));

  const unconfirmedNumber = isEditing ? '' : currentPhoneNumber;
  useEffectOn(() => {
    // After a rejected request for a code, this field appears again and still has to show the error.
    if (unconfirmedNumber) validate(toPhoneNumber(unconfirmedNumber), { saveOldErrors: true });
  }, unconfirmedNumber);

  return {
    phoneError: useServerPhoneError(),
    isPhoneError: !isValid && checkStatus === ERequestStatus.FULFILLED,
    // If the validation request failed, the number can be submitted: the server validates it again.
    disableAddButton: checkStatus === ERequestStatus.PENDING || (!isValid && checkStatus !== ERequestStatus.REJECTED),
    onPhoneChange: (text: string) => {
      const number = toPhoneNumber(text);
      // The field only adds a "+" to the unconfirmed number, which has to be sent as the server stores it.
      if (unconfirmedNumber && number === toPhoneNumber(unconfirmedNumber)) return;
      onType(number);
      validate(number);
    },
    // `isValid` is true until a number is checked, so the button can be pressed while the input is still empty. "Done" on
    // the keyboard doesn't wait for the check: the server repeats it.
    onPhoneAdd: () => {
      const number = toPhoneNumber(currentPhoneNumber);
      return number.length < MIN_LENGTH ? validate(number) : requestCode(currentPhoneNumber);
    },
  };
}

function useServerPhoneError() {
  const status = useSelector(getVerificationPhoneStatus);
  const errors = useSelector(getVerificationPhoneErrors);
  if (status !== ERequestStatus.REJECTED) return '';
  return errors.find(({ field }) => field === 'phone' || field === 'all')?.error ?? '';
}

const stylesBase = StyleSheet.create({
  list: { gap: 16, alignItems: 'flex-start' },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
