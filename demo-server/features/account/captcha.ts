/*
 * Draws four random characters as an SVG and keeps them in the session until an answer is checked.
 * Requesting a picture overwrites `session.captcha`, and `checkCaptcha` reads and clears it. The
 * switch in the console only changes the flag that the app gets in `init_data`; the check itself
 * doesn't depend on it.
 */
import type { Feature, Session } from '../../feature';

/** Without characters that look alike. */
const CHARACTERS = 'ACDEFGHJKLMNPQRTUVWXY34679';

const randomBetween = (from: number, to: number) => from + Math.random() * (to - from);

/** Checks the solution of the session's last captcha. Each captcha can only be checked once. */
export function checkCaptcha(session: Session, answer: unknown) {
  const { captcha } = session;
  // Cleared before the comparison, so a wrong answer uses up the captcha as well and the next try
  // needs a new picture. Without a pending captcha, every answer is wrong.
  session.captcha = undefined;
  return captcha !== undefined && String(answer).toLowerCase() === captcha.toLowerCase();
}

/** Image captchas. A new one invalidates the previous one. */
export const captcha: Feature = ({ get, initData, situations }) => {
  /** Whether sign-in and registration use image captchas instead of reCAPTCHA. */
  let isUsedInForms = false;
  initData(() => ({ feature_flags: { ACT_6774_recaptcha_v3: !isUsedInForms } }));
  situations('Registration', [
    {
      title: 'Signing in and up takes the characters of a picture, or no longer',
      restart: true,
      isOn: () => isUsedInForms,
      run: () => {
        isUsedInForms = !isUsedInForms;
      },
    },
  ]);

  get('/jsapi/captcha/get', ({ session }) => {
    // `randomBetween` never reaches its upper end, so rounding down gives an index from 0 to 25
    // for the 26 characters.
    session.captcha = Array.from({ length: 4 }, () => CHARACTERS[Math.floor(randomBetween(0, CHARACTERS.length))]).join(
      '',
    );
    return { captcha_img: `data:image/svg+xml;base64,${Buffer.from(draw(session.captcha)).toString('base64')}` };
  });
};

function draw(characters: string) {
  const letters = [...characters].map((character, index) => {
    // The centres are at 28, 64, 100 and 136 in a picture 160 wide. Each character turns around
    // its own position, so it stays in its place.
    const [x, y] = [28 + index * 36, randomBetween(40, 52)];
    return `<text x="${x}" y="${y}" transform="rotate(${randomBetween(-22, 22)} ${x} ${y})">${character}</text>`;
  });
  const lines = Array.from(
    { length: 4 },
    () =>
      `<path d="M0 ${randomBetween(5, 60)} Q80 ${randomBetween(-20, 90)} 160 ${randomBetween(5, 60)}" fill="none" stroke="#8a6d52" />`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="64" viewBox="0 0 160 64"><rect width="160" height="64" fill="#f4e9dc" />${lines.join('')}<g font-family="Georgia, serif" font-size="34" font-weight="bold" text-anchor="middle" fill="#3c2a1c">${letters.join('')}</g></svg>`;
}
