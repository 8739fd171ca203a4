/*
 * Shows the open chat in an overlay: two tabs, the entries of the selected one and, during a
 * conversation, the input. `ChatDialog` deals with the app around it: it hides the bonus card,
 * closes on navigation and provides `onClose` to the components inside. `Dialog` reads the chat's
 * state and derives its size and position from the screen, the safe area and the keyboard. Neither
 * keeps an open state, so the chat is visible for as long as it is mounted.
 */
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';
import { setMobileCardBonusAction } from '@/_services/cashier/firstBundle';
import { getMobileCardBonusOpenSelector } from '@/_services/cashier/selectors';
import { getNotificationsState } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { useTranslation } from '@/core/language/useTranslation';
import { history } from '@/core/routing/history';
import { useKeyboardHeight } from '@/platform/keyboard';
import { CloseChatProvider } from '@/system/notifications/closeChat';
import { Badge } from '@/ui/badge';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Overlay } from '@/ui/overlay';
import { useScreenChanger } from '@/ui/screen';
import { TabPane, Tabs } from '@/ui/tabs';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { ETabsItems, getUnreadCount, useActivePushTab } from '../hooks';
import { usePushChatTranslationMessages } from '../messages';
import { getChatMessages, getChatStatus, getWaitingMessages } from '../selectors';
import { EPushChatConversationStatus } from '../types';
import { ChatMessages } from './ChatMessages';
import { ChatNotifications } from './ChatNotifications';
import { Chat, ChatBody, ChatHeader } from './ChatParts';
import { ChatSendMessage } from './ChatSendMessage';
import { ScrollToNewest } from './NewestEntries';

interface ChatDialogProps {
  isHorizontal: boolean;
  isGame: boolean;
  /**
   * Has to unmount the dialog, which can't hide itself.
   */
  onClose: () => void;
}

/**
 * Limits of the panel's height, except in a landscape game, where the available height is used
 * instead.
 */
const MIN_HEIGHT = 272;
const MAX_HEIGHT = 420;

/** Dialog with two tabs: the support chat and the player's notifications. */
export function ChatDialog({ onClose, ...rest }: ChatDialogProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { headerMessages } = usePushChatTranslationMessages();
  useHideBonusCard();
  useCloseOnNavigation(onClose);
  return (
    <Overlay onClose={onClose} label={headerMessages} backdropStyle={themed.mask}>
      <CloseChatProvider value={onClose}>
        <Dialog {...rest} onClose={onClose} />
      </CloseChatProvider>
    </Overlay>
  );
}

/**
 * Closes when a page is pushed, but not when one is replaced or the player goes back. The effect
 * event lets the single subscription from the mount call the latest `onClose`. What `listen`
 * returns serves as the cleanup, so it has to end the subscription.
 */
function useCloseOnNavigation(onClose: () => void) {
  const close = useEffectEvent(onClose);
  useEffect(() => history.listen(({ action }) => action === 'PUSH' && close()), []);
}

/** Hides the deposit page's floating bonus card, which would cover the chat. */
function useHideBonusCard() {
  const { getState, dispatch } = useStore<RootState>();
  useEffect(() => {
    // Read once from the store instead of with `useSelector`: the next line changes this value,
    // and a subscribed effect would run again and remember `false`.
    const wasOpen = getMobileCardBonusOpenSelector(getState());
    dispatch(setMobileCardBonusAction(false));
    // Restores the earlier value instead of `true`, so that a card that was already closed stays
    // closed.
    return () => {
      dispatch(setMobileCardBonusAction(wasOpen));
    };
  }, [getState, dispatch]);
}

