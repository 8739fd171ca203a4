import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

export type HintKind = 'default' | 'success' | 'warning' | 'error';

export const MIN_HINT_HEIGHT = 128;

interface HintMessageProps extends ViewProps {
  ref?: Ref<View>;
  kind?: HintKind;
  aside?: ReactNode;
}

export function HintMessage({ kind = 'default', aside, style, children, ...rest }: HintMessageProps) {
  const { border } = useStylesTheme(getStylesTheme)[kind];
  return (
    <View {...rest} style={[stylesBase.message, border, style]}>
      {aside && <View>{aside}</View>}
      <View style={stylesBase.main}>{children}</View>
    </View>
  );
}

export function HintMessageIcon({ kind = 'error', style, ...rest }: Omit<HintMessageProps, 'aside'>) {
  const { fill } = useStylesTheme(getStylesTheme)[kind];
  return <View {...rest} style={[stylesBase.icon, fill, style]} />;
}

export function HintMessageHeader({ style, ...rest }: ViewProps & { ref?: Ref<View> }) {
  return <View {...rest} style={[stylesBase.header, style]} />;
}

export function HintMessageFooter(props: ViewProps & { ref?: Ref<View> }) {
  return <View {...props} />;
}

export function HintMessageAction({ style, ...rest }: ViewProps & { ref?: Ref<View> }) {
  return <View {...rest} style={[stylesBase.action, style]} />;
}

interface HintListProps extends ViewProps {
  ref?: Ref<View>;
  /** `error` marks a missing item. */
  items: { text: string; error: boolean }[];
}

export function HintList({ items, style, ...rest }: HintListProps) {
  return (
    <View {...rest} style={[stylesBase.list, style]}>
      {items.map(({ text, error }) => {
        const color = error ? 'error-500' : 'success-500';
        return (
          <View key={text} style={stylesBase.item}>
            <Icon name={error ? 'close' : 'checkmark'} size={16} color={color} />
            <Typography kind={color}>{text}</Typography>
          </View>
        );
      })}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  message: {
    flexDirection: 'row',
    gap: 12,
    maxWidth: 480,
    minHeight: MIN_HINT_HEIGHT,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
  },
  main: { flexShrink: 1, flexGrow: 1, gap: 8 },
  icon: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  header: { gap: 2 },
  action: { alignItems: 'flex-start' },
  list: { gap: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});

const getStylesTheme = ({ colors }: Theme) => {
  const getColorStyles = (color: string) => ({ border: { borderColor: color }, fill: { backgroundColor: color } });
  return {
    default: getColorStyles(colors['primary-1-200']),
    success: getColorStyles(colors['success-500']),
    warning: getColorStyles(colors['warning-500']),
    error: getColorStyles(colors['error-500']),
  };
};
