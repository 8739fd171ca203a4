import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkFieldValidationAction } from '../../actions';

/** Delay before a value is sent, in ms. */
const DEBOUNCE_DELAY = 100;
/** Timeout after which the value counts as valid, in ms. */
const RESPONSE_TIMEOUT = 3_000;

interface Check {
  value: string;
  result: Promise<boolean>;
  cancel: () => void;
}

/** `isCertain` is false if the request has failed. */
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
    // The value may have changed meanwhile.
    const newer = this.latest.get(field);
    return newer && newer !== check ? this.isValid(field, newer.value) : result;
  }

  private start(field: string, value: string): Check {
    const check = { value } as Check;
    check.result = new Promise((resolve) => {
      const timer = setTimeout(() => {
        setTimeout(() => resolve(true), RESPONSE_TIMEOUT);
        this.sendCheck(field, value, (valid, isCertain) => {
          // After a failed request, the next validation sends the value again.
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
