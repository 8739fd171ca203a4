import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type EmbeddedPageProps, EmbeddedPage as Page } from '@/platform/webView';
import { LoadingFailed } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** An outside page inside the app. One that can't be loaded can be asked for again. */
export function EmbeddedPage(props: Omit<EmbeddedPageProps, 'onFailure'>) {
  const themed = useStylesTheme(getStylesTheme);
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return <LoadingFailed retry={() => setFailed(false)} style={[stylesBase.failure, themed.ground]} />;
  return <Page {...props} onFailure={() => setFailed(true)} />;
}

const stylesBase = StyleSheet.create({ failure: { flex: 1 } });

const getStylesTheme = ({ colors }: Theme) => ({ ground: { backgroundColor: colors['secondary-4'] } });
