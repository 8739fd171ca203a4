import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkFieldValidationAction } from '../../actions';

/** Delay before a value is sent, in ms. Further typing restarts it. */
const DEBOUNCE_DELAY = 100;
/** Timeout after which the value counts as valid, in ms. A later response is used by the next validation. */
const RESPONSE_TIMEOUT = 3_000;

interface Check {
  value: string;
  result: Promise<boolean>;
  /** Cancels the request if it hasn't been sent yet. The `result` is then ignored: a newer value is checked. */
  cancel: () => void;
}

/** Sends a value to the server. `isCertain` is false if the request has failed: then the value counts as valid. */
type SendCheck = (field: string, value: string, onResult: (valid: boolean, isCertain: boolean) => void) => void;

/** Validates form fields on the server. Caches the result for the last value of each field. */
export class BackendChecks {
  private readonly latest = new Map<string, Check>();

  constructor(private readonly sendCheck: SendCheck) {}

  async isValid(field: string, value: string): Promise<boolean> {
    let check = this.latest.get(field);
    if (check?.value !== value) {
      check?.cancel();
      check = this.start(field, value);
      this.latest.set(field, check);
    }
    const result = await check.result;
    // The value has changed meanwhile: return the result for the new one.
    const newer = this.latest.get(field);
    return newer && newer !== check ? this.isValid(field, newer.value) : result;
  }

  private start(field: string, value: string): Check {
    const check = { value } as Check;
    check.result = new Promise((resolve) => {
      const timer = setTimeout(() => {
        setTimeout(() => resolve(true), RESPONSE_TIMEOUT);
        this.sendCheck(field, value, (valid, isCertain) => {
          // An uncertain result isn't cached, so the next validation sends the value again.
          if (!isCertain && this.latest.get(field) === check) this.latest.delete(field);
          // Later validations get the server's result, even if this one has timed out.
          check.result = Promise.resolve(valid);
          resolve(valid);
        });
      }, DEBOUNCE_DELAY);
      check.cancel = () => {
        clearTimeout(timer);
        resolve(true);
      };
    });
    return check;
  }
}

/** Returns `backendCheck`, which creates a rule that validates a field on the server. */
export function useBackendCheck() {
  const dispatch = useDispatch();
  const [checks] = useState(
    () => new BackendChecks((field, value, cb) => dispatch(checkFieldValidationAction({ field, value, cb }))),
  );
  const backendCheck = (field: string, message: string) => async (value?: string) => {
    // The field's other rules have a message for this.
    if (!value) return false;
    return (await checks.isValid(field, value)) || message;
  };
  return { backendCheck };
}

export type BackendCheck = ReturnType<typeof useBackendCheck>['backendCheck'];
