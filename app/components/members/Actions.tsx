import { StyleSheet } from 'react-native';
import { shareGlyph } from '../../core/sharing';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

type Props = {
  /** What the buttons are for, where there are several such rows. */
  of?: string;
  likes: number;
  liked: boolean;
  onLike?: () => void;
  onShare?: () => void;
  /** Nobody is invited to see a private item. */
  privatized?: boolean;
};

/** What can be done with an item, under its photos. */
export function Actions({ of, likes, liked, onLike, onShare, privatized = false }: Props) {
  const named = (action: string) => (of ? `${action}: ${of}` : action);
  return (
    <Box types="row push-right" style={styles.row}>
      <Touchable
        aria-label={named(`${trans('spoken.like')}, ${likes}`)}
        isOn={liked}
        onPress={onLike}
        style={styles.action}
      >
        <Icon name={liked ? 'heart_select' : 'heart'} color={Colors.red} />
        <SText cls="secondary size14 ml10">{likes}</SText>
      </Touchable>
      {privatized ? (
        <Box accessible role="img" aria-label={trans('spoken.private')} style={styles.action}>
          <Icon name="pass" color={Colors.darkgray} />
        </Box>
      ) : (
        <Touchable
          aria-label={named(trans('spoken.share'))}
          onPress={onShare}
          style={styles.action}
        >
          <Icon name={shareGlyph} color={Colors.darkgray} />
        </Touchable>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  // The last glyph ends where the row does, not its target.
  row: { gap: 3, marginRight: -12 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 44,
  },
});
