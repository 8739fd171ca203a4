import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';

/** Type of errors reported by the server. They stay until the field changes. */
export const SERVER_ERROR = 'server';

/** Marks an error that is shown at another field, too. */
export const REPEATED_ERROR = 'repeated';

/** Number of mounted controls for each field of a form. The form itself also keeps fields that aren't shown. */
const renderedFields = new WeakMap<object, Map<string, number>>();

/** Registers a control that shows the errors of its field. */
export function useRenderedField(name: string) {
  const { control } = useFormContext();
  useEffect(() => {
    const fields = renderedFields.get(control) ?? new Map<string, number>();
    renderedFields.set(control, fields);
    const count = (change: number) => fields.set(name, (fields.get(name) ?? 0) + change);
    count(1);
    return () => void count(-1);
  }, [control, name]);
}

export const isFieldRendered = ({ control }: { control: object }, name: string) =>
  Boolean(renderedFields.get(control)?.get(name));
