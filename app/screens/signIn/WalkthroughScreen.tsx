/*
 * Plays the film full screen and changes what lies over it as the film goes on. Each progress
 * report passes through playedTo, and the playback it returns decides whether the film is paused
 * and which foot is shown. Until 24.5 seconds there is a link to skip; from then on a button to
 * leave and a link to play again take its place, and at 26.5 the film pauses. Skipping and leaving
 * both go back to the screen before.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { video } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { LinkButton } from '../../components/basics/LinkButton';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { SoundButton } from '../../components/basics/SoundButton';
import { config } from '../../core/config';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { VideoView } from '../../platform/VideoView';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { playedTo, repeated, start } from './playback';

/** Plays the introduction film. */
export default function WalkthroughScreen() {
  const { back } = useNavigation();
  // Updated from the last value, as progress reports and the replay link both write it. Below 24.5
  // seconds playedTo hands back the same object, so React has no new state to render for those
  // reports.
  const [playback, setPlayback] = useState(start);
  const [isMuted, setMuted] = useState(true);
  // Set by the player's onReady and not reset here. Until then the loading indicator is active,
  // except in development.
  const [isLoaded, setLoaded] = useState(false);
  // A replay sets hasEnded and isRepeated together, so neither foot is drawn and the film runs
  // past 26.5 unpaused. Once it starts over, a report below 1 second restores the skip link.
  const { isPaused, hasEnded, isRepeated } = playback;
  return (
    <Box types="grow black">
      <VideoView
        source={video}
        fit="cover"
        isPaused={isPaused}
        isMuted={isMuted}
        onReady={() => setLoaded(true)}
        onProgress={(seconds) => setPlayback((last) => playedTo(seconds, last))}
        style={styles.film}
      />
      <Loading active={!isLoaded && !config.isDev} opacity={0} />
      <SoundButton
        isMuted={isMuted}
        onChange={setMuted}
        color={hasEnded ? Colors.white : Colors.red}
        style={styles.sound}
      />
      {!hasEnded && (
        <LinearGradient types="vertical" colors={shade} style={styles.foot}>
          <LinkButton cls="white center p10" text={trans('walkthrough.skip')} onPress={back} />
        </LinearGradient>
      )}
      {hasEnded && !isRepeated && (
        <Box style={styles.foot}>
          <RoundButton
            types="stretch outline white-outline"
            text={trans('walkthrough.start')}
            onPress={back}
          />
          <LinkButton
            cls="white center p10"
            text={trans('walkthrough.returnPlayVideo')}
            onPress={() => setPlayback(repeated)}
          />
        </Box>
      )}
    </Box>
  );
}

/** Keeps the link legible on any scene. */
const shade = ['transparent', 'rgba(0, 0, 0, 0.7)'] as const;
const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  film: { flex: 1 },
  sound: { top: Metrics.statusBarHeight + 6, right: 6 },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: baseSpacing,
    paddingTop: spacing(4),
    paddingBottom: baseSpacing + Metrics.notchPadding,
  },
});
