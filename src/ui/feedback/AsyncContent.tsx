import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { onNetworkBack } from '@/platform/reachability';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { Preloader } from './Preloader';

export interface AsyncContentProps {
  status: ERequestStatus;
  retry: () => void;
  /** By default the request is also repeated when the network is back. A payment must not be. */
  waitsForPress?: boolean;
  /** Whether there is nothing to show yet, so that a placeholder replaces the children. */
  isBlank?: boolean;
  /** Placeholder for a request that succeeded but returned nothing. */
  empty?: ReactNode;
  /** Style of the placeholders. Give them the content's size, so that the layout doesn't jump. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shows the content of a request, or its loading, error and empty states. */
export function AsyncContent({
  status,
  retry,
  waitsForPress,
  isBlank = false,
  empty,
  style,
  children,
}: AsyncContentProps) {
  if (!isBlank) return children;
  switch (status) {
    case ERequestStatus.REJECTED:
      return <LoadingFailed retry={retry} waitsForPress={waitsForPress} style={style} />;
    case ERequestStatus.FULFILLED:
      return typeof empty === 'string' ? <EmptyNotice text={empty} style={style} /> : empty;
    default:
      return <Preloader style={[stylesBase.waiting, style]} />;
  }
}

export function LoadingFailed({
  retry,
  waitsForPress,
  style,
}: Pick<AsyncContentProps, 'retry' | 'waitsForPress' | 'style'>) {
  const { t } = useTranslation();
  const retryNow = useEffectEvent(retry);
  useEffect(() => (waitsForPress ? undefined : onNetworkBack(() => retryNow())), [waitsForPress]);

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
