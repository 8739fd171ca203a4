import { useState } from 'react';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Input, type InputProps } from './Input';

export interface InputPasswordProps extends InputProps {
  onIconClick?: () => void;
  disabled?: boolean;
  iconSize?: number;
}

/** A password field with a button that shows the text. */
export function InputPassword({ onIconClick, disabled = false, iconSize = 20, ...rest }: InputPasswordProps) {
  const { t } = useTranslation();
  const [isShown, setShown] = useState(false);

  const toggle = () => {
    setShown(!isShown);
    onIconClick?.();
  };
  return (
    <Input
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoCorrect={false}
      editable={!disabled}
      endAdornment={
        <ButtonBox
          accessibilityLabel={isShown ? t('Hide password') : t('Show password')}
          disabled={disabled}
          onPress={toggle}
        >
          <Icon name={isShown ? 'eye' : 'crossed-out-eye'} size={iconSize} color="primary-1-300" />
        </ButtonBox>
      }
      {...rest}
    />
  );
}
