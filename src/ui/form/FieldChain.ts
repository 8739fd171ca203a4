import { createContext } from 'react';
import type { TextInput } from 'react-native';
import { createListeners } from '@/platform/listeners';

/** The text fields of a form in the order on the screen, for the keyboard's "next" button. */
export class FieldChain {
  private fields: TextInput[] = [];
  private listeners = createListeners();
  private isUpdateQueued = false;

  add(field: TextInput) {
    this.change([...this.fields, field].sort(byPosition));
    return () => this.change(this.fields.filter((other) => other !== field));
  }

  focusFirst = () => this.fields[0]?.focus();

  getNext(field: TextInput | null): TextInput | undefined {
    return field ? this.fields[this.fields.indexOf(field) + 1] : undefined;
  }

  subscribe = this.listeners.add;

  private change(fields: TextInput[]) {
    this.fields = fields;
    // The fields of a new form are added one by one, but reported together.
    if (this.isUpdateQueued) return;
    this.isUpdateQueued = true;
    queueMicrotask(() => {
      this.isUpdateQueued = false;
      this.listeners.notify();
    });
  }
}

/** `Node.DOCUMENT_POSITION_FOLLOWING`, which React Native supports without defining the constant. */
const FOLLOWING = 4;

function byPosition(a: TextInput, b: TextInput) {
  // In unit tests, fields have no `compareDocumentPosition`.
  const position = a.compareDocumentPosition?.(b);
  if (!position) return 0;
  return position & FOLLOWING ? -1 : 1;
}

export const FieldChainContext = createContext<{ chain: FieldChain; onSubmit?: () => void } | undefined>(undefined);
