/*
 * Draws the card of one active bonus: amount, countdown, wagering progress, terms and actions. The
 * card itself holds no state. `useActiveBonus` supplies the handlers and the removal status, the
 * `describe…` functions turn the bonus into texts, and the small layout components at the end
 * place them in rows. Parts that don't apply to a bonus are left out.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EFeatureFlags, EInitDataServices } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { go } from '@/core/routing/history';
import { Countdown } from '@/ui/countdown';
import { Busy } from '@/ui/feedback';
import { ServerHtml } from '@/ui/html';
import { IconBox } from '@/ui/icon-box';
import { ProgressBar } from '@/ui/progress';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Tooltip } from '@/ui/tooltip';
import { LimitTextScale, Typography } from '@/ui/typography';
import { useGiftMessages } from '../../messages';
import { NO_LIMIT } from '../../noLimit';
import { getWagered } from '../../wagering';
import { useWording } from '../../wording';
import { useActiveBonus } from '../hooks';
import type { ActiveBonus } from '../records';
import {
  describeMaxBet,
  describeMaxWithdrawal,
  describePenalty,
  describeRequirement,
  describeSportsRequirement,
} from '../terms';

interface BonusProps {
  bonus: ActiveBonus;
}

/**
 * Takes a bonus as the server sent it and decides which parts appear. A bonus without an end time
 * (0) has no countdown, unless it is paused, when `ttl` is shown instead. Progress appears only
 * once something was wagered, and until then the text for a pending bonus takes its place.
 */
export function ActiveBonusItem({ bonus }: BonusProps) {
  const texts = useGiftMessages();
  const wording = useWording();
  const { card } = useStylesTheme(getStylesTheme);
  // `isRemoving` stays true after the removal has succeeded, so the card is covered until the new
  // list drops it.
  const { handleGetPromoData, isRemoving, removeBonus, showBonusInfoModal } = useActiveBonus(bonus);
  // The link to game contributions depends on this service. Its path contains `wagering_setting`,
  // which is encoded there because a slash or a space in the name would change the route.
  const hasContributions = useSelector(getIsServiceEnabledSelector(EInitDataServices.CONTRIBUTION));
  const { bonus_amount, timestamp_till_end, freezed, ttl, wager_bets, description, wagering_setting } = bonus;
  // Formatted ahead of the markup because the length of the finished text, including any currency
  // sign and separators, picks the font size: 12 characters are still large, 13 are not.
  const amount = useAmount().getAmount({ value: bonus_amount });
  return (
    <LimitTextScale>
      <Busy isBusy={isRemoving} style={[stylesBase.card, card]}>
        <Row>
          <Labelled label={texts.bonusAmount}>
            {/* Smaller if long, since a wrapped number could be misread. */}
            <Typography size={amount.length > 12 ? 'm' : 'xl'}>{amount}</Typography>
          </Labelled>
          {(timestamp_till_end > 0 || freezed) && (
            <Countdown
              size="sm"
              title={texts.expiresIn}
              totalTime={timestamp_till_end}
              freezed={freezed}
              ttl={ttl}
              daysLabel={texts.d}
              hoursLabel={texts.h}
              minutesLabel={texts.m}
              secondsLabel={texts.s}
              onComplete={handleGetPromoData}
            />
          )}
        </Row>
        <Row>
          <Labelled label={texts.wageredFar}>
            {/* Wagered amounts are negative. */}
            {wager_bets < 0 ? <BonusProgress bonus={bonus} /> : <Typography>{texts.pending}</Typography>}
          </Labelled>
        </Row>
        {description ? (
          <Row>
            <Labelled label={texts.promotion}>
              <ServerHtml html={unescapeHtml(description)} kind="primary-1-600" />
            </Labelled>
          </Row>
        ) : null}
        <Row>
          <Labelled label={texts.wagering}>
            <Typography>{describeRequirement(bonus, wording)}</Typography>
          </Labelled>
          <BonusSportWearing bonus={bonus} />
        </Row>
        <Row>
          <BonusMaxBetDep bonus={bonus} />
          <BonusPenaltyDep bonus={bonus} />
        </Row>
        <Row isLast>
          <Action text={texts.removeBonus} onPress={removeBonus} />
          {bonus.wagering_setting_sports && <Action text={texts.sportWagering} onPress={showBonusInfoModal} />}
          {hasContributions && (
            <Action
              text={texts.gameContribution}
              onPress={() => go(`/games/contributions/${encodeURIComponent(wagering_setting)}`)}
            />
          )}
        </Row>
      </Busy>
    </LimitTextScale>
  );
}

/**
 * Shows the wagered amount against `wager_target`. With `wager_bets` of -3350 and a target of
 * 10000, `getWagered` gives 34 percent, and that figure is put behind the formatted amount.
 */
