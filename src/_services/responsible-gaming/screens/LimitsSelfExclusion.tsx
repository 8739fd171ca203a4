/*
 * Renders the page on which a player takes a break or excludes themselves for longer, as two
 * independent forms. Each form keeps one length in react-hook-form, watches it, and hands it to
 * both the cashback warning and the confirm button. The button opens the password modal first and
 * gives it the form's submit function, so the action is dispatched after the password check. The
 * lengths are numbers of minutes; days exist only in the text of the custom input.
 */
import type { ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataRegulation } from '@/core/init-data/enums';
import {
  getInitDataRegulationSelector,
  getInitDataSelfExclusionChoicesSelector,
  getInitDataTakeABreakChoicesSelector,
} from '@/core/init-data/selectors';
import { toLatinDigits } from '@/core/language/toLatinDigits';
import { useTranslation } from '@/core/language/useTranslation';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { SupportAddress } from '@/system/modals/system/components/Paragraph';
import { Button } from '@/ui/button';
import { Form, ValidatedInput, ValidatedRadio } from '@/ui/form';
import { Typography } from '@/ui/typography';
import { setUserLimitsAction, setUserLimitTakeBreakAction } from '../actions';
import { useLimitsSelfExclusionMessages } from '../messages';
import { EResponsibleGamingModalNames, useResponsibleGamingModal } from '../modals';
import { useLimitsSelfExclusionAttention } from '../useLimitsSelfExclusionAttention';
import { stylesLimits } from './stylesLimits';

/**
 * Converts between typed days and stored minutes: 7 days are 7 * 1440 = 10080.
 */
const MINUTES_PER_DAY = 24 * 60;

export function LimitsSelfExclusion() {
  const messages = useLimitsSelfExclusionMessages();
  const isMga = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.MGA;
  // Both forms get this element as children, which puts the text between their choices and their
  // confirm button.
  const afterClicking = <Typography>{messages.afterClicking}</Typography>;
  return (
    <View style={stylesLimits.page}>
      <Typography role="heading" size="lg">
        {messages.takeBreak}
      </Typography>
      <Typography>{messages.ourTakeBreak}</Typography>
      <LimitsTakeBreakForm>{afterClicking}</LimitsTakeBreakForm>
      <Typography role="heading" size="lg">
        {messages.selfExclusion}
      </Typography>
      <Typography>{messages.weOfferSelfExclusion}</Typography>
      <Typography>{isMga ? messages.forExclusionsLong : messages.forExclusionShort}</Typography>
      <Typography>
        {messages.forMoreInfo} <SupportAddress />
      </Typography>
      <LimitsSelfExclusionForm>{afterClicking}</LimitsSelfExclusionForm>
    </View>
  );
}

interface FormProps {
  children: ReactNode;
}

/** The field `break_days` holds minutes, like the values of the server's choices. */
export function LimitsTakeBreakForm({ children }: FormProps) {
  const { days, customPeriod } = useLimitsSelfExclusionMessages();
  const choices = useSelector(getInitDataTakeABreakChoicesSelector);
  const { methods, minutes, regulation, onSubmit } = useLimitsTakeBreakForm();
  // The radios and the input share the field `break_days`, so the last one used decides the
  // length. A choice of 2880 minutes reads as 2 in the input, and a typed 30 is stored as 43200.
  return (
    <Form form={methods}>
      <Choices name="break_days" choices={choices} />
      {regulation === EInitDataRegulation.MGA && (
        <View>
          <ValidatedInput
            name="break_days"
            inputMode="numeric"
            maxLength={3}
            placeholder={days}
            accessibilityLabel={days}
            hideAdornment
            transformInput={transformDaysInput}
            transformOutput={transformDaysOutput}
          />
          <Typography size="sm">{customPeriod}</Typography>
        </View>
      )}
      {children}
      {minutes !== '' && <CashbackWarning minutes={minutes} />}
      <ConfirmButton isChosen={minutes !== ''} onConfirmed={onSubmit} />
    </Form>
  );
}

