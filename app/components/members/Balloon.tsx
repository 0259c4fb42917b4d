import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cutText } from '../../core/format';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

type Props = {
  text: string;
  /** A message received; its balloon points to the left. */
  direction?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a member wrote, over their card. A long text opens at a press. */
export function Balloon({ text, direction = false, style }: Props) {
  const [showFull, setShowFull] = useState(false);
  const beginning = cutText(text, horizontal(70));
  const isLong = beginning !== text;
  return (
    <Touchable
      onPress={isLong ? () => setShowFull(!showFull) : undefined}
      style={[styles.block, style]}
    >
      <View style={[styles.balloon, direction ? styles.received : styles.sent]}>
        <SText cls="black" style={styles.text}>
          {isLong && !showFull ? beginning + trans('profile.more') : text}
        </SText>
      </View>
    </Touchable>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  block: { marginHorizontal: 20 },
  balloon: {
    ...BasicStyles.shadow.light,
    marginTop: 5,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  received: { borderTopLeftRadius: 0 },
  sent: { borderTopRightRadius: 0 },
  text: { fontSize: horizontal(15) },
});
