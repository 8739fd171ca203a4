import type { ReactNode } from 'react';

// Phones don't translate the app's texts, as browsers do.

export const isolateTexts = (children: ReactNode) => children;

export const TextPart = ({ children }: { children?: ReactNode }) => children;

export const Untranslated = ({ children }: { children?: ReactNode }) => children;
