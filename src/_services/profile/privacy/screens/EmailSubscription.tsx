/*
 * Draws the e-mail part of the full privacy form: the service switch, followed by titled groups of
 * switches, some with a hint in a tooltip. `getGroups` describes the groups as data, and the
 * component turns each row into a `ValidatedToggler`. The switches read and write the surrounding
 * form by name, so no values pass through here.
 */
import { StyleSheet, View } from 'react-native';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Tooltip } from '@/ui/tooltip';
import { Typography } from '@/ui/typography';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';
import { ValidatedToggler } from './ValidatedToggler';

/**
 * Gets the same name as the switch. `usePrivacyForm` answers it from `disabled_groups` in the
 * store.
 */
interface EmailSubscriptionProps {
  isDisabled: (name: string) => boolean;
}

/** E-mail settings with a switch for each kind of e-mail. */
export function EmailSubscription({ isDisabled }: EmailSubscriptionProps) {
  const texts = usePrivacyPageTranslationMessages();
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" size="lg">
        {texts.emailSubscriptionTitle}
      </Typography>
      <ValidatedToggler name="service" label={texts.serviceEmailsTitle} disabled={isDisabled('service')} />
      {getGroups(texts).map(({ title, rows }) => (
        <View key={title} style={stylesBase.block}>
          <Typography strong>{title}:</Typography>
          {rows.map(([name, label, hint]) => (
            <View key={name} style={stylesBase.row}>
              <View style={stylesBase.toggler}>
                <ValidatedToggler name={name} label={label} disabled={isDisabled(name)} />
              </View>
              {hint && <Hint text={hint} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The name is a plain string, so the compiler doesn't notice a misspelt one.
 */
type Row = [name: string, label: string, hint?: string];

/**
 * Each name must equal a key of the stored subscriptions, since `createFullFormAction` reads the
 * form values by these keys. The titles serve as React keys, so they must differ in every
 * language. Rows without a hint, like those for promo, show no icon.
 */
const getGroups = (texts: ReturnType<typeof usePrivacyPageTranslationMessages>): { title: string; rows: Row[] }[] => [
  {
    title: texts.transactionalTitle,
    rows: [
      ['deposit', texts.transactionalDeposit, texts.transactionalDepositHint],
      ['withdraw', texts.transactionalWithdrawals, texts.transactionalWithdrawalsHint],
      ['cashback_rebate', texts.transactionalCashback, texts.transactionalCashbackHint],
    ],
  },
  {
    title: texts.tournamentsTitle,
    rows: [
      ['new_rounds', texts.tournamentsNewRounds, texts.tournamentsNewRoundsHint],
      ['winners', texts.tournamentsWinners, texts.tournamentsWinnersHint],
    ],
  },
  {
    title: texts.promoTitle,
    rows: [
      ['freespins', texts.promoFreeSpins],
      ['deposit_bonus', texts.promoDepositBonuses],
      ['non_deposit_bonus', texts.promoNoDepositBonuses],
      ['info_digest', texts.promoInfoDigest],
    ],
  },
];

/**
 * A component of its own, so the theme hook runs only for rows that have a hint.
 */
function Hint({ text }: { text: string }) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <Tooltip content={text} color="dark">
      <IconBox icon="information" size="xs" radial style={themed.hint} />
    </Tooltip>
  );
}

const stylesBase = StyleSheet.create({
  block: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  toggler: { flex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ hint: { backgroundColor: colors['primary-1-200'] } });