function Dialog({ isHorizontal, isGame, onClose }: ChatDialogProps) {
  const { t } = useTranslation();
  const texts = usePushChatTranslationMessages();
  const [tab, setTab] = useActivePushTab();
  const isMessagesTab = tab === ETabsItems.MESSAGES;
  const messages = useSelector(getChatMessages);
  const isConversationOpen = useSelector(getChatStatus) === EPushChatConversationStatus.START;
  const unreadCount = useSelector(getUnreadCount);
  const { notifications, unseenNotifications } = useSelector(getNotificationsState);
  // Sending a message lengthens this list at once, before the server returns it. `ScrollToNewest`
  // therefore gets a changed count right away.
  const waiting = useSelector(getWaitingMessages);
  // Used only for its length. The two lists below get no props and read their entries themselves.
  const entries = isMessagesTab ? messages : notifications;

  const { width, height } = useScreenChanger();
  const { top, bottom, left } = useSafeAreaInsets();
  // What remains between the insets and above the keyboard, so the panel shrinks while the player
  // types.
  const availableHeight = height - top - bottom - useKeyboardHeight();
  const freeHeight = isGame ? 76 : 120;
  // Outside a game, 740 available gives 740 − 120 = 620, limited to 420. With a keyboard of 300,
  // 440 − 120 = 320 fits the range. With 300 available, 180 is raised to 272, and `top` below
  // becomes min(40, 300 − 272) = 28.
  const panelHeight = Math.min(Math.max(availableHeight - freeHeight, MIN_HEIGHT), MAX_HEIGHT);
  // In a landscape game the unread pill occupies a bar 56 wide at the left edge. The padding of 68
  // keeps the panel 12 to the right of it.
  const isBesideButton = isGame && isHorizontal;
  const position = isBesideButton
    ? { height: availableHeight, paddingVertical: 6, paddingLeft: 68, alignItems: 'flex-start' as const }
    : {
        // Moves up if the keyboard would cover the input.
        top: Math.min(isGame ? 64 : 40, availableHeight - panelHeight),
        height: panelHeight,
        alignItems: 'center' as const,
      };

  // Takes the count first and returns the function for `textWrap`, which receives the finished
  // label. Both tabs thus share one layout.
  const withCount = (count: number) => (label: ReactElement) => (
    <View style={stylesBase.label}>
      {label}
      <Badge small count={count} />
    </View>
  );

  // This view spans the whole width of the screen. `box-none` lets touches beside the panel pass
  // through it.
  return (
    <View pointerEvents="box-none" style={[{ width }, position]}>
      <Chat isEmpty={!entries.length} style={[{ marginLeft: left }, isGame && stylesBase.inGame]}>
        <ChatHeader
          closeIcon={
            <ButtonBox accessibilityLabel={t('Close')} hitSlop={14} onPress={onClose}>
              <Icon name="close" size={16} color="secondary-3" />
            </ButtonBox>
          }
        >
          <Tabs>
            <TabPane
              index={0}
              text={texts.headerMessages}
              textWrap={withCount(unreadCount)}
              color="brand-color-3-600"
              activeBold
              active={isMessagesTab}
              onChange={() => setTab(ETabsItems.MESSAGES)}
            />
            <TabPane
              index={1}
              text={texts.headerNotifications}
              textWrap={withCount(unseenNotifications.length)}
              color="brand-color-3-600"
              activeBold
              active={!isMessagesTab}
              onChange={() => setTab(ETabsItems.NOTIFICATIONS)}
            />
          </Tabs>
        </ChatHeader>
        <ChatBody>
          <ScrollToNewest
            // Remounts when the tab changes, so that each tab starts at its newest entry.
            key={tab}
            isAnnounced={isMessagesTab}
            entryCounts={[entries.length, waiting.length]}
          >
            {isMessagesTab ? <ChatMessages /> : <ChatNotifications />}
          </ScrollToNewest>
        </ChatBody>
        {isConversationOpen && isMessagesTab && <ChatSendMessage />}
      </Chat>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  // Replaces the smaller maximum heights of `Chat`.
  inGame: { maxHeight: 480 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ mask: { backgroundColor: colors['secondary-14'] } });
