/*
 * Edits a text on a page of its own and reports each change to the opener through the onChangeText
 * it passed in the route parameters. Nothing is left to hand over at the end, so the button in the
 * header merely closes the page, and text typed before leaving any other way has been reported
 * too.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { TextArea } from '../../components/forms/TextArea';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useHeader, useNavigation } from '../../navigation/screen';

/** Writes a long text for the screen that has opened it. */
export default function InputTextScreen({ params }: ScreenProps<'InputTextOnNewScreen'>) {
  const { back } = useNavigation();
  // The label doubles as the placeholder when none is given, and a missing maxLength becomes 350,
  // which also goes into the helper text.
  const { label, placeholder = label, maxLength = 350, onChangeText } = params;
  // The parameter is just the starting value; from then on this state feeds the field.
  const [text, setText] = useState(params.text);
  function leave() {
    Keyboard.dismiss();
    back();
  }
  useHeader({
    headerRight: <NavigationBarButton red text={trans('publish.okBtn')} onPress={leave} />,
  });
  return (
    <Box types="grow white padded-horizontal">
      <TextArea
        placeholder={placeholder}
        maxLength={maxLength}
        numberOfLines={10}
        helper={trans('publish.description.helper', { count: maxLength })}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText(typed);
        }}
        textAreaStyle={styles.text}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ text: { height: 200 } });
