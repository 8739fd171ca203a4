import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';

/** The type of an error that the server has told; it stays until the field changes. */
export const SERVER_ERROR = 'server';

/** Among the types of an error that another field shows, too. */
export const REPEATED_ERROR = 'repeated';

/** How many controls show each field of a form. A form also knows fields that it has drawn before, or never. */
const drawn = new WeakMap<object, Map<string, number>>();

/** For a control that shows the errors of its field. */
export function useDrawnField(name: string) {
  const { control } = useFormContext();
  useEffect(() => {
    const fields = drawn.get(control) ?? new Map<string, number>();
    drawn.set(control, fields);
    const count = (change: number) => fields.set(name, (fields.get(name) ?? 0) + change);
    count(1);
    return () => void count(-1);
  }, [control, name]);
}

export const isFieldDrawn = ({ control }: { control: object }, name: string) => Boolean(drawn.get(control)?.get(name));
