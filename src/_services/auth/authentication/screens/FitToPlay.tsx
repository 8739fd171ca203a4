import { StyleSheet, View } from 'react-native';
import { ValidatedCheckbox } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Tooltip } from '@/ui/tooltip';
import { useLoginPageTranslations } from '../messages';

/** Confirmation that Ontario's regulator requires before every sign-in. */
export function FitToPlay() {
  const { ontarioFit, ontarioFitError, ontarioFitTooltip } = useLoginPageTranslations();
  return (
    <View style={stylesBase.row}>
      <ValidatedCheckbox
        name="ontario_fit"
        validateOptions={{ required: ontarioFitError }}
        containerStyle={stylesBase.checkbox}
      >
        {ontarioFit}
      </ValidatedCheckbox>
      <Tooltip content={ontarioFitTooltip}>
        <Icon name="information" size={24} color="primary-1-300" />
      </Tooltip>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', gap: 12 },
  checkbox: { flexShrink: 1, width: 'auto' },
});
