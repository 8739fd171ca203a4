import type { ReactNode } from 'react';

// Only browsers translate an open page.

export const isolateTexts = (children: ReactNode) => children;

export const TextPart = ({ children }: { children?: ReactNode }) => children;

export const Untranslated = TextPart;
