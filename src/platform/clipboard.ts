import { setStringAsync } from 'expo-clipboard';

/** Copies a text. Returns `false` if that failed: browsers may refuse it. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
