import { createContext } from 'react';

/** Closes the support chat. Undefined outside a chat. */
export const contextCloseChat = createContext<(() => void) | undefined>(undefined);

export const CloseChatProvider = contextCloseChat.Provider;
