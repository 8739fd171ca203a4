/*
 * Renders the cashier's notifications. Each exported component receives the `id` of its
 * notification, and the callback that closes it is made from that id. Two alerts merely supply
 * texts to the shared `TopUpAlert`, one formats an amount from its settings, and the one about a
 * required deposit reads its amounts from the store, so it follows changes while it is open.
 */
import { Trans } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getGiftsChosenSelector } from '@/_services/gifts/selectors';
import { useAmount } from '@/_services/user/amount';
import { useUserCurrency } from '@/_services/user/hooks';
import { toHundredths } from '@/core/language/hundredths';
import { useTranslation } from '@/core/language/useTranslation';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { getGiftProposalSelector } from './giftProposal';
import { useCashierNotificationClose } from './notifications';
import type { WageredBonus } from './records';

/**
 * `TopUpAlert` accepts a plain string as its child, so the translated sentence must stay a single
 * expression.
 */
export function LowMoneyAlert({ id }: AlertProps) {
  const { t } = useTranslation();
  return (
    <TopUpAlert id={id} button={t('Deposit')}>
      {t("Don't let your quest draw to an end. Top up your wallet now using the cashier")}
    </TopUpAlert>
  );
}

/**
 * Differs from `LowMoneyAlert` in its words alone; the button leads to the same deposit page.
 */
export function OpenCashAlert({ id }: AlertProps) {
  const { t } = useTranslation();
  return (
    <TopUpAlert id={id} button={t('Cashier')}>
      {t('Top up your balance. Real money games require you to make a cash deposit')}
    </TopUpAlert>
  );
}

/** Warning with a button that opens the deposit page. */
function TopUpAlert({ id, button, children }: Pick<AlertProps, 'id'> & { button: string; children: string }) {
  // Used by the icon and by the button. The button also navigates, so without closing the notice
  // there it would still cover the deposit page.
  const close = useCashierNotificationClose(id);
  return (
    <Notification
      kind="warning"
      withIcon
      onIconPress={close}
      button={<AlertButton text={button} onPress={close} to="/account/cashier/deposit" />}
    >
      <AlertText>{children}</AlertText>
    </Notification>
  );
}

/**
 * `getAmount` expects the number as `value`, hence the new name for `amount`. Currency and
 * language come from the event and not from the player's current settings.
 */
export function BonusWageredAlert({ id, settings: { amount: value, currency, lang } }: AlertProps<WageredBonus>) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const close = useCashierNotificationClose(id);
  return (
    <Notification kind="warning" button={<AlertButton text={t('Keep playing')} onPress={close} />}>
      <AlertText>
        {t('The bonus wagering has been fulfilled and {{ amount }} has been transferred to your cash balance', {
          amount: getAmount({ value, currency, lang }),
        })}
      </AlertText>
    </Notification>
  );
}

/**
 * Has no button of its own, so the icon is what the player closes it with.
 */
export function UkMobileCommercePaymentsErrorAlert({ id }: AlertProps) {
  const { t } = useTranslation();
  const close = useCashierNotificationClose(id);
  return (
    <Notification kind="error" labelIcon="close" withIcon onIconPress={close}>
      <AlertText>
        {t(
          'You have reached the maximum number of mobile numbers allowed to deposit on your Account. If you need to update your Account information, please contact Customer Support via email',
        )}
      </AlertText>
    </Notification>
  );
}

/** Shows how much more to deposit for the selected bonuses. */
export function CashierShowDepositRequiredAmount({ id }: AlertProps) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  // Neither amount in the store brings a currency, so the player's own is used for both lines.
  const currency = useUserCurrency();
  const close = useCashierNotificationClose(id);
  // The two proposals are independent: each adds its own line, and both may be shown at once.
  const { cashBonus, additionalBonus } = useSelector(getGiftProposalSelector);
  // Supplies just the name of the bonus for the second line; the amount there comes from
  // `additionalBonus`.
  const gift = useSelector(getGiftsChosenSelector('additional_bonus'));

  // `cashBonus` contains whole units, `additionalBonus` hundredths.
  const [missingDeposit = 0, bonusAmount = 0] = cashBonus ?? [];
  // Without a gift or a description both names are undefined. The text then falls back from the
  // subtitle to the title and finally to a translated "additional bonus"; because of `||`, an
  // empty string is skipped too.
  const { subtitle, title } = gift?.image_description ?? {};
  // One element serves both placeholders, since `Trans` puts the content of each numbered tag into
  // a copy. The keys 1 and 3 below must match the tags in `i18nKey`, or the words lose their bold
  // style.
  const bold = <Typography strong />;
  return (
    <Notification kind="brand-color-1-500" labelIcon="gift">
      <View style={stylesBase.row}>
        {(cashBonus || additionalBonus) && (
          <View style={stylesBase.lines}>
            {cashBonus && (
              <AlertText size="sm" align="center" kind="primary-1-500">
                <Trans
                  i18nKey="Add <1>{{from}}</1> to get additional <3>{{toGet}}</3> bonus"
                  values={{
                    from: getAmount({ value: toHundredths(missingDeposit), currency }),
                    toGet: getAmount({ value: toHundredths(bonusAmount), currency }),
                  }}
                  components={{ 1: bold, 3: bold }}
                />
              </AlertText>
            )}
            {additionalBonus && (
              <AlertText size="sm" align="center" kind="primary-1-500">
                <Trans
                  i18nKey="Add <1>{{amount}}</1> to activate <3>{{bonus}}</3>"
                  values={{
                    amount: getAmount({ value: additionalBonus, currency }),
                    bonus: (subtitle || title || t('additional bonus')).toLowerCase(),
                  }}
                  components={{ 1: bold, 3: bold }}
                />
              </AlertText>
            )}
          </View>
        )}
        <ButtonBox accessibilityLabel={t('Close')} onPress={close}>
          <Icon name="close" size={24} color="primary-1-500" />
        </ButtonBox>
      </View>
    </Notification>
  );
}

/**
 * `flex: 1` gives the lines the width that the close button leaves, so long texts wrap instead of
 * pushing the button out of the row.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  lines: { flex: 1, alignItems: 'center', gap: 4 },
});
