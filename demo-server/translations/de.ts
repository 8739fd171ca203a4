export const de: Record<string, string> = { Close: 'Schließen' };
