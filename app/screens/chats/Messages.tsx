import { memo, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Spacer } from '../../components/basics/Spacer';
import { useNow } from '../../components/basics/useNow';
import { type Role, roleLooks, stageOf } from '../../core/exchange';
import { type ChatMessage, type Id, type ProductRequest, sameId } from '../../core/records';
import { timeUntilToday } from '../../core/relativeTime';
import { trans } from '../../core/texts/trans';
import { say } from '../../platform/screenReader';
import type { Outgoing } from '../../state/writing';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { isTaken } from '../requests/requestRules';
import { ChatNote } from './ChatNote';
import { expiryNote, otherIn } from './chatRules';
import { MessageItem, messageGap } from './MessageItem';

type Props = {
  ref: Ref<{ scrollToEnd: () => void }>;
  request: ProductRequest;
  role: Role;
  me?: Id;
  outbox: Outgoing[];
  onCopy: (text: string) => void;
  onRetry: (message: Outgoing) => void;
};

/** The conversation, with its newest message in view. */
export function Messages(props: Props) {
  const { ref, request, role, me, outbox, onCopy, onRetry } = props;
  const list = useRef<FlatList>(null);
  const now = useNow();
  useImperativeHandle(ref, () => ({
    scrollToEnd: () => list.current?.scrollToOffset({ offset: 0 }),
  }));
  const { color } = roleLooks[role];
  const stageNote = stageOf(request.status).note;
  const isReserved = isTaken(request, request.product);
  const note = isReserved
    ? trans('chat.modals.reserved.title')
    : stageNote && trans(stageNote[role]);
  const other = otherIn(request, role).name;
  const expiry = isReserved ? '' : expiryNote(request, role, other);

  useArrivals(request.chat.messages, me, other);
  const messages = [...outbox, ...request.chat.messages];
  return (
    <FlatList<ChatMessage | Outgoing>
      ref={list}
      inverted={messages.length > 0}
      data={messages}
      keyExtractor={(item) => ('key' in item ? `new ${item.key}` : String(item.id))}
      renderItem={({ item }) => <Message {...{ item, me, other, color, now, onCopy, onRetry }} />}
      windowSize={7}
      // The newest message is the first row.
      ListHeaderComponent={
        <Box>
          {note && (
            <Box style={styles.note}>
              <ChatNote text={note} color={color} />
            </Box>
          )}
          <Spacer height={30} />
        </Box>
      }
      ListFooterComponent={expiry ? <ChatNote text={expiry} color={color} /> : null}
      ListFooterComponentStyle={styles.oldest}
      // Who reads older messages isn't moved when a new one comes.
      maintainVisibleContentPosition={{ minIndexForVisible: 1, autoscrollToTopThreshold: 50 }}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/** Has screen readers say what arrives while the chat is open. */
function useArrivals(messages: ChatMessage[], me: Id | undefined, other: string) {
  const newest = messages.find(({ system, from }) => system || !sameId(from.id, me));
  const heard = useRef(newest?.id);
  useEffect(() => {
    if (!newest || newest.id === heard.current) return;
    heard.current = newest.id;
    say(newest.system ? newest.text : `${other}: ${newest.text}`);
  }, [newest, other]);
}

type RowProps = Pick<Props, 'me' | 'onCopy' | 'onRetry'> & {
  item: ChatMessage | Outgoing;
  other: string;
  color: 'orange' | 'pink';
  now: number;
};

/** A list draws its rows again at each step of scrolling. */
const Message = memo(function Message(props: RowProps) {
  const { item, me, other, color, now, onCopy, onRetry } = props;
  if ('key' in item) {
    const time = trans(item.hasFailed ? 'chat.retry' : 'chat.sending');
    const retry = item.hasFailed ? () => onRetry(item) : undefined;
    const own = { author: trans('spoken.me'), text: item.text, color, onPress: onCopy };
    return <MessageItem isMine {...own} time={time} onRetry={retry} />;
  }
  const { system, text, from, created_at } = item;
  if (system) {
    return (
      <Box style={styles.note}>
        <ChatNote text={text} color={color} />
      </Box>
    );
  }
  const isMine = sameId(from.id, me);
  const time = timeUntilToday(created_at, now);
  const author = isMine ? trans('spoken.me') : other;
  return <MessageItem {...{ author, text, time, isMine, color }} onPress={onCopy} />;
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.lightergray },
  content: { paddingHorizontal: Metrics.grid.baseSpacing },
  note: { paddingTop: messageGap },
  oldest: { paddingTop: 10 },
});
