import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/ui/feedback';
import { FoldArrow } from '@/ui/icon';
import { type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { TooltipSurface } from '@/ui/tooltip';
import { SelectBoxContext } from './SelectBoxContext';

interface SelectBoxProps {
  /** The chosen option. Its owner keeps it. */
  value?: string;
  open: boolean;
  /** What was chosen is being saved. */
  isBusy?: boolean;
  onChangeOpen: (isOpen: boolean) => void;
  onChange: (value: string) => void;
  accessibilityLabel: string;
  /** The content of the closed box. */
  renderValue: () => ReactNode;
  /** What the panel holds; without it the options alone. */
  renderDropdown?: (parts: { optionsNode: ReactNode; hr: ReactNode; close: () => void }) => ReactNode;
  stylesChildrenContainer?: StyleProp<ViewStyle>;
  /** The options. */
  children: ReactNode;
}

/** A small box with a panel of options that points at it. */
export function SelectBox({
  value,
  open,
  isBusy = false,
  onChangeOpen,
  onChange,
  accessibilityLabel,
  renderValue,
  renderDropdown = ({ optionsNode }) => optionsNode,
  stylesChildrenContainer,
  children,
}: SelectBoxProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { colors } = useTheme();
  const button = useRef<View>(null);

  const close = () => onChangeOpen(false);
  const choose = (chosen: string) => {
    close();
    if (chosen !== value) onChange(chosen);
  };

  const optionsNode = (
    <ScrollView nestedScrollEnabled style={stylesChildrenContainer} accessibilityRole="radiogroup">
      {children}
    </ScrollView>
  );
  const hr = <View style={[stylesBase.hr, themed.hr]} />;

  return (
    <>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-expanded={open}
        aria-busy={isBusy || undefined}
        disabled={isBusy}
        hitSlop={6}
        style={({ pressed }) => [stylesBase.button, themed.ground, pressed && stylesBase.pressed]}
        onPress={() => onChangeOpen(!open)}
      >
        <View style={isBusy && stylesBase.waiting}>{renderValue()}</View>
        <View style={stylesBase.arrow}>
          <FoldArrow isOpen={open} size={12} color="primary-1-300" />
        </View>
        {isBusy && <Spinner />}
      </Pressable>
      <TooltipSurface
        anchor={button}
        visible={open}
        placement="bottom"
        color={colors['secondary-2']}
        contentStyle={stylesBase.panel}
        onClose={close}
      >
        <SelectBoxContext value={{ value, choose }}>{renderDropdown({ optionsNode, hr, close })}</SelectBoxContext>
      </TooltipSurface>
    </>
  );
}

const stylesBase = StyleSheet.create({
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingLeft: 8,
    paddingRight: 26,
    borderRadius: 4,
  },
  pressed: { opacity: 0.6 },
  // The box keeps its width.
  waiting: { opacity: 0 },
  arrow: { position: 'absolute', right: 10 },
  panel: { minWidth: 200, paddingHorizontal: 12 },
  hr: { height: 1, marginVertical: 8 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  ground: { backgroundColor: colors['secondary-2'] },
  hr: { backgroundColor: colors['primary-1-200'] },
});
