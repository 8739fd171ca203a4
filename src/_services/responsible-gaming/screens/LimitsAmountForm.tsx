/*
 * Lets the player set, confirm, cancel or remove a limit that consists of an amount and an
 * interval. `LimitsAmountForm` only wraps `AmountForm` to give it a key, and `useLimitsAmountForm`
 * holds the state and handlers for the limit named by `limitKey`. The form tells two limits apart:
 * the declared one, shown as the current limit, and a pending one, which can be confirmed or
 * cancelled.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { useUserCurrency } from '@/_services/user/hooks';
import { ELimitNames } from '@/_services/user/records';
import { useLang } from '@/core/language/hooks';
import { Button } from '@/ui/button';
import { Busy } from '@/ui/feedback';
import { Form, ValidatedInput, ValidatedSelect } from '@/ui/form';
import { Link, Typography } from '@/ui/typography';
import { useLimitsAmountTranslationMessages } from '../messages';
import { type AmountLimitKey, useLimitsAmountForm } from '../useLimitsAmountForm';
import { LimitsCounter } from './LimitsCounter';
import { stylesLimits } from './stylesLimits';

interface LimitsAmountFormProps {
  /**
   * Selects the limit that the hook reads and changes. The layout is the same for every key.
   */
  limitKey: AmountLimitKey;
  /**
   * Explanatory texts, shown above the form and outside `Busy`.
   */
  children: ReactNode;
}

/** Resets the form when the currency or the language changes, as the typed amount could be a different limit then. */
export function LimitsAmountForm(props: LimitsAmountFormProps) {
  // React discards a component whose key changes. When "EUR en" becomes "USD en", a new
  // `AmountForm` starts, and a typed 50 isn't carried over from euros to dollars.
  return <AmountForm key={`${useUserCurrency()} ${useLang()}`} {...props} />;
}

function AmountForm({ limitKey, children }: LimitsAmountFormProps) {
  const texts = useLimitsAmountTranslationMessages();
  const form = useLimitsAmountForm(limitKey);
  // Either can be missing. The interval's placeholder prefers the pending limit, but the line with
  // the current limit shows only the declared one, and a declared amount of 0 counts as no limit.
  const { declaredLimit, pendingLimit } = form;
  /** Undefined while the form contains another limit. */
  const shownPending = form.isEqualLimitPrev(pendingLimit) ? pendingLimit : undefined;
  // The enum value is both what the form stores and the key of its label, so a new interval also
  // needs a text under the same name.
  const intervals = Object.values(ELimitNames).map((value) => ({ value, label: texts[value] }));

  // `onSubmit` is withheld from the form while submitting is disabled, as the form could otherwise
  // be sent without the button. The countdown also needs a due date above 0, whereas the cancel
  // button appears for any pending limit that matches the form.
  return (
    <View style={stylesLimits.page}>
      {children}
      <Busy isBusy={form.isBusy} style={stylesBase.form}>
        <Form form={form.methods} onSubmit={form.isSubmitDisable() ? undefined : form.onSubmit}>
          <ValidatedSelect
            name="interval"
            stores="value"
            options={intervals}
            // An interval that the app doesn't know is shown by the server's name.
            placeholder={(pendingLimit ?? declaredLimit)?.interval}
            onChange={(_, value) => form.onIntervalChange(value)}
          />
          {shownPending && shownPending.due_date > 0 && (
            <LimitsCounter
              strong
              // Starts a new counter: a running one doesn't call `onCounterEnd` if the new date has already passed.
              key={shownPending.due_date}
              label={texts.confirmText}
              endTime={shownPending.due_date}
              onCounterEnd={form.confirmHandler}
            />
          )}
          <ValidatedInput
            name="amount"
            inputMode={form.amountInputMode}
            selectTextOnFocus
            maxLength={MAX_LENGTH}
            placeholder={texts.inputPlaceholder}
            accessibilityLabel={texts.inputPlaceholder}
            hideAdornment
            validateOptions={{ validate: (amount) => typeof amount === 'number' || texts.unreadableAmount }}
            transformInput={form.transformAmountInput}
            transformOutput={form.transformAmountOutput}
          />
          {shownPending && (
            <Button
              size="s"
              kind="secondary2"
              style={stylesLimits.button}
              text={texts.cancelButtonText}
              onPress={form.cancelHandler}
            />
          )}
          <View style={stylesBase.current}>
            <Typography strong>{texts.limitsLabel}</Typography>
            <Typography>
              {declaredLimit?.amount ? (
                <>
                  {`${declaredLimit.interval}\u00a0${texts.limit}\u00a0`}
                  <Amount value={declaredLimit.amount} />
                </>
              ) : (
                texts.noLimitMessage
              )}
            </Typography>
            {form.removeLimitIsShown && <Link onPress={form.removeLimit}>{texts.removeLimit}</Link>}
          </View>
          <Button
            style={stylesLimits.button}
            text={texts.saveButtonText}
            busy={form.isBusy}
            disabled={form.isSubmitDisable()}
            onPress={form.onSubmit}
          />
        </Form>
      </Busy>
    </View>
  );
}

/** Number of characters. Longer numbers would lose precision. */
const MAX_LENGTH = 13;

/**
 * The row wraps, so on a narrow screen the link for removing the limit moves below the amount
 * instead of being squeezed.
 */
const stylesBase = StyleSheet.create({
  form: { gap: 16 },
  current: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
});
