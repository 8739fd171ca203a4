import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkFieldValidationAction } from '../../actions';

/** Debounce delay before a value is sent, in ms. */
const DELAY = 100;
/** Timeout after which the value counts as valid, in ms. A later response is used by the next validation. */
const TIMEOUT = 3_000;

interface Check {
  value: string;
  verdict: Promise<boolean>;
  /** Cancels the request if it hasn't been sent yet. */
  drop: () => void;
}

type Ask = (field: string, value: string, answer: (valid: boolean, isCertain: boolean) => void) => void;

/** Validates form fields on the server. Caches the result for the last value of each field. */
export class BackendChecks {
  private readonly latest = new Map<string, Check>();

  constructor(private readonly ask: Ask) {}

  async accepts(field: string, value: string): Promise<boolean> {
    let check = this.latest.get(field);
    if (check?.value !== value) {
      check?.drop();
      check = this.begin(field, value);
      this.latest.set(field, check);
    }
    const verdict = await check.verdict;
    // The value has changed meanwhile: return the result for the new one.
    const newer = this.latest.get(field);
    return newer && newer !== check ? this.accepts(field, newer.value) : verdict;
  }

  private begin(field: string, value: string): Check {
    const { promise: verdict, resolve } = withResolver<boolean>();
    const timer = setTimeout(() => {
      setTimeout(() => resolve(true), TIMEOUT);
      this.ask(field, value, (valid, isCertain) => {
        if (!isCertain && this.latest.get(field) === check) this.latest.delete(field);
        check.verdict = Promise.resolve(valid);
        resolve(valid);
      });
    }, DELAY);
    const drop = () => {
      clearTimeout(timer);
      resolve(true);
    };
    const check: Check = { value, verdict, drop };
    return check;
  }
}

function withResolver<Value>() {
  let resolve: (value: Value) => void = () => {};
  const promise = new Promise<Value>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}

/** Returns a function that creates validation rules which ask the server. */
export function useBackendCheck() {
  const dispatch = useDispatch();
  const [checks] = useState(
    () => new BackendChecks((field, value, cb) => dispatch(checkFieldValidationAction({ field, value, cb }))),
  );
  const backendCheck = (field: string, message: string) => async (value?: string) =>
    Boolean(value) && ((await checks.accepts(field, value as string)) || message);
  return { backendCheck };
}

export type BackendCheck = ReturnType<typeof useBackendCheck>['backendCheck'];
