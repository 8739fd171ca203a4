/*
 * Combines a switch, its label and a question mark that explains the setting in a tooltip. It
 * keeps no state: the caller passes `checked` and handles the change.
 */
import { StyleSheet, View } from 'react-native';
import { Toggler, type TogglerProps } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Tooltip } from '@/ui/tooltip';
import { Typography } from '@/ui/typography';

/**
 * `isCheck` and `label` are left out because they are derived from `checked` and `text`.
 */
interface SwitcherTooltipQuestionProps extends Omit<TogglerProps, 'isCheck' | 'label'> {
  text: string;
  tooltipText: string;
  checked?: boolean;
  numberOfLines?: number;
}

/** Switch with an explanation in a tooltip. */
export function SwitcherTooltipQuestion({
  text,
  tooltipText,
  checked = false,
  numberOfLines,
  style,
  ...rest
}: SwitcherTooltipQuestionProps) {
  // The caller's `style` applies to the whole row, not to the switch. The other props are spread
  // first, so they can't override the ones set here.
  return (
    <View style={[stylesBase.row, style]}>
      <Toggler
        {...rest}
        isCheck={checked}
        accessibilityLabel={text}
        label={
          <Typography kind={checked ? 'primary-1-400' : 'primary-1-300'} numberOfLines={numberOfLines}>
            {text}
          </Typography>
        }
        style={stylesBase.toggler}
      />
      <Tooltip content={tooltipText} color="dark">
        <Icon name="question" size={24} color="primary-1-300" />
      </Tooltip>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  toggler: { flex: 1 },
});
