import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WithError } from '@/ui/labelled-field';
import { Checkbox, type CheckboxProps } from './Checkbox';
import { useErrorProps } from './FieldFrame';
import { type BoundFieldProps, useBoundField } from './useBoundField';

interface ValidatedCheckboxProps
  extends Pick<BoundFieldProps, 'name' | 'validateOptions'>,
    Pick<CheckboxProps, 'style' | 'disabled' | 'onFocus'> {
  defaultValue?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** The label. */
  children?: ReactNode;
}

/** A checkbox connected to the form. */
export function ValidatedCheckbox({ style, containerStyle, ...props }: ValidatedCheckboxProps) {
  const { field, isInvalid, error, controlProps } = useBoundField(props);
  return (
    <View style={[stylesBase.container, containerStyle]}>
      <WithError {...useErrorProps(isInvalid ? error : undefined)}>
        <Checkbox
          {...controlProps}
          id={field.name}
          ref={field.ref}
          checked={field.value === true}
          // The default rule (required) has no message: it prevents submitting but doesn't mark the box.
          invalid={isInvalid && Boolean(error?.message)}
          onChange={(checked) => field.onChange(checked)}
          onBlur={field.onBlur}
          style={style}
        />
      </WithError>
    </View>
  );
}

const stylesBase = StyleSheet.create({ container: { width: '100%' } });
