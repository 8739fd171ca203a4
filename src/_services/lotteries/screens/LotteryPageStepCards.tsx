import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailsTitle } from '@/_services/promotions/screens/details/DetailsTitle';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon, type IconName } from '@/ui/icon';
import { ExternalLink, Typography } from '@/ui/typography';

const SERVICE = 'RANDOM.ORG';

/** Explains in four steps how a lottery works. */
export function LotteryPageStepCards({ isRandomOrg }: { isRandomOrg?: boolean }) {
  const { t } = useTranslation();
  const drawDescription = t('The draw process is clear and you can check if any of your tickets won.');
  return (
    <View style={stylesBase.steps}>
      <DetailsTitle size="lg">{t('How it works')}</DetailsTitle>
      <StepCard icon="bet" title={t('Make bets')}>
        {t(
          'Participating in the lottery is super easy. Enjoy playing your favourite games and as you make bets you will receive lottery tickets.',
        )}
      </StepCard>
      <StepCard icon="ticket" title={t('Collect lottery tickets')}>
        {t(
          'The more you wager, the more tickets you get. If you reach daily tickets’ limit, come back the next day to collect more.',
        )}
      </StepCard>
      <StepCard icon="check" title={t('Check the draw')}>
        {isRandomOrg ? (
          <Typography>
            {`${t('The winning tickets are randomly picked by')} `}
            <ExternalLink url="https://www.random.org">{SERVICE}</ExternalLink>
            {`. ${drawDescription}`}
          </Typography>
        ) : (
          t(
            'The winning tickets are picked randomly. The draw process is clear and you can check if any of your tickets won.',
          )
        )}
      </StepCard>
      <StepCard icon="prize" title={t('Get your prize')}>
        {t('If you got a lucky ticket the prize is yours and it will appear in the Promo section of your account.')}
      </StepCard>
    </View>
  );
}

function StepCard({ icon, title, children }: { icon: IconName; title: string; children: ReactNode }) {
  return (
    <View style={stylesBase.step}>
      <Icon name={icon} size={32} />
      <View style={stylesBase.text}>
        <Typography strong>{title}</Typography>
        <Typography size="sm">{children}</Typography>
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  steps: { gap: 16, paddingHorizontal: 8 },
  step: { flexDirection: 'row', gap: 16 },
  text: { flex: 1, gap: 4 },
});
