import { useSelector } from 'react-redux';
import { PrizeView } from '@/_services/promotions/cards/PrizeView';
import { useCompetitionFetch } from '@/_services/promotions/hooks';
import { CompetitionBanner } from '@/_services/promotions/screens/details/CompetitionBanner';
import { DetailsInfo, type InfoRow } from '@/_services/promotions/screens/details/DetailsInfo';
import { DetailsPage } from '@/_services/promotions/screens/details/DetailsPage';
import { PreviousRounds } from '@/_services/promotions/screens/details/PreviousRounds';
import { TextCollapse } from '@/_services/promotions/screens/details/TextCollapse';
import { Amount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { countNoun } from '@/core/language/countNoun';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { useRouteParams } from '@/core/routing/params';
import { AsyncContent } from '@/ui/feedback';
import { ExternalLink, Typography } from '@/ui/typography';
import { getLotteryDetails } from '../actions';
import { getLotteryBySlugSelect } from '../selectors';
import type { Lottery } from '../types';
import { LotteryPageCardsTicket } from './LotteryPageCardsTicket';
import { LotteryPageStepCards } from './LotteryPageStepCards';

export function LotteryPage() {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { slug = '', date } = useRouteParams();
  const roundSlug = `${slug}/${date}`;
  const lottery = useSelector(getLotteryBySlugSelect(roundSlug));
  // Without a date, the request redirects to the page of the round that the server chooses.
  const request = useCompetitionFetch(getLotteryDetails(slug, date), lottery);

  if (!lottery) {
    return (
      <DetailsPage>
        <AsyncContent {...request} isBlank />
      </DetailsPage>
    );
  }
  return (
    <DetailsPage>
      <LotteryPageMainBanner lottery={lottery} />
      <LotteryPageCardsTicket lottery={lottery} />
      <LotteryPageDetailsInfo lottery={lottery} />
      <LotteryPageStepCards isRandomOrg={lottery.isRandomOrg} />
      <TextCollapse title={t('Lottery rules')} html={pick(lottery.description)} />
      {lottery.previousRounds.length > 0 && (
        <TextCollapse title={`${t('Finished lotteries')}:`}>
          <LotteryPageRounds rounds={lottery.previousRounds} />
        </TextCollapse>
      )}
    </DetailsPage>
  );
}

function LotteryPageMainBanner({ lottery }: { lottery: Lottery }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { currentState, userTotalWin } = lottery;
  // The server may send "0" as a text.
  const hasWon = Boolean(userTotalWin) && Number(userTotalWin) !== 0;
  return (
    <CompetitionBanner
      competition={lottery}
      title={pick(lottery.name)}
      prize={lottery.prizeFundAmount || lottery.prizeFund}
      descriptionName={t('Prize Fund')}
      descriptionSubtitle={
        currentState === 'finished'
          ? countNoun(t, lottery.totalWinners, 'winner', 'winners')
          : countNoun(t, lottery.maxWinners, 'prize', 'prizes')
      }
      countdownTitle={`${t('Round')} ${currentState === 'active' ? t('ends in') : t('starts in')}:`}
      completedSubtitle={
        hasWon ? (
          <>
            <Typography size="sm" align="center" kind="secondary-13">{`${t('Your wins')}:`}</Typography>
            <Typography size="lg" strong align="center" kind="success-500">
              <PrizeView prize={userTotalWin} />
            </Typography>
          </>
        ) : undefined
      }
    />
  );
}

function LotteryPageDetailsInfo({ lottery }: { lottery: Lottery }) {
  const { t } = useTranslation();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  const isFinished = lottery.currentState === 'finished';
  const rows: (InfoRow | false | undefined)[] = [
    [`${isFinished ? t('Winners') : t('Prizes')}:`, isFinished ? lottery.totalWinners : lottery.maxWinners],
    // Without an amount, the banner already names the prizes.
    !!lottery.prizeFundAmount && [`${t('Each prize')}:`, <PrizeView key="prize" prize={lottery.prize} />],
    // This row stays even without a value.
    [`${t('Max tickets per day')}:`, lottery.maxDailyTickets || ''],
    [`${t('Ticket price')}:`, <Amount key="price" value={lottery.ticketPrice} currency={gameCurrency} />],
    lottery.isRandomOrg && [
      `${t('Draw at RANDOM.ORG')}:`,
      lottery.randomOrgDrawLink ? (
        <ExternalLink key="draw" url={lottery.randomOrgDrawLink}>
          {t('link')}
        </ExternalLink>
      ) : (
        t('after the draw')
      ),
    ],
  ];
  return <DetailsInfo title={t('Lottery info')} rows={rows.filter((row) => !!row)} />;
}

const LotteryPageRounds = ({ rounds }: { rounds: Lottery['previousRounds'] }) => (
  <PreviousRounds path="/lotteries" rounds={rounds} />
);
