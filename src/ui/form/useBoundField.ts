import { type RegisterOptions, useController, useFormContext } from 'react-hook-form';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { afterTap } from '@/platform/afterTap';
import type { FieldFrameProps } from './FieldFrame';
import { SERVER_ERROR, useDrawnField } from './fieldErrors';

/** What every control that is bound to the form around it takes. */
export interface BoundFieldProps {
  /** The field's name in the form. */
  name: string;
  /** The field's rules, required unless they say otherwise; null or false for none. */
  validateOptions?: RegisterOptions | null | false;
  /** Stands in the form until the player or the form gives another. */
  defaultValue?: unknown;
  /** The control with its error line. */
  style?: StyleProp<ViewStyle>;
  /** Shows the messages of all failed rules, if the form collects them. */
  showAllErrors?: boolean;
  errorStyle?: StyleProp<TextStyle>;
}

const required: RegisterOptions = { required: true };

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/**
 * Binds a control to its field of the form around it, and draws it again only when that field changes.
 *
 *     function ValidatedColor(props: BoundFieldProps & ColorProps) {
 *       const { field, isInvalid, frame, control } = useBoundField(props);
 *       return (
 *         <FieldFrame {...frame}>
 *           <Color {...control} ref={field.ref} value={field.value} onChange={field.onChange} isInvalid={isInvalid} />
 *         </FieldFrame>
 *       );
 *     }
 */
export function useBoundField<Props extends BoundFieldProps>(props: Props) {
  const { name, validateOptions = required, defaultValue, style, showAllErrors, errorStyle, ...control } = props;
  const { field, fieldState } = useController({ name, rules: validateOptions || undefined, defaultValue });
  const { error, isDirty } = fieldState;
  useDrawnField(name);
  // No rule of ours knows what the server has found wrong: it holds until the player changes the field.
  const { getFieldState, clearErrors } = useFormContext();
  const isRefused = () => getFieldState(name).error?.type === SERVER_ERROR;
  const hasRules = Boolean(validateOptions);
  const frame: FieldFrameProps = { error, style, showAllErrors, errorStyle };
  return {
    field: {
      ...field,
      onChange: (value: unknown) => {
        if (isRefused()) clearErrors(name);
        field.onChange(value);
      },
      // What is wrong with the field then takes room.
      onBlur: () => afterTap(() => isRefused() || field.onBlur()),
    },
    error,
    hasRules,
    /** The player has given a value that passes the rules. */
    isValid: hasRules && isDirty && !error && !isEmpty(field.value),
    isInvalid: hasRules && Boolean(error),
    /** For `FieldFrame`. */
    frame,
    /** The properties that are the control's own. */
    control,
  };
}
