import { createContext } from 'react';

/** Closes the support chat's dialog. Nothing is there unless a chat is around. */
export const contextCloseChat = createContext<(() => void) | undefined>(undefined);

export const CloseChatProvider = contextCloseChat.Provider;
