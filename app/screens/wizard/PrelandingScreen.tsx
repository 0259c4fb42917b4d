/*
 * Shows a still of the film, three ways to earn karma and links onwards. Pressing play hides the
 * still and mounts the floating film beside the scroll view, not in it, so that it can cover the
 * whole screen. For that the film needs two things from here: the measured place of the still and
 * the scroll offset. This screen also holds the film's state, so that leaving for another screen
 * can pause it.
 */
import { Fragment, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images, { video } from '../../assets/images';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import tutorials from '../../state/tutorials';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { FloatingVideo } from './FloatingVideo';
import { PlayButton } from './VideoControls';

/** Welcomes a member with the introduction film, and shows the ways to earn karma. */
export default function PrelandingScreen() {
  const dispatch = useDispatch();
  const { back, navigate, setParams } = useNavigation<'Prelanding'>();
  // The profile is preferred, and the signed-in user stands in until there is one.
  const me = useSelector(({ auth, myProfile }) => myProfile.profile ?? auth.user);
  // Missing counts are taken as 0, so no way is ticked before the numbers are there.
  const { giver = 0, receiver = 0, friends = 0 } = me?.gamification ?? {};

  // Measured within the scrolled content, so it stays the same while the page scrolls. The film
  // subtracts the offset itself.
  const [place, setPlace] = useState(thumbnail);
  // Made once and kept: the scroll event writes to it directly, without rendering the screen again
  // for each movement.
  const [scrolled] = useState(() => new Animated.Value(0));
  // Never goes back to false: once started, the film stays mounted, and pausing doesn't lose its
  // position.
  const [hasStarted, setStarted] = useState(false);
  const [isPaused, setPaused] = useState(true);
  const [isFullScreen, setFullScreen] = useState(false);
  function start() {
    analytics.trackEvent(analytics.events.video, { analyticsId: 'IntroYorbel' });
    setStarted(true);
    setPaused(false);
  }
  // The header goes and returns together with the full screen. Both ways of leaving it, the button
  // and the escape in the film, come through here, so the header can't stay hidden.
  function fill(isFull: boolean) {
    setFullScreen(isFull);
    setParams({ hideHeader: isFull });
  }
  /** The film waits for the member to come back. */
  const leaveTo = (open: () => void) => () => {
    // This screen may stay mounted beneath the next one, where the film would otherwise play on.
    setPaused(true);
    open();
  };

  // Each name picks both the texts and the picture, so a new way needs an entry in each. The list
  // is constant in type for the pictures to be looked up by name. A way is ticked from a count of
  // 1.
  const ways = [
    {
      name: 'generosity',
      isDone: giver > 0,
      // The result of the dispatch is dropped, as a way to open returns nothing.
      open: () => void dispatch(navigation.publishProduct()),
    },
    { name: 'sustainability', isDone: receiver > 0, open: () => navigate('Finder') },
    { name: 'impact', isDone: friends > 0, open: () => navigate('Invite') },
  ] as const;
  return (
    <View style={styles.page}>
      <ScrollView
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
        contentContainerStyle={styles.content}
      >
        <View
          onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}
          style={[styles.thumbnail, hasStarted && styles.hidden]}
        >
          <Image source={Images.videoThumbnail} style={styles.still} />
          {!hasStarted && <PlayButton onPress={start} />}
        </View>
        <SText role="heading" cls="size22 semibold center" style={styles.title}>
          {trans('preLanding.title')}
        </SText>
        {ways.map(({ name, isDone, open }) => {
          // For 'impact' the texts come from 'preLanding.impact'.
          const { title, text } = titled(`preLanding.${name}`);
          return (
            <Fragment key={name}>
              <ListItemSeparator />
              <Touchable onPress={leaveTo(open)} style={styles.way}>
                <Image source={Images.preLanding[name]} style={styles.picture} />
                <View style={styles.texts}>
                  <SText cls="semibold">{title}</SText>
                  <SText cls="size14 secondary">{text}</SText>
                </View>
                {isDone && <Image source={Images.icons.check} style={styles.check} />}
              </Touchable>
            </Fragment>
          );
        })}
        <ListItemSeparator />
        <Touchable onPress={leaveTo(() => navigate('MyProfile'))} style={styles.way}>
          <SText cls="accent grow">{trans('preLanding.getKarma')}</SText>
          <Icon name="chevron-right" size={12} color={Colors.red} />
        </Touchable>
        <LinkButton
          cls="size14 secondary center mt20"
          text={trans('preLanding.noMore')}
          onPress={() => {
            // Dispatched before going back, while this screen is still the current one.
            dispatch(tutorials.unsetPrelanding());
            back();
          }}
        />
      </ScrollView>
      {hasStarted && (
        <FloatingVideo
          source={video}
          place={place}
          scrolled={scrolled}
          isPaused={isPaused}
          onPause={setPaused}
          isFullScreen={isFullScreen}
          onFullScreen={fill}
        />
      )}
    </View>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
/**
 * The page's width less a margin on both sides. With a screen of 375 and a margin of 15 that is
 * 345, and the film's height at 16 to 9 is about 194.
 */
const width = Metrics.screenWidth - 2 * baseSpacing;
/** Where the film stands until the page has been measured. */
const thumbnail = { x: baseSpacing, y: baseSpacing, width, height: (width * 9) / 16 };
/**
 * The still keeps its room when hidden, since only its opacity changes. The film lies over that
 * gap, and the texts below don't jump. The page clips what reaches beyond it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  content: { paddingVertical: baseSpacing, paddingBottom: spacing(2) + Metrics.notchPadding },
  thumbnail: {
    width,
    height: thumbnail.height,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
  },
  still: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  title: { margin: baseSpacing },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: baseSpacing,
    paddingVertical: 10,
  },
  picture: { width: 48, height: 48 },
  texts: { flex: 1 },
  check: { width: 24, height: 24 },
});
