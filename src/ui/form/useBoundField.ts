import { type RegisterOptions, useController, useFormContext } from 'react-hook-form';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { afterTap } from '@/platform/afterTap';
import type { FieldFrameProps } from './FieldFrame';
import { SERVER_ERROR, useRenderedField } from './fieldErrors';

/** Props of all controls that are connected to a form. */
export interface BoundFieldProps {
  name: string;
  /** By default, the field is required. Null or false removes all rules. */
  validateOptions?: RegisterOptions | null | false;
  defaultValue?: unknown;
  style?: StyleProp<ViewStyle>;
  /** Requires `criteriaMode: 'all'` in the form. */
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
}

const required: RegisterOptions = { required: true };

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/**
 * Connects a control to a field of the surrounding form.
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
  const { getFieldState, clearErrors } = useFormContext();
  // `error` is from the last render, and may be outdated after `afterTap`.
  const hasServerError = () => getFieldState(name).error?.type === SERVER_ERROR;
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
          // `field.onBlur` would remove the server's error, since it validates the rules.
          if (!hasServerError()) field.onBlur();
        }),
    },
    error,
    hasRules,
    isValid: hasRules && isDirty && !error && !isEmpty(field.value),
    isInvalid: hasRules && Boolean(error),
    frameProps,
    controlProps,
  };
}
