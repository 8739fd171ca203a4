import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { wsSendChatMessage } from '../actions';
import { usePushChatTranslationMessages } from '../messages';
import { getChatReceiver } from '../selectors';
import { ChatFooter } from './ChatParts';
import { Textarea } from './Textarea';

interface ChatSendMessageProps {
  text: string;
  setText: (text: string) => void;
}

/** Input for a new message. Hidden until the receiving agent is known. */
export function ChatSendMessage({ text, setText }: ChatSendMessageProps) {
  const { writeYourMessage, send } = usePushChatTranslationMessages();
  const dispatchAndWait = useDispatchAndWait();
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
        onChangeText={setText}
      />
      <Button
        size="s"
        text={send}
        onPress={() => {
          if (!text.trim()) return;
          setText('');
          Keyboard.dismiss();
          return dispatchAndWait(wsSendChatMessage(text));
        }}
      />
    </ChatFooter>
  );
}
