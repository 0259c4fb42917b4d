/*
 * Shows the tips in a slider inside a dialog, with one button that turns the page and at the end
 * closes the dialog. The slider reports the page it shows, which decides between "next" and
 * "done", and the button moves the slider through its ref, so swiping and pressing stay in step.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { RoundButton } from '../../components/basics/RoundButton';
import { Slider, type SliderHandle } from '../../components/basics/Slider';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/**
 * Each name is a key of Images.publishTips and also the end of a text key, so a further tip needs
 * an entry in both. The last page follows from the length: with three tips it is index 2.
 */
const tips = ['one', 'two', 'three'] as const;

/** Advice on how to publish a gift that finds somebody, a page for each piece. */
export const TipsModal = ({ visible, dismiss }: { visible: boolean; dismiss: () => void }) => (
  <Modal visible={visible} dismiss={dismiss}>
    <Tips onDone={dismiss} />
  </Modal>
);

function Tips({ onDone }: { onDone: () => void }) {
  const slider = useRef<SliderHandle>(null);
  // Starting with false is right as long as there is more than one tip.
  const [isLast, setLast] = useState(false);
  return (
    <>
      <Slider
        ref={slider}
        width={width}
        onChange={(shown) => setLast(shown === tips.length - 1)}
        paginatorColor={Colors.red}
        slideWrapperStyle={styles.slide}
      >
        {tips.map((tip) => (
          <View key={tip} style={styles.tip}>
            <Image source={Images.publishTips[tip]} style={styles.image} />
            <SText cls="text mt30 mb10">{trans(`publish.tipsModal.${tip}`)}</SText>
          </View>
        ))}
      </Slider>
      <View style={styles.button}>
        <RoundButton
          types="semibold small-padded pb0"
          text={trans(isLast ? 'done' : 'next')}
          onPress={() => (isLast ? onDone() : slider.current?.next())}
        />
      </View>
    </>
  );
}

/**
 * Both spacings are taken off the screen twice for the width below, once for each side.
 */
const { baseSpacing, spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
/** What the margins of the dialog leave. */
const width = Metrics.screenWidth - 2 * baseSpacing - 2 * spacing(1.5);
const styles = StyleSheet.create({
  slide: { justifyContent: 'flex-start' },
  tip: { alignItems: 'center' },
  image: { width: horizontal(200), height: horizontal(200) },
  button: { marginTop: baseSpacing },
});
