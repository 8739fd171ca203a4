import { Pressable, StyleSheet, View } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useDemoSettingsModalMessages } from '../messages';
import { ESystemModalNames, useSystemModalClose } from '../modals';
import { LayoutButton } from './LayoutButton';

/** A preview of a panel for choosing colours and layout. So far, only its close button works. */
export function DemoSettingsModal() {
  const themed = useStylesTheme(getStylesTheme);
  const messages = useDemoSettingsModalMessages();
  const close = useSystemModalClose(ESystemModalNames.demoSettings);
  return (
    <View style={[stylesBase.panel, themed.panel]}>
      <ButtonBox accessibilityLabel={messages.close} style={stylesBase.close} onPress={close}>
        <Icon name="close" size={14} color="secondary-14" />
      </ButtonBox>
      <Typography kind="secondary-14">{messages.selectColor}</Typography>
      <Pressable accessibilityRole="button" accessibilityLabel={messages.selectColor}>
        <Icon name="checkmark" size={20} color="secondary-14" />
      </Pressable>
      <Typography kind="secondary-14">{messages.selectLayout}</Typography>
      <View style={stylesBase.row}>
        <LayoutButton layout="top" />
        <LayoutButton layout="center" />
        <LayoutButton layout="bottom" />
      </View>
      <Pressable accessibilityRole="button" style={stylesBase.row}>
        <Icon name="randomize" size={24} color="secondary-14" />
        <Typography kind="secondary-14">{messages.randomize}</Typography>
      </Pressable>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  panel: { marginTop: 90, marginHorizontal: 15, padding: 24, gap: 16, borderRadius: 10 },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  panel: { backgroundColor: colors['secondary-17'], ...shadows['shadow-3'] },
});
