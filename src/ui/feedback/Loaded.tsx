import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { onNetworkBack } from '@/platform/reachability';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { Preloader } from './Preloader';

export interface LoadedProps {
  status: ERequestStatus;
  /** Asks again, when the player wants it. */
  retry: () => void;
  /** Nothing is there to be shown. What is there stays while newer content is on its way, or fails to come. */
  isEmpty?: boolean;
  /** Stands in the content's place when the server has none: a text, or an element. */
  empty?: ReactNode;
  /** The room that the content will take, so that nothing jumps when it comes. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Content that the server has to send first: a page, a row, a window's body, or the next part of a list. */
export function Loaded({ status, retry, isEmpty = false, empty, style, children }: LoadedProps) {
  if (!isEmpty) return children;
  switch (status) {
    case ERequestStatus.REJECTED:
      return <LoadingFailed retry={retry} style={style} />;
    case ERequestStatus.FULFILLED:
      return typeof empty === 'string' ? <EmptyNotice text={empty} style={style} /> : empty;
    default:
      return <Preloader style={[stylesBase.waiting, style]} />;
  }
}

/** Stands where content would, and lets the player ask for it again. It asks by itself once a lost network is back. */
export function LoadingFailed({ retry, style }: Pick<LoadedProps, 'retry' | 'style'>) {
  const { t } = useTranslation();
  const askAgain = useEffectEvent(retry);
  useEffect(() => onNetworkBack(() => askAgain()), []);

  return (
    <View role="alert" style={[stylesBase.notice, style]}>
      <Typography align="center">{t('Uh oh! Something went wrong')}</Typography>
      <Button kind="primary1" text={t('Try again')} onPress={retry} />
    </View>
  );
}

function EmptyNotice({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View role="status" style={[stylesBase.notice, style]}>
      <Typography align="center">{text}</Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  waiting: { backgroundColor: 'transparent' },
  notice: { minHeight: 148, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
});
