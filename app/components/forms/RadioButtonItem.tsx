import { StyleSheet, View } from 'react-native';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

type Props = {
  label: string;
  helper?: string;
  collapsedHelper?: boolean;
  isSelected: boolean;
  onPress: () => void;
};

/** An option of a `RadioButton`. */
export function RadioButtonItem({
  label,
  helper,
  collapsedHelper = false,
  isSelected,
  onPress,
}: Props) {
  return (
    <Touchable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.item}>
      <Box types="row align-flex-start mb-spacing">
        <View style={[styles.ring, isSelected && styles.chosenRing]}>
          {isSelected && <View style={styles.dot} />}
        </View>
        <Box types="grow pl10 align-stretch">
          <SText numberOfLines={1}>{label}</SText>
          {helper && !collapsedHelper && <SText cls="size12 secondary mt5">{helper}</SText>}
        </Box>
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 44 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.darkgray,
    borderRadius: 10,
  },
  chosenRing: { borderColor: Colors.red },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.red },
});
