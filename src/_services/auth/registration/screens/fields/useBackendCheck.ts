import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkFieldValidationAction } from '../../actions';

/** How long a value stays unchanged before the server is asked. */
const DELAY = 100;
/** How long the player waits for the verdict. What comes later counts the next time that the form is checked. */
const PATIENCE = 3_000;

interface Check {
  value: string;
  verdict: Promise<boolean>;
  /** Asks nothing if it has not asked yet. */
  drop: () => void;
}

type Ask = (field: string, value: string, answer: (valid: boolean, isCertain: boolean) => void) => void;

/** The server's verdicts on a form's fields. Only the last value of each field counts, and is asked for once. */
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
    // Whoever waited for an older value learns of the newer one.
    const newer = this.latest.get(field);
    return newer && newer !== check ? this.accepts(field, newer.value) : verdict;
  }

  private begin(field: string, value: string): Check {
    const { promise: verdict, resolve } = withResolver<boolean>();
    const timer = setTimeout(() => {
      setTimeout(() => resolve(true), PATIENCE);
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

/** Makes rules of a form that ask the server whether a value may be used. */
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
