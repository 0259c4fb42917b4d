import { Pressable, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { links } from '../../platform/links';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { cutAtLinks, linkTo } from './chatRules';

type Props = {
  /** Its place alone doesn't say that to everybody. */
  author: string;
  text: string;
  /** When it was written, or where it is on its way. */
  time: string;
  isMine: boolean;
  color: 'orange' | 'pink';
  /** Is called with the text on a long press. */
  onPress: (text: string) => void;
  /** For a message that didn't get through. */
  onRetry?: () => void;
};

/** Above each message; a row of its own between them would double what a list draws. */
export const messageGap = 12;

/** What one of the two has written: the member's own at the right, the other's at the left. */
export function MessageItem(props: Props) {
  const { author, text, time, isMine, color, onPress, onRetry } = props;
  return (
    <Box types={isMine ? 'align-right' : 'align-left'} style={styles.message}>
      <Pressable
        // Otherwise the text itself is read, and each link in it can be opened.
        accessible={Boolean(onRetry)}
        tabIndex={onRetry ? 0 : -1}
        role={onRetry && 'button'}
        onPress={onRetry}
        onLongPress={() => onPress(text)}
        style={[styles.balloon, isMine ? [styles.mine, grounds[color]] : styles.theirs]}
      >
        <SText role="article" aria-label={`${author}: ${text}`} cls="size16 black">
          {cutAtLinks(text).map((part, at) =>
            at % 2 ? (
              <SText
                // biome-ignore lint/suspicious/noArrayIndexKey: a message doesn't change
                key={at}
                role="link"
                cls="size16 black"
                style={styles.link}
                onPress={() => links.open(linkTo(part))}
              >
                {part}
              </SText>
            ) : (
              part
            ),
          )}
        </SText>
      </Pressable>
      <SText cls={onRetry ? 'size12 error' : 'size12 secondary'}>{time}</SText>
    </Box>
  );
}

const { baseSpacing } = Metrics.grid;
const grounds = {
  orange: { backgroundColor: Colors.orangeFaded },
  pink: { backgroundColor: Colors.pinkFaded },
};
const styles = StyleSheet.create({
  message: { gap: 4, paddingTop: messageGap },
  balloon: {
    // Room at the other side tells at a glance whose it is.
    maxWidth: 0.8 * (Metrics.screenWidth - 2 * baseSpacing),
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 20,
  },
  mine: { borderTopRightRadius: 0 },
  theirs: { borderTopLeftRadius: 0, backgroundColor: Colors.white },
  link: { textDecorationLine: 'underline' },
});
