/*
 * Shows the back-end's slides one by one, with a single button that leads through them and then
 * out. The slider reports its position, and from that follow the button's text, what it does and
 * which event is tracked. Swiping and pressing thus end in the same state, because the button only
 * asks the slider to move and never sets the index itself.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { RoundButton } from '../../components/basics/RoundButton';
import { Slider, type SliderHandle } from '../../components/basics/Slider';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import type { WizardContent } from '../../core/records';
import { trans } from '../../core/texts/trans';
import type { ScreenProps } from '../../navigation/screen';
import wizard from '../../state/wizard';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/**
 * One entry of this list is handed whole to a slide as its props.
 */
type Slides = NonNullable<WizardContent['MOTIVATION']>;

/** Shows a new member what the service is good for, in the back-end's own words. */
export default function WizardMotivationScreen({
  params: { payload: slides = [] },
}: ScreenProps<'WizardMotivation'>) {
  const dispatch = useDispatch();
  // Moving on is a command to the slider, not a prop, hence the handle.
  const slider = useRef<SliderHandle>(null);
  const [index, setIndex] = useState(0);
  // With three slides index 2 is the last. With none, 0 is compared with -1, so the button
  // continues at once and the member isn't stuck.
  const isLast = index >= slides.length - 1;
  // Undefined for an empty list or a slide without an event, and then nothing is tracked.
  const event = slides[index]?.event;
  // Runs for the first slide too, on mounting, and again when another slide brings a different
  // event.
  useEffect(() => {
    if (event) analytics.trackEvent(event);
  }, [event]);
  return (
    <Box types="grow white with-status-bar">
      <ScrollView contentContainerStyle={styles.content}>
        <Slider ref={slider} paginatorColor={Colors.red} onChange={setIndex}>
          {slides.map((slide) => (
            <Slide key={slide.text} {...slide} />
          ))}
        </Slider>
      </ScrollView>
      <View style={styles.foot}>
        <RoundButton
          types="stretch semibold pb0"
          text={trans(isLast ? 'continue' : 'next')}
          onPress={() =>
            isLast ? dispatch(wizard.navigateToNextIfNeeded()) : slider.current?.next()
          }
        />
      </View>
    </Box>
  );
}

/**
 * The text is cut at each '<br>' into paragraphs, so 'A<br><br>B' gives three, the middle one
 * empty. A picture is drawn only if it has an address, and both its sides are scaled by the same
 * function, which keeps its proportions.
 */
const Slide = ({ text, image }: Slides[number]) => (
  <View style={styles.slide}>
    <Box types="row">
      <Image source={Images.icons.logo} style={styles.mark} />
      <Icon name="logo" size={16} color={Colors.red} />
    </Box>
    {image?.uri && (
      <Image
        source={{ uri: image.uri }}
        resizeMode="contain"
        style={{ width: horizontal(image.width), height: horizontal(image.height) }}
      />
    )}
    {text.split('<br>').map((paragraph, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: an empty one may stand there twice
      <SText key={place} cls="size20 self-left">
        {paragraph}
      </SText>
    ))}
  </View>
);

/**
 * Read when a slide renders, after the module has been evaluated.
 */
const { horizontal } = Metrics.scale;
const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  slide: { alignSelf: 'stretch', alignItems: 'center', gap: 20, padding: spacing(1.5) },
  mark: { width: 28, height: 28, marginRight: 8 },
  foot: { padding: baseSpacing, paddingBottom: baseSpacing + Metrics.notchPadding },
});
