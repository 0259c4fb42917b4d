import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Icon } from '../basics/Icon';
import { Touchable } from '../basics/Touchable';
import { Input, type InputProps } from './Input';

/** A field whose text stays hidden until the eye beside it is pressed. */
export function InputPassword<const S extends string>(props: InputProps<S>) {
  const [isShown, setShown] = useState(false);
  return (
    <View style={styles.block}>
      <Input<S>
        secureTextEntry={!isShown}
        autoCapitalize="none"
        autoCorrect={false}
        {...(props as InputProps<S>)}
        inputStyle={[styles.input, props.inputStyle]}
      />
      <Touchable
        aria-label={trans(isShown ? 'spoken.hidePassword' : 'spoken.showPassword')}
        onPress={() => setShown(!isShown)}
        style={[styles.eye, props.withoutError && styles.low]}
      >
        <Icon name={isShown ? 'eye-off' : 'eye-on'} size={30} color={Colors.darkgray} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  input: { paddingRight: 50 },
  eye: {
    position: 'absolute',
    right: 3,
    bottom: 33,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  low: { bottom: 3 },
});
