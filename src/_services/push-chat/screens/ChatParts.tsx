/*
 * Layout pieces for the chat dialog: the panel with its header, body and footer, the empty state,
 * and the bubbles with their title row. They hold no state and dispatch nothing; callers supply
 * the content. Sizes and positions come from the static `stylesBase`, colours and shadows from
 * `getStylesTheme`, and a piece that needs both merges them with the caller's style last.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';

/**
 * `ref` is an ordinary prop here and reaches the `View` through `{...rest}`. The message lists
 * rely on this to locate their bubbles.
 */
type PartProps = ViewProps & { ref?: Ref<View> };

/** The dialog's panel. The other components are its parts. */
export function Chat({ isEmpty = false, style, ...rest }: PartProps & { isEmpty?: boolean }) {
  const themed = useStylesTheme(getStylesTheme);
  // An empty panel has its maximum height lowered from 430 to 272, which equals its minimum, so
  // its height is fixed. `emptyPanel` has to come after `panel` to override it.
  return <View {...rest} style={[stylesBase.panel, themed.panel, isEmpty && stylesBase.emptyPanel, style]} />;
}

/**
 * The close icon is positioned absolutely, so it takes no room from the children, and its `zIndex`
 * keeps it above them. It also stays outside `LimitTextScale`.
 */
export function ChatHeader({ closeIcon, children, style, ...rest }: PartProps & { closeIcon: ReactNode }) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.header, themed.header, style]}>
      <View style={stylesBase.close}>{closeIcon}</View>
      <LimitTextScale>{children}</LimitTextScale>
    </View>
  );
}

export const ChatBody = ({ style, ...rest }: PartProps) => <View {...rest} style={[stylesBase.body, style]} />;

export function ChatFooter({ children }: { children: ReactNode }) {
  const themed = useStylesTheme(getStylesTheme);
  return <View style={[stylesBase.footer, themed.footer]}>{children}</View>;
}

/**
 * The "status" role lets screen readers announce the text without moving the focus.
 */
export const ChatEmpty = ({ text }: { text: string }) => (
  <View role="status" style={stylesBase.empty}>
    <Icon name="chat" size={40} color="brand-color-3-500" />
    <Typography strong kind="primary-1-300" align="center">
      {text}
    </Typography>
  </View>
);

/**
 * Each `kind` and `align` is also a key in the style objects below, so a new value needs an entry
 * in `getStylesTheme` or `stylesBase`.
 */
interface BubbleProps extends PartProps {
  kind?: 'default' | 'info' | 'secondary';
  align?: 'left' | 'right' | 'center';
}

export function ChatBubble({ kind = 'default', align = 'center', style, ...rest }: BubbleProps) {
  const themed = useStylesTheme(getStylesTheme);
  return <View {...rest} style={[stylesBase.bubble, stylesBase[align], themed[kind], style]} />;
}

interface ChatMessageTitleProps {
  name: ReactNode;
  label?: ReactNode;
  isOnline?: boolean;
}

/**
 * The automatic left margin of `label` pushes it to the far end of the row, while the name and the
 * dot stay together at the start.
 */
export function ChatMessageTitle({ name, label, isOnline = false }: ChatMessageTitleProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={stylesBase.title}>
      <LimitTextScale>
        {name}
        {isOnline && <View style={[stylesBase.dot, themed.dot]} />}
        <View style={stylesBase.label}>{label}</View>
      </LimitTextScale>
    </View>
  );
}

/**
 * Left and right bubbles have one square bottom corner, on the side they are aligned to.
 */
const stylesBase = StyleSheet.create({
  panel: { width: 360, maxWidth: '100%', flex: 1, minHeight: 272, maxHeight: 430, borderRadius: 6 },
  emptyPanel: { maxHeight: 272 },
  header: { minHeight: 64, justifyContent: 'flex-end', borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  close: { position: 'absolute', top: 8, right: 8, zIndex: 1 },
  body: { flex: 1, padding: 8, overflow: 'hidden' },
  footer: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8, borderTopWidth: 1 },
  empty: { flex: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  bubble: { minWidth: 160, padding: 8, marginBottom: 8, borderRadius: 8 },
  left: { maxWidth: 332, alignSelf: 'flex-start', borderBottomLeftRadius: 0 },
  right: { maxWidth: 300, alignSelf: 'flex-end', borderBottomRightRadius: 0 },
  center: { alignSelf: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { marginLeft: 'auto' },
});

/**
 * `default` is empty but has to exist, because `ChatBubble` looks up its colours by `kind`.
 */
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  panel: { ...shadows['shadow-1'], backgroundColor: colors['secondary-4'] },
  header: { backgroundColor: colors['brand-color-3-300'] },
  footer: { borderColor: colors['primary-1-200'] },
  default: {},
  info: { backgroundColor: colors['brand-color-3-300'] },
  secondary: { backgroundColor: colors['primary-1-100'] },
  dot: { backgroundColor: colors['success-500'] },
});
