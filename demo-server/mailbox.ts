import { randomInt } from 'node:crypto';

export interface Letter {
  id: number;
  /** An e-mail address or a phone number. */
  to: string;
  text: string;
  code?: string;
  /** Opens in the browser. */
  link?: string;
}

/** What the platform would send by e-mail or SMS. The console shows it, and tests read the codes here. */
export class Mailbox {
  letters: Letter[] = [];

  send(to: string, text: string, more: Pick<Letter, 'code' | 'link'> = {}) {
    this.letters.push({ id: (this.letters.at(-1)?.id ?? 0) + 1, to, text, ...more });
    this.letters.splice(0, this.letters.length - 50);
  }

  /** Sends a new code, which takes the place of an older one; a link can carry it as well. */
  sendCode(to: string, text: string, digits: number, linkOf?: (code: string) => string) {
    const code = String(randomInt(10 ** digits)).padStart(digits, '0');
    this.send(to, text, { code, link: linkOf?.(code) });
    return code;
  }

  codeOf(to: string) {
    return this.letters.findLast((letter) => letter.to === to && letter.code)?.code;
  }

  /** Whether it is the code that went there last. The right one works once. */
  accept(to: string, code: unknown) {
    const letter = this.letters.findLast((one) => one.to === to && one.code);
    if (!letter || letter.code !== String(code)) return false;
    letter.code = undefined;
    return true;
  }
}
