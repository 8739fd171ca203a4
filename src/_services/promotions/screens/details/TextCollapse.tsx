/*
 * Puts a pressable header above content that it shows or hides. The open state lives in the
 * component, so it is lost on unmounting and callers can't set it.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { ServerHtml } from '@/ui/html';
import { FoldArrow } from '@/ui/icon';
import { Typography } from '@/ui/typography';

interface TextCollapseProps extends ViewProps {
  title: string;
  /** HTML from the server, shown instead of the children. */
  html?: string;
  children?: ReactNode;
}

/** Collapsible section. Renders nothing if it has no content. */
export function TextCollapse({ title, html, children, style, ...rest }: TextCollapseProps) {
  // Sections start open, so the content can be read without a press.
  const [isOpen, setOpen] = useState(true);
  // An empty `html` counts as missing, so the children are shown in its place. The check comes
  // after `useState` because hooks must run on every render.
  if (!html && !children) return null;
  return (
    <View {...rest} style={[stylesBase.section, style]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={({ pressed }) => [stylesBase.header, pressed && stylesBase.pressed]}
        onPress={() => setOpen(!isOpen)}
      >
        <Typography size="xl" align="center" kind="primary-1-600" style={stylesBase.title}>
          {title}
        </Typography>
        <FoldArrow isOpen={isOpen} size={10} color="primary-1-300" />
      </Pressable>
      {isOpen && (html ? <ServerHtml html={html} /> : children)}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the arrow out of the row.
 */
const stylesBase = StyleSheet.create({
  section: { gap: 8 },
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
});
