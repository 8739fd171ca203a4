import { useMemo } from 'react';
import { Trans } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePickByLang } from '@/core/language/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ServerHtml } from '@/ui/html';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { Tooltip } from '@/ui/tooltip';
import { Link, Typography } from '@/ui/typography';
import { useAchievementsMessages } from '../messages';
import { getAchievementDescription, getGeneralAchievements } from '../selectors';
import { AchievementElement } from './AchievementElement';

/** Shows the achievements that don't belong to a game, and a description of all achievements. */
export function AchievementGeneral() {
  const pick = usePickByLang();
  const { welcomeAchievements, general, monthly } = useAchievementsMessages();
  const texts = useSelector(getAchievementDescription);
  const achievements = useSelector(useMemo(getGeneralAchievements, []));
  const renderSection = (title: string, text?: Parameters<typeof pick>[0]) =>
    pick(text) && (
      <>
        <Typography kind="primary-1-300" style={stylesBase.subheading}>{`${title}:`}</Typography>
        <ServerHtml kind="primary-1-400" html={unescapeHtml(pick(text))} />
      </>
    );

  return (
    <>
      <HorizontalScroll>
        {achievements.map(({ id, description, image, isAchieved, isCombo, comboCount }) => (
          <View key={id} style={stylesBase.slot}>
            <Tooltip content={pick(description)} placement="top" color="dark" padding="s">
              {/* A combo with a `comboCount` also counts as achieved. */}
              <AchievementElement image={image.original} isActiveImg={isAchieved || Boolean(isCombo && comboCount)} />
            </Tooltip>
          </View>
        ))}
      </HorizontalScroll>
      <View style={stylesBase.texts}>
        <Typography role="heading" size="lg" kind="primary-1-600" style={stylesBase.welcome}>
          {welcomeAchievements}
        </Typography>
        <ServerHtml kind="primary-1-400" html={unescapeHtml(pick(texts?.why_to_collect))} />
        {renderSection(general, texts?.general)}
        {renderSection(monthly, texts?.monthly)}
        <Typography kind="primary-1-400" style={stylesBase.subheading}>
          <Trans
            i18nKey="See <2>full T&C</2> for more info."
            components={{ 2: <Link underline={false} to="/termsandconditions" /> }}
          />
        </Typography>
      </View>
    </>
  );
}

const stylesBase = StyleSheet.create({
  slot: { width: 100, height: 128, marginHorizontal: 8 },
  texts: { marginHorizontal: 8 },
  welcome: { marginBottom: 12 },
  subheading: { marginTop: 24, marginBottom: 16 },
});
