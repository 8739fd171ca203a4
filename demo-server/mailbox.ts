import { randomInt } from 'node:crypto';

/** A simulated e-mail or SMS. */
export interface Letter {
  id: number;
  /** An e-mail address or a phone number. */
  to: string;
  text: string;
  code?: string;
  link?: string;
}

/** Stores e-mails and SMS instead of sending them. The console shows them, and tests read their codes. */
export class Mailbox {
  letters: Letter[] = [];

  send(to: string, text: string, more: Pick<Letter, 'code' | 'link'> = {}) {
    this.letters.push({ id: (this.letters.at(-1)?.id ?? 0) + 1, to, text, ...more });
    this.letters.splice(0, this.letters.length - 50);
  }

  /** Sends a new code, which invalidates the previous one. `linkOf` creates a link that contains the code. */
  sendCode(to: string, text: string, digits: number, linkOf?: (code: string) => string) {
    const code = String(randomInt(10 ** digits)).padStart(digits, '0');
    this.send(to, text, { code, link: linkOf?.(code) });
    return code;
  }

  codeOf(to: string) {
    return this.letters.findLast((letter) => letter.to === to && letter.code)?.code;
  }

  /** Checks the last code sent to this address. A correct code is accepted only once. */
  accept(to: string, code: unknown) {
    const letter = this.letters.findLast((one) => one.to === to && one.code);
    if (!letter || letter.code !== String(code)) return false;
    letter.code = undefined;
    return true;
  }
}
