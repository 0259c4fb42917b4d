import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Live } from '../../components/basics/Live';
import { SText } from '../../components/basics/SText';
import { TextField } from '../../components/forms/TextField';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const cells = [0, 1, 2, 3, 4];

interface Props {
  value: string;
  onChange: (code: string) => void;
  error?: string;
}

/**
 * Five cells, a digit each. One field that can't be seen lies over them and takes the typing, always
 * behind the last digit: nobody sees where else it would go.
 */
export function PostalCodeField({ value, onChange, error }: Props) {
  const [isFocused, setFocused] = useState(false);
  const [touched, setTouched] = useState({ start: 0, end: 0 });
  // Has to be a new one for browsers to put back a caret that was moved.
  const end = { ...touched, start: value.length, end: value.length };
  return (
    <View>
      <View style={styles.cells}>
        {cells.map((at) => (
          <View key={at} style={[styles.cell, isFocused && at === value.length && styles.next]}>
            <SText cls="size22 semibold">{value[at]}</SText>
          </View>
        ))}
        <TextField
          aria-label={trans('interactionLocationPermissions.postalCode')}
          aria-invalid={Boolean(error)}
          inputMode="numeric"
          autoComplete="postal-code"
          caretHidden
          maxLength={cells.length}
          value={value}
          onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
          selection={end}
          onSelectionChange={({ nativeEvent }) => setTouched(nativeEvent.selection)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.field}
        />
      </View>
      <Live news={error}>
        <SText cls="size14 error center" style={styles.error}>
          {error}
        </SText>
      </Live>
    </View>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', alignSelf: 'center', gap: horizontal(8) },
  cell: {
    width: horizontal(44),
    height: horizontal(52),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.red,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  next: { backgroundColor: Colors.lightRed },
  // iPhones give no touch to what is less visible than 0.01.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02 },
  error: { minHeight: 30, marginTop: 8 },
});