export function BonusProgress({ bonus }: BonusProps) {
  const { Wagered } = useGiftMessages();
  const { getAmount } = useAmount();
  // This check calls a hook itself, so it has to stay below the other hooks and run on each
  // render. No hook may follow it, since the early return would skip that one.
  if (!useUserIsLogged()) return null;
  // The percentage comes from `getWagered` and not from the bar, because it has its own rules for
  // rounding and for a target of 0.
  const { wagered, percent } = getWagered(bonus);
  const format = (value: number) => getAmount({ value });
  return (
    <ProgressBar
      label={Wagered}
      mode="mini"
      size="full"
      withTitles
      max={bonus.wager_target}
      current={wagered}
      renderMinValue={format}
      renderMaxValue={format}
      renderCurrentValue={(value) => `${format(value)} (${percent}%)`}
    />
  );
}

/**
 * Shows the wagering requirement for sports bets as a range, since the bets count differently. A
 * wager of 30 with multipliers 2 and 3 gives "x10 - x15". Without multipliers there is no
 * requirement, and nothing is drawn.
 */
export function BonusSportWearing({ bonus }: BonusProps) {
  const { sportWagering, sportWageringDescription } = useGiftMessages();
  const requirement = describeSportsRequirement(bonus, useWording());
  // This flag works in reverse: switching it on hides the requirement.
  const isHidden = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.ACT_10188_SPORT_WAGERING_SPT));
  if (!requirement || isHidden) return null;
  return (
    <Labelled
      label={sportWagering}
      hint={
        <Tooltip color="dark" content={sportWageringDescription}>
          <IconBox icon="information" kind="info" size="xs" radial />
        </Tooltip>
      }
    >
      <Typography>{requirement}</Typography>
    </Labelled>
  );
}

/**
 * Stacks the maximum bet above the maximum withdrawal in a single column of the row. The labels
 * come with the values, because a delayed bonus has another label for its maximum bet.
 */
export function BonusMaxBetDep({ bonus }: BonusProps) {
  const wording = useWording();
  const [betLabel, maxBet] = describeMaxBet(bonus, wording);
  // A delayed bonus has no maximum withdrawal and gives `undefined`. The empty array then leaves
  // the label undefined too, which skips the second block. A negative cap gives an empty value, so
  // its label stands alone.
  const [withdrawalLabel, maxWithdrawal] = describeMaxWithdrawal(bonus, wording) ?? [];
  return (
    <View style={stylesBase.terms}>
      <Labelled label={betLabel}>
        <Typography>{maxBet}</Typography>
      </Labelled>
      {withdrawalLabel && (
        <Labelled label={withdrawalLabel}>
          <Typography strong={maxWithdrawal === NO_LIMIT}>{maxWithdrawal}</Typography>
        </Labelled>
      )}
    </View>
  );
}

/**
 * The value can be a bare number such as "20", since the description doesn't say whether it is an
 * amount or a percentage.
 */
export function BonusPenaltyDep({ bonus }: BonusProps) {
  const { penalty } = useGiftMessages();
  return (
    <Labelled label={penalty}>
      <Typography>{describePenalty(bonus, useWording())}</Typography>
    </Labelled>
  );
}

/**
 * Gives each child an equal share of the width. Children that are `false` or `null` get no column,
 * so the others widen. A component that renders nothing is still an element and keeps its column:
 * if `BonusSportWearing` is empty, the requirement beside it stays at half width.
 */
function Row({ isLast = false, children }: { isLast?: boolean; children: ReactNode }) {
  const { divider } = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.row, isLast ? stylesBase.actions : [stylesBase.divided, divider]]}>
      {Children.map(children, (part) => (part ? <View style={stylesBase.part}>{part}</View> : null))}
    </View>
  );
}

/**
 * Adds the colon itself, so labels are passed without one. The optional hint sits beside the
 * label, not beside the value.
 */
function Labelled({ label, hint, children }: { label: string; hint?: ReactNode; children: ReactNode }) {
  return (
    <View>
      <View style={stylesBase.label}>
        <Typography size="sm" kind="primary-1-300">{`${label}:`}</Typography>
        {hint}
      </View>
      {children}
    </View>
  );
}

/**
 * A text link that is announced as a button. It has no busy state of its own, as the whole card is
 * covered during a removal.
 */
function Action({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Typography role="button" size="sm" align="center" kind="brand-color-3-500" onPress={onPress}>
      {text}
    </Typography>
  );
}

/**
 * Styles that don't depend on the theme, so they are created once for all cards.
 */
const stylesBase = StyleSheet.create({
  card: { flex: 1, alignSelf: 'flex-start', borderRadius: 8, marginHorizontal: 8 },
  row: { flexDirection: 'row', gap: 12, padding: 12 },
  divided: { borderBottomWidth: 1 },
  actions: { gap: 4 },
  part: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  terms: { gap: 8 },
});

/**
 * The colours and shadows, which change with the theme. `ActiveBonusItem` and `Row` each take
 * their part from it.
 */
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  card: { backgroundColor: colors['secondary-5'], ...shadows['pressed-kind-1'] },
  divider: { borderBottomColor: colors['primary-1-100'] },
});
