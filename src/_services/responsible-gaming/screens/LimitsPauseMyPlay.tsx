import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCasinoLimits } from '@/_services/user/selectors';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button, ButtonText } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { setUserLimitsAction } from '../actions';
import { convertToLocalTimeInMs } from '../dates';
import { usePauseMyPlayTranslationMessages } from '../messages';
import { LabelledCounter, LimitsCounter } from './LimitsCounter';
import { stylesLimits } from './stylesLimits';

export function LimitsPauseMyPlay() {
  const messages = usePauseMyPlayTranslationMessages();
  const dispatchAndWait = useDispatchAndWait();
  const limits = useSelector(getCasinoLimits);
  /** End of a pause that ran out while this page is open. The store still contains it, as the server sends no event. */
  const [expiredEnd, setExpiredEnd] = useState<number>();
  if (!limits) return null;

  const pauseEnd = convertToLocalTimeInMs(limits.pause_my_play_until_date);
  const coolOffEnd = convertToLocalTimeInMs(limits.pause_my_play_cool_off_date);
  const isPaused = Boolean(limits.pause_my_play) && pauseEnd !== expiredEnd;
  const setPaused = (value: boolean) => dispatchAndWait(setUserLimitsAction({ key: 'pause_my_play', value }));

  return (
    <View style={stylesLimits.page}>
      <Typography size="lg">{messages.subtitle}</Typography>
      <Typography>{messages.description}</Typography>
      {isPaused && pauseEnd > 0 && (
        <LabelledCounter
          // Each end time needs a new counter: one that has ended doesn't show its label again.
          key={pauseEnd}
          label={messages.warning}
          endTime={pauseEnd}
          onCounterEnd={() => setExpiredEnd(pauseEnd)}
        />
      )}
      {/* The player can end the pause from `coolOffEnd` on. Without that date, the button offers a new pause. */}
      {isPaused && coolOffEnd > 0 ? (
        <LimitsPauseMyPlayButton
          // Each end time needs a new button too: one that is enabled stays enabled.
          key={coolOffEnd}
          endTime={coolOffEnd}
          text={messages.buttonTextUnpause}
          onHandleClick={() => setPaused(false)}
        />
      ) : (
        <LimitsPauseMyPlayButton endTime={0} text={messages.buttonTextPause} onHandleClick={() => setPaused(true)} />
      )}
    </View>
  );
}

interface LimitsPauseMyPlayButtonProps {
  /** Timestamp in ms until which the button is disabled; 0 if it is enabled. */
  endTime: number;
  text: string;
  onHandleClick: () => void;
}

export function LimitsPauseMyPlayButton({ endTime, text, onHandleClick }: LimitsPauseMyPlayButtonProps) {
  const [isWaiting, setWaiting] = useState(() => endTime > Date.now());
  return (
    <Button disabled={isWaiting} style={stylesLimits.button} onPress={onHandleClick}>
      <ButtonText>
        {text}
        {isWaiting && ' '}
        {isWaiting && <LimitsCounter endTime={endTime} inheritColor onCounterEnd={() => setWaiting(false)} />}
      </ButtonText>
    </Button>
  );
}
