import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SpokenHeading } from '../../components/basics/SpokenHeading';
import { Toast } from '../../components/basics/Toast';
import { useLoad } from '../../components/basics/useLoad';
import { BoxAvoidKeyboard } from '../../components/forms/BoxAvoidKeyboard';
import { ItemInfo } from '../../components/items/ItemInfo';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { SkeletonChat } from '../../components/lists/skeletons/SkeletonChat';
import { roleIn, stageOf } from '../../core/exchange';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useNavigation } from '../../navigation/screen';
import { copy } from '../../platform/clipboard';
import { useKeyboard } from '../../platform/useKeyboard';
import chat from '../../state/chat';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import { isTaken } from '../requests/requestRules';
import { amountDue, isBlocked, isSilenced, otherIn } from './chatRules';
import { ItemHeader } from './ItemHeader';
import { Messages } from './Messages';
import { ModalRejectTrate } from './ModalRejectTrate';
import { ProductRequestHandler } from './ProductRequestHandler';
import { SendBox } from './SendBox';
import { useChatMenu } from './useChatMenu';
import { useExchange } from './useExchange';
import { useWriting } from './useWriting';

/** The conversation about one request. */
export default function ChatScreen({ params: { chatId } }: ScreenProps<'Chat'>) {
  return <Chat key={chatId} chatId={chatId} />;
}

const pollTime = 5000;

function Chat({ chatId }: { chatId: Id }) {
  const { back, isFocused } = useNavigation();
  const dispatch = useDispatch();
  const request = useSelector((state) => state.chat.request);

  const { load, hasFailed } = useLoad(() => chat.getMessages(chatId));
  useFocus(load);
  useEffect(() => {
    const poll = () => {
      if (isFocused()) dispatch(chat.fetchMessages(chatId));
    };
    // Not among the timers of the store, which the lists of chats stop.
    const timer = setInterval(poll, pollTime);
    return () => clearInterval(timer);
  }, [chatId, dispatch, isFocused]);

  if (request && sameId(request.chat?.id, chatId)) return <Conversation request={request} />;
  if (!hasFailed) return <SkeletonChat goBack={back} />;
  return (
    <Box types="grow center white">
      <LoadFailed onRetry={load} onLeave={back} />
    </Box>
  );
}

function Conversation({ request }: { request: ProductRequest }) {
  const { back, navigate } = useNavigation();
  const me = useSelector((state) => state.myProfile.profile?.id);
  const messages = useRef<{ scrollToEnd: () => void }>(null);
  const scrollToEnd = () => messages.current?.scrollToEnd();

  const { product, status, payment } = request;
  const role = roleIn(request, me);
  const other = otherIn(request, role);
  const isClosed = stageOf(status).isSilent || isSilenced(other);
  const amount = amountDue(request, role);

  const { handlers, act, isBusy, cancelling } = useExchange(request, role);
  const openMenu = useChatMenu(request, role, act);
  const { typed, type, outbox, isSending, send, retry } = useWriting(request.chat, me);
  const [notice, show] = useNotice();
  // On a small phone the keyboard would leave no room for the messages.
  const isCramped = useKeyboard() > 0 && Metrics.screenHeight <= 700;
  const copyText = (text: string) => void copy(text).then(() => show(trans('chat.textCopied')));
  async function pushMessage(text: string) {
    scrollToEnd();
    if (!(await send(text))) show(trans('chat.notSent'));
  }

  return (
    <Box types="grow white with-status-bar">
      <StatusBar barStyle="dark-content" />
      <SpokenHeading text={trans('spoken.chatWith', { name: other.name })} />
      <Box types="row align-stretch hr-b">
        <NavigationBarButton name="chevron-left" label={trans('back')} width={12} onPress={back} />
        <ItemInfo product={product} user={other} onPress={() => navigate('Product', { product })} />
        <NavigationBarButton
          name="vertical-dots"
          label={trans('chat.menu')}
          width={12}
          onPress={openMenu}
        />
      </Box>
      <Box style={isCramped && styles.hidden}>
        <ItemHeader
          status={status}
          role={role}
          note={payment?.status === 'succeeded' ? `(${trans('payments.paid')})` : undefined}
        />
        {!isBlocked(other) && (
          <ProductRequestHandler
            {...handlers}
            status={status}
            iAmGiver={role === 'giver'}
            isTaken={isTaken(request, product)}
            busy={isBusy}
          />
        )}
      </Box>
      <BoxAvoidKeyboard behavior="padding" types="grow">
        <Messages
          ref={messages}
          request={request}
          role={role}
          me={me}
          outbox={outbox}
          onCopy={copyText}
          onRetry={retry}
        />
        <Box>
          <Toast {...notice} containerStyle={styles.notice} leftTextStyle={styles.noticeText} />
        </Box>
        {amount > 0 && (
          <Box types="pa-spacing hr-t">
            <RoundButton
              types="stretch semibold pb0"
              leftIcon="credit-card"
              text={trans('chat.payment')}
              onPress={() => navigate('Payment', { subjectId: request.id, amount })}
            />
          </Box>
        )}
        {!isClosed && (
          <SendBox
            message={typed}
            onChange={type}
            pushMessage={pushMessage}
            isSending={isSending}
            scrollToEnd={scrollToEnd}
          />
        )}
      </BoxAvoidKeyboard>
      {cancelling && <ModalRejectTrate {...cancelling} />}
    </Box>
  );
}

/** What is told for a moment, and the function that tells it. */
function useNotice() {
  const [notice, setNotice] = useState({ leftText: '', visible: false });
  useEffect(() => {
    const hide = () => setNotice((now) => ({ ...now, visible: false }));
    const timer = notice.visible ? setTimeout(hide, 1500) : undefined;
    return () => clearTimeout(timer);
  }, [notice]);
  const show = (leftText: string) => setNotice({ leftText, visible: true });
  return [notice, show] as const;
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  notice: { height: 60 },
  noticeText: { fontSize: 17 },
});
