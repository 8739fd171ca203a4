import { createContext } from 'react';
import type { TextInput } from 'react-native';

/** Leads the keyboard's "next" from one text field of a form to the one that follows it on the screen. */
export class FieldChain {
  private fields: TextInput[] = [];
  private listeners = new Set<() => void>();
  private told = true;

  add(field: TextInput) {
    this.change([...this.fields, field].sort(byPlace));
    return () => this.change(this.fields.filter((other) => other !== field));
  }

  focusFirst = () => this.fields[0]?.focus();

  after(field: TextInput | null): TextInput | undefined {
    return field ? this.fields[this.fields.indexOf(field) + 1] : undefined;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  private change(fields: TextInput[]) {
    this.fields = fields;
    // The fields of a new form come one by one, and are told once.
    if (!this.told) return;
    this.told = false;
    queueMicrotask(() => {
      this.told = true;
      for (const listener of this.listeners) listener();
    });
  }
}

const FOLLOWING = 4;

/** What is drawn in a unit test has no place: there they stay in the order in which they came. */
function byPlace(a: TextInput, b: TextInput) {
  const place = a.compareDocumentPosition?.(b);
  if (!place) return 0;
  return place & FOLLOWING ? -1 : 1;
}

export const FieldChainContext = createContext<{ chain: FieldChain; onSubmit?: () => void } | undefined>(undefined);
