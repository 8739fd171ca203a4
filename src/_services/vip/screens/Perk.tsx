import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AchievementElement } from '@/_services/game/achievements/screens/AchievementElement';
import { Amount } from '@/_services/user/amount';
import { getInitDataDefaultLangSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { parseImage } from '@/core/media/mediaParseHelpers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { ButtonBox } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { IconBox } from '@/ui/icon-box';
import { ProgressBar } from '@/ui/progress';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { usePerk } from '../hooks';
import { useVipMessages } from '../messages';
import { EVipModalNames, useVipModal } from '../modals';

/** The player's VIP status and progress to the next one. */
export function Perk() {
  const { myStatus, playerPerksDescription, perk_info } = useVipMessages();
  const { status, targetAmount, amount = 0, currency, request } = usePerk();
  const max = targetAmount ?? 0;
  // Players without a status have no target amount, even when everything has loaded.
  const isNotLoaded = targetAmount === undefined && request.status !== ERequestStatus.FULFILLED;
  const showInfo = useVipModal(EVipModalNames.myVipPerkInfo);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const defaultLang = useSelector(getInitDataDefaultLangSelector) ?? '';
  const lang = useLang() ?? '';

  const { name, color, active_icon_id, gifts } = status ?? {};
  const milestones = (gifts ?? []).map(({ percent }, id) => ({
    id,
    value: (max * percent) / 100,
    icon: 'present' as const,
  }));
  const renderAmount = (value: number) => <Amount value={value} currency={currency} />;
  return (
    <AsyncContent {...request} isBlank={isNotLoaded} style={stylesBase.waiting}>
      <View style={stylesBase.perk}>
        <View style={stylesBase.title}>
          <Typography size="xl" kind="primary-1-600">{`${myStatus}:`}</Typography>
          <Typography size="xl" kind={(color as ColorToken) || 'secondary-17'}>
            {name?.[lang] || name?.[defaultLang]}
          </Typography>
          <ButtonBox accessibilityLabel={perk_info} onPress={() => showInfo()}>
            <IconBox icon="information" size="s" kind="info" radial />
          </ButtonBox>
        </View>
        {active_icon_id && <AchievementElement image={parseImage(active_icon_id, '200x200', mediaUrl).original} />}
        <ProgressBar
          label={myStatus}
          size="full"
          withTitles
          withMainTitle={false}
          max={max}
          current={Math.min(amount, max)}
          list={milestones}
          renderMaxValue={(value) => (
            <Typography size="xs" kind="primary-1-300">
              {renderAmount(value)}
            </Typography>
          )}
          renderCurrentValue={renderAmount}
          style={stylesBase.progress}
        />
        <Typography role="link" size="sm" kind="brand-color-3-500" onPress={() => go('/statuses')}>
          {playerPerksDescription}
        </Typography>
      </View>
    </AsyncContent>
  );
}

const stylesBase = StyleSheet.create({
  waiting: { minHeight: 240 },
  perk: { alignItems: 'center', gap: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Space for the bubble with the current amount.
  progress: { marginTop: 20 },
});
