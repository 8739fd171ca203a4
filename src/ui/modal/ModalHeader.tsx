import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';

export interface ModalHeaderProps extends ViewProps {
  onClose?: () => void;
}

export function ModalHeader({ onClose, style, children, ...rest }: ModalHeaderProps) {
  const { t } = useTranslation();
  return (
    <View {...rest} style={[stylesBase.header, onClose && stylesBase.withClose, style]}>
      {typeof children === 'string' ? (
        <Typography role="heading" size="lg" strong align="center" kind="secondary-17">
          {children}
        </Typography>
      ) : (
        children
      )}
      {onClose && (
        <ButtonBox accessibilityLabel={t('Close')} style={stylesBase.close} onPress={onClose}>
          <Icon name="close" color="primary-1-300" size={20} />
        </ButtonBox>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  header: {
    width: '100%',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  withClose: { paddingHorizontal: 44 },
  close: {
    position: 'absolute',
    top: 0,
    right: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
