/*
 * Draws the calendar's bottom row, with a plain button to cancel and a prominent one to confirm.
 * It keeps no state and passes presses on to the handlers.
 */
import { StyleSheet, View } from 'react-native';
import { Button, ButtonBox } from '@/ui/button';
import { Typography } from '@/ui/typography';

export interface DateRangePickerActionsProps {
  cancelText?: string;
  onCancelClick: () => void;
  okText?: string;
  /**
   * Leaving it out disables the confirm button, so a caller needs no separate flag while nothing
   * can be confirmed.
   */
  onOkClick?: () => void;
}

export function DateRangePickerActions({ cancelText, onCancelClick, okText, onOkClick }: DateRangePickerActionsProps) {
  return (
    <View style={stylesBase.row}>
      <ButtonBox onPress={onCancelClick}>
        <Typography kind="brand-color-3-500">{cancelText}</Typography>
      </ButtonBox>
      <Button kind="primary1" text={okText} disabled={!onOkClick} onPress={onOkClick} style={stylesBase.ok} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  ok: { minWidth: 96 },
});