function useLimitsTakeBreakForm() {
  const dispatchAndWait = useDispatchAndWait();
  const regulation = useSelector(getInitDataRegulationSelector);
  // An empty string means that nothing is chosen. `transformDaysOutput` returns the same value for
  // unreadable text, so clearing the input hides the warning and disables the button again.
  const methods = useForm<{ break_days: number | '' }>({ defaultValues: { break_days: '' } });
  const minutes = useWatch({ control: methods.control, name: 'break_days' });
  // `Number('')` would be 0, but the button stays disabled while the field is empty.
  const onSubmit = () => dispatchAndWait(setUserLimitTakeBreakAction(Number(minutes), regulation));
  return { methods, minutes, regulation, onSubmit };
}

export function LimitsSelfExclusionForm({ children }: FormProps) {
  const choices = useSelector(getInitDataSelfExclusionChoicesSelector);
  const { methods, exclude, onSubmit } = useLimitsSelfExclusion();
  return (
    <Form form={methods}>
      <Choices name="exclude" choices={choices} />
      {children}
      {/* Before a choice, this only warns about cashback that is already due. */}
      <CashbackWarning minutes={exclude ?? 0} />
      <ConfirmButton isChosen={exclude !== undefined} onConfirmed={onSubmit} />
    </Form>
  );
}

function useLimitsSelfExclusion() {
  const dispatchAndWait = useDispatchAndWait();
  // Without a default value, `exclude` is undefined until a choice is made. The form compares with
  // undefined, so even a choice of 0 would count as chosen.
  const methods = useForm<{ exclude?: number }>();
  const exclude = useWatch({ control: methods.control, name: 'exclude' });
  // The chosen number goes out unchanged under this key; no date is computed here.
  const onSubmit = () => dispatchAndWait(setUserLimitsAction({ key: 'self_excluded_until', value: exclude }));
  return { methods, exclude, onSubmit };
}

/**
 * Labels are translation keys and also React keys, so they must be unique within one list. Without
 * choices, the group stays empty.
 */
function Choices({ name, choices }: { name: string; choices?: { label: string; value: number }[] }) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" style={stylesLimits.choices}>
      {choices?.map(({ label, value }) => (
        <ValidatedRadio key={label} name={name} label={t(label)} value={value} />
      ))}
    </View>
  );
}

/**
 * A component of its own, because the break form shows it conditionally and a hook can't be called
 * conditionally.
 */
function CashbackWarning({ minutes }: { minutes: number }) {
  const { attention } = useLimitsSelfExclusionAttention(minutes);
  return attention !== '' && <Typography kind="error-500">{attention}</Typography>;
}

interface ConfirmButtonProps {
  isChosen: boolean;
  /**
   * The password modal awaits this promise before it closes.
   */
  onConfirmed: () => Promise<unknown>;
}

/**
 * Guests can see the page and pick a length, but the button stays disabled for them.
 */
function ConfirmButton({ isChosen, onConfirmed }: ConfirmButtonProps) {
  const { confirm } = useLimitsSelfExclusionMessages();
  const isLogged = useUserIsLogged();
  const checkPassword = useResponsibleGamingModal(EResponsibleGamingModalNames.passwordCheckModal);
  return (
    <Button
      style={stylesLimits.button}
      text={confirm}
      disabled={!isChosen || !isLogged}
      onPress={() => checkPassword({ onMatchSuccess: onConfirmed })}
    />
  );
}

/**
 * The empty value is kept as it is, since dividing it would show "0" instead of the placeholder.
 */
const transformDaysInput = (minutes: unknown) => (minutes === '' ? '' : String(Number(minutes) / MINUTES_PER_DAY));
/**
 * `parseInt` reads only Latin digits, hence the conversion first. "7" gives 10080, while "0" and
 * text without a leading number give an empty value, as NaN > 0 is false.
 */
function transformDaysOutput(text: string) {
  const days = Number.parseInt(toLatinDigits(text), 10);
  return days > 0 ? days * MINUTES_PER_DAY : '';
}
