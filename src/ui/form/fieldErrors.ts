import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';

export const SERVER_ERROR = 'server';

/** Key in the `types` of an error that screen readers already announce at another field. */
export const REPEATED_ERROR = 'repeated';

/** Number of mounted inputs by field name, for each form. `useForm` also knows fields that aren't on the screen. */
const renderedFields = new WeakMap<object, Map<string, number>>();

/** Registers an input that shows its field's errors. The server's errors for other fields appear as a notice. */
export function useRenderedField(name: string) {
  const { control } = useFormContext();
  useEffect(() => {
    const fields = renderedFields.get(control) ?? new Map<string, number>();
    renderedFields.set(control, fields);
    const changeCount = (by: 1 | -1) => fields.set(name, (fields.get(name) ?? 0) + by);
    changeCount(1);
    return () => void changeCount(-1);
  }, [control, name]);
}

export const isFieldRendered = ({ control }: { control: object }, name: string) =>
  Boolean(renderedFields.get(control)?.get(name));
