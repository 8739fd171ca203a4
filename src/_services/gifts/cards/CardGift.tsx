import { cloneElement, isValidElement, type ReactElement, type ReactNode, type Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** Props that the card passes to its child, the picture. */
interface MediaProps {
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
}

export interface CardGiftProps {
  ref?: Ref<View>;
  size?: 's' | 'm';
  isSelected?: boolean;
  /** For a gift that can't be used now. Its checkbox can still be pressed. */
  disabled?: boolean;
  /** Dims the card and disables its checkbox while the gifts load. */
  isWaiting?: boolean;
  /** Shows that the card can be selected. */
  outline?: boolean;
  /** Button in the top right corner. */
  action?: ReactNode;
  onToggle?: () => void;
  /** Accessibility label of the checkbox. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function CardGift({
  ref,
  size = 'm',
  isSelected = false,
  disabled = false,
  isWaiting = false,
  outline = false,
  action,
  onToggle,
  label,
  style,
  children,
}: CardGiftProps) {
  const themed = useStylesTheme(getStylesTheme);
  const state = getState({ size, isSelected, disabled, outline });
  const mediaProps: MediaProps = { style: stylesBase[`cardGiftMedia_${size}`], isDisabled: disabled };
  return (
    <View ref={ref} style={[stylesBase.frame, state && themed[state], isWaiting && stylesBase.waiting, style]}>
      {action && (
        <View style={[stylesBase.action, (disabled || size === 's') && stylesBase.actionOutside]}>{action}</View>
      )}
      {isValidElement(children) && cloneElement(children as ReactElement<MediaProps>, mediaProps)}
      {state && (
        <ButtonBox
          accessibilityRole="checkbox"
          accessibilityLabel={label}
          aria-checked={state === 'selected'}
          disabled={isWaiting}
          hitSlop={null}
          onPress={onToggle}
          style={stylesBase.mark}
        >
          {state === 'selected' ? (
            <View style={[stylesBase.filled, themed.filled]}>
              <Icon name="confirm" size={16} color="secondary-17" />
            </View>
          ) : (
            <View style={[stylesBase.empty, themed.empty]} />
          )}
        </ButtonBox>
      )}
    </View>
  );
}

function getState({ size, isSelected, disabled, outline }: CardGiftProps) {
  if (size === 's') return undefined;
  if (isSelected && !disabled) return 'selected';
  return outline ? 'outlined' : undefined;
}

const stylesBase = StyleSheet.create({
  frame: { alignItems: 'center', borderWidth: 2, borderColor: 'transparent', borderRadius: 6, paddingHorizontal: 8 },
  waiting: { opacity: 0.6 },
  action: { position: 'absolute', top: 4, right: 4, zIndex: 1 },
  actionOutside: { top: -8, right: -8 },
  cardGiftMedia_s: { margin: 0, height: 150 },
  cardGiftMedia_m: { margin: 10, height: 150 },
  // Covers the card, so that a press anywhere selects it.
  mark: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 4 },
  filled: { borderRadius: 8 },
  empty: { width: 14, height: 14, borderWidth: 1, borderRadius: 7 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  selected: { borderColor: colors['brand-color-2-500'] },
  outlined: { borderColor: colors['primary-1-300'] },
  filled: { backgroundColor: colors['success-500'] },
  empty: { borderColor: colors['primary-1-300'] },
});
