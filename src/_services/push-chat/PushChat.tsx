/*
 * Renders the button that leads to the chat, or nothing while the chat service is disabled.
 * Outside a game it is a bell in the corner; in a game it is a pill that shows only while there
 * are unread messages. Both run the same handler, which requests the history and then toggles the
 * dialog. Whether the dialog is open is kept in `usePushChat`, apart from the pill's condition, so
 * reading the last message hides the pill but leaves the dialog open.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { Badge } from '@/ui/badge';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { EOrientation, useScreenChanger } from '@/ui/screen';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { wsSetChatStart } from './actions';
import { usePushChat } from './hooks';
import { usePushChatTranslationMessages } from './messages';
import { ChatDialog } from './screens/ChatDialog';

interface PushChatProps {
  /** Whether the chat is shown over a running game. */
  isGame?: boolean;
}

/** Button that opens the support chat and the player's notifications. */
export function PushChat(props: PushChatProps) {
  // The check is kept out of `ChatButton` so that its hooks, which load notifications and request
  // the history, don't run while the service is disabled.
  return useSelector(getIsServiceEnabledSelector(EInitDataServices.PUSH_CHAT)) && <ChatButton {...props} />;
}

function ChatButton({ isGame = false }: PushChatProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { newMessage, headerMessages } = usePushChatTranslationMessages();
  const dispatch = useDispatch();
  const { width, height, orientation } = useScreenChanger();
  const isHorizontal = orientation === EOrientation.LANDSCAPE;
  const { notificationsList, sizeOfUnreadMessages, showDialog, onClickButton, onCloseDialog } = usePushChat(isGame);

  // Also runs when the click closes the dialog. The repeated request sends nothing, because the
  // saga returns early once `historyLoaded` is set.
  const toggleChat = () => {
    // Requests the chat's history.
    dispatch(wsSetChatStart());
    onClickButton();
  };
  // Without unread messages, the badge counts all notifications, even seen ones.
  const count = sizeOfUnreadMessages || notificationsList.length;
  // With 2 unread messages and 5 notifications the badge shows 2, with 0 and 5 it shows 5. In a
  // game it shows the unread number, since the pill needs at least one.
  const bellWithCount = (
    <Badge small count={count} countStyle={themed.count}>
      <Icon name="notifications" size={32} color="secondary-17" />
    </Badge>
  );

  // In landscape the pill takes its width from the screen's height, because it is turned to read
  // from bottom to top: on a screen of 800 × 390 it is min(390, 360) = 360 long. `box-none` lets
  // touches beside the pill pass through the bar.
  return (
    <>
      {!isGame && (
        <ButtonBox
          accessibilityLabel={count ? `${headerMessages}: ${count}` : headerMessages}
          hitSlop={6}
          onPress={toggleChat}
          style={stylesBase.bell}
        >
          {bellWithCount}
        </ButtonBox>
      )}
      {isGame && sizeOfUnreadMessages > 0 && (
        <View
          pointerEvents="box-none"
          style={[stylesBase.bar, isHorizontal ? { width: 56, height } : { width, height: 60 }]}
        >
          <ButtonBox
            onPress={toggleChat}
            style={[
              stylesBase.pill,
              themed.pill,
              { width: Math.min(isHorizontal ? height : width, 360) },
              isHorizontal && stylesBase.rotated,
            ]}
          >
            <Typography kind="secondary-17" size="xl">
              {newMessage}
            </Typography>
            <View style={stylesBase.pillBell}>{bellWithCount}</View>
          </ButtonBox>
        </View>
      )}
      {showDialog && <ChatDialog isHorizontal={isHorizontal} isGame={isGame} onClose={onCloseDialog} />}
    </>
  );
}

/**
 * `rotated` turns only the drawing. Layout still sees a pill up to 360 wide, which the 56 wide bar
 * centres with an overflow on both sides.
 */
const stylesBase = StyleSheet.create({
  bell: { position: 'absolute', top: 4, right: 8 },
  bar: { position: 'absolute', top: 0, left: 0, zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  pill: { height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  rotated: { transform: [{ rotate: '270deg' }] },
  pillBell: { position: 'absolute', top: 8, right: 20 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  count: { backgroundColor: colors['brand-color-3-300'] },
  pill: { backgroundColor: colors['brand-color-2-500'] },
});
