/*
 * Draws two arrow buttons side by side, each of which works only while its handler is given. The
 * handler thus carries both the action and the permission: a caller that has reached the end of
 * its range passes undefined, and the arrow is dimmed and disabled.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';

export interface ForwardBackwardSwitcherProps extends ViewProps {
  /** Undefined disables the button. */
  onBackwardClick?: () => void;
  onForwardClick?: () => void;
}

export function ForwardBackwardSwitcher({
  onBackwardClick,
  onForwardClick,
  style,
  ...rest
}: ForwardBackwardSwitcherProps) {
  const { t } = useTranslation();
  return (
    <View {...rest} style={[stylesBase.row, style]}>
      <ButtonBox
        accessibilityLabel={t('Previous')}
        hitSlop={{ left: 14 }}
        disabled={!onBackwardClick}
        onPress={onBackwardClick}
        style={[stylesBase.arrow, !onBackwardClick && stylesBase.disabled]}
      >
        <Icon name="arrow-2" size={16} />
      </ButtonBox>
      <ButtonBox
        accessibilityLabel={t('Next')}
        hitSlop={{ right: 14 }}
        disabled={!onForwardClick}
        onPress={onForwardClick}
        style={[stylesBase.arrow, !onForwardClick && stylesBase.disabled]}
      >
        <Icon name="arrow-2" size={16} style={stylesBase.forward} />
      </ButtonBox>
    </View>
  );
}

/**
 * Two arrows of 30 fill the row of 60, so each `hitSlop` above widens only the outer side, where
 * it can't overlap the other arrow.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', width: 60 },
  arrow: { width: 30, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
  forward: { transform: [{ rotate: '180deg' }] },
});
