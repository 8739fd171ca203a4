import { useColorTheme } from '@/ui/theme';
import { applyMask, type Mask } from './mask';
import { ValidatedInput, type ValidatedInputProps } from './ValidatedInput';

export interface ValidatedMaskInputProps
  extends Omit<ValidatedInputProps, 'transformInput' | 'transformOutput' | 'format'> {
  mask?: Mask;
  /** Shows the mask's format. Replaces `placeholder`. */
  maskPlaceholder?: string;
}

/** A text field that applies a mask while typing. The form gets the masked text. */
export function ValidatedMaskInput({ mask, maskPlaceholder, placeholder, ...rest }: ValidatedMaskInputProps) {
  // In a mask, "a" means a letter.
  const isNumber = typeof mask === 'string' && !mask.includes('a');
  return (
    <ValidatedInput
      keyboardType={isNumber ? 'number-pad' : 'default'}
      autoCorrect={false}
      {...rest}
      placeholder={maskPlaceholder ?? placeholder}
      placeholderTextColor={useColorTheme('primary-1-600')}
      format={(text) => applyMask(mask, text)}
    />
  );
}
