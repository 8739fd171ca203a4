import { type RegisterOptions, useController, useFormContext } from 'react-hook-form';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { afterTap } from '@/platform/afterTap';
import type { FieldFrameProps } from './FieldFrame';
import { SERVER_ERROR, useRenderedField } from './fieldErrors';

/** Props of all controls that are connected to a form. */
export interface BoundFieldProps {
  /** Name of the field in the form. */
  name: string;
  /** Validation rules. Default: the field is required. Null or false for no rules. */
  validateOptions?: RegisterOptions | null | false;
  /** Initial value, unless the form has one. */
  defaultValue?: unknown;
  /** Style of the control together with its error message. */
  style?: StyleProp<ViewStyle>;
  /** Shows the messages of all failed rules. Requires `criteriaMode: 'all'` in the form. */
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
}

const required: RegisterOptions = { required: true };

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/**
 * Connects a control to a field of the surrounding form. The control renders only when that field changes.
 *
 *     function ValidatedColor(props: BoundFieldProps & ColorProps) {
 *       const { field, isInvalid, frameProps, controlProps } = useBoundField(props);
 *       return (
 *         <FieldFrame {...frameProps}>
 *           <Color {...controlProps} {...field} isInvalid={isInvalid} />
 *         </FieldFrame>
 *       );
 *     }
 */
export function useBoundField<Props extends BoundFieldProps>(props: Props) {
  const { name, validateOptions = required, defaultValue, style, showAllErrors, errorStyle, ...controlProps } = props;
  const { field, fieldState } = useController({ name, rules: validateOptions || undefined, defaultValue });
  const { error, isDirty } = fieldState;
  // Without this, the server's errors for this field would appear as a notice.
  useRenderedField(name);
  // The server's errors stay until the field changes. `field.onBlur` would remove them, since it validates the rules.
  const { getFieldState, clearErrors } = useFormContext();
  // Reads the current error. `error` is from the last render, but `onBlur` below only checks after the tap has ended.
  const hasServerError = () => getFieldState(name).error?.type === SERVER_ERROR;
  // A control without rules never looks valid or invalid.
  const hasRules = Boolean(validateOptions);
  const frameProps: FieldFrameProps = { error, style, showAllErrors, errorStyle };
  return {
    field: {
      ...field,
      onChange: (value: unknown) => {
        if (hasServerError()) clearErrors(name);
        field.onChange(value);
      },
      // A new error message moves the layout, so it waits until the tap has reached the button that was pressed.
      onBlur: () =>
        afterTap(() => {
          if (!hasServerError()) field.onBlur();
        }),
    },
    error,
    hasRules,
    /** The player has entered a valid value. */
    isValid: hasRules && isDirty && !error && !isEmpty(field.value),
    isInvalid: hasRules && Boolean(error),
    /** Props for `FieldFrame`. */
    frameProps,
    /** The remaining props, for the control itself. */
    controlProps,
  };
}
