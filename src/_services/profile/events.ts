import { type EventActionMap, event } from '@/core/realtime/types';
import { refetchVerification, wsUserWealthDeclarationStateChanged } from './verification/actions';
import { wealthDeclarationState } from './verification/records';

export enum EProfileWebsocketEvent {
  USER_DOCUMENT_CHANGED = 'user_document_changed',
  USER_WEALTH_DECLARATION_STATE_CHANGED = 'wealth_declaration_state_changed',
}

export const profileEventActionMap: EventActionMap = {
  [EProfileWebsocketEvent.USER_DOCUMENT_CHANGED]: refetchVerification,
  [EProfileWebsocketEvent.USER_WEALTH_DECLARATION_STATE_CHANGED]: event(
    wealthDeclarationState,
    wsUserWealthDeclarationStateChanged,
  ),
};
