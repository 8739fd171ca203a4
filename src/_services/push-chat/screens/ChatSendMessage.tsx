/*
 * Connects the message input and its send button to the store. Each change of the text is
 * dispatched as the draft, and the input shows what the store returns. Pressing the button
 * dispatches the draft for sending.
 */
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { setChatDraft, wsSendChatMessage } from '../actions';
import { usePushChatTranslationMessages } from '../messages';
import { getChatDraft, getChatReceiver } from '../selectors';
import { ChatFooter } from './ChatParts';
import { Textarea } from './Textarea';

/** Input for a new message. Hidden until the receiving agent is known. */
export function ChatSendMessage() {
  const { writeYourMessage, send } = usePushChatTranslationMessages();
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  // Since the draft is kept in the store, it survives while this component is hidden or unmounted.
  const text = useSelector(getChatDraft);
  const receiver = useSelector(getChatReceiver);

  if (!receiver) return null;
  return (
    <ChatFooter>
      <Textarea
        maxRows={1}
        accessibilityLabel={writeYourMessage}
        placeholder={writeYourMessage}
        placeHolderTextColor="primary-1-200"
        value={text}
        onChangeText={(draft) => dispatch(setChatDraft(draft))}
      />
      <Button
        size="s"
        text={send}
        onPress={() => {
          // Text of only spaces or line breaks isn't sent. Otherwise the text goes out untrimmed:
          // " hi " keeps its spaces.
          if (!text.trim()) return;
          Keyboard.dismiss();
          // Also empties the input.
          return dispatchAndWait(wsSendChatMessage(text));
        }}
      />
    </ChatFooter>
  );
}
