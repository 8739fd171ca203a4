import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { getCasinoLimits } from '@/_services/user/selectors';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { setUserLimitsAction } from '../actions';
import { convertToLocalTimeInMs } from '../dates';
import { usePauseMyPlayTranslationMessages } from '../messages';
import { LimitsCounter, useTimeLeft } from './LimitsCounter';
import { stylesLimits } from './stylesLimits';

/** Delay, in ms, after which a pause has ended on the server, too. */
const END_DELAY = 1000;

export function LimitsPauseMyPlay() {
  const messages = usePauseMyPlayTranslationMessages();
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const limits = useSelector(getCasinoLimits);
  const delayedRefetch = useDelayedCall(END_DELAY);
  if (!limits) return null;

  const pauseEnd = convertToLocalTimeInMs(limits.pause_my_play_until_date);
  const coolOffEnd = convertToLocalTimeInMs(limits.pause_my_play_cool_off_date);
  const isPaused = Boolean(limits.pause_my_play);
  /** Whether the button ends the running pause, which is possible from `coolOffEnd` on. */
  const endsPause = isPaused && coolOffEnd > 0;
  const setPaused = (value: boolean) => dispatchAndWait(setUserLimitsAction({ key: 'pause_my_play', value }));

  return (
    <View style={stylesLimits.page}>
      <Typography size="lg">{messages.subtitle}</Typography>
      <Typography>{messages.description}</Typography>
      {isPaused && pauseEnd > 0 && (
        <LimitsCounter
          strong
          label={messages.warning}
          endTime={pauseEnd}
          // Only the server knows whether the pause is over: the phone's clock may be wrong.
          onCounterEnd={() =>
            delayedRefetch.call(() => dispatch(getUserInfoPartialAction(['casino_limits', 'currency'])))
          }
        />
      )}
      <LimitsPauseMyPlayButton
        endTime={endsPause ? coolOffEnd : 0}
        text={endsPause ? messages.buttonTextUnpause : messages.buttonTextPause}
        onHandleClick={() => setPaused(!endsPause)}
      />
      <MovedItemsGuard ids={[endsPause]} />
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
  const timeLeft = useTimeLeft(endTime);
  return (
    <Button
      disabled={timeLeft !== ''}
      style={stylesLimits.button}
      text={`${text} ${timeLeft}`.trim()}
      onPress={onHandleClick}
    />
  );
}
