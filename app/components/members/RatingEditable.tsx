import { StyleSheet } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { Touchable } from '../basics/Touchable';

type Props = {
  /** 0 until a mark is given. */
  value: number;
  onValueChange: (value: number) => void;
  iconWidth?: number;
  disabled?: boolean;
};

/** Five stars to give a mark with. */
export function RatingEditable({ value, onValueChange, iconWidth = 45, disabled = false }: Props) {
  return (
    <Box types="row" role="radiogroup">
      {[1, 2, 3, 4, 5].map((mark) => (
        <Touchable
          key={mark}
          role="radio"
          aria-checked={mark === value}
          aria-label={trans('spoken.stars', { count: mark })}
          disabled={disabled}
          onPress={() => onValueChange(mark)}
          style={styles.star}
        >
          <Icon name="star" size={iconWidth} color={mark <= value ? Colors.red : Colors.redFaded} />
        </Touchable>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  star: { flex: 1, alignItems: 'center', paddingVertical: 20 },
});
