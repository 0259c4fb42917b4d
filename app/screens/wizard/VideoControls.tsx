/*
 * Draws the buttons over a film and tells the owner what was pressed, without touching the player.
 * Only whether the buttons are visible is kept here; pause and full screen come in as props and
 * change through callbacks. A layer beneath the buttons takes the touches that miss them and
 * toggles their visibility. The play button is exported too, for a still that has no film yet.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Icon } from '../../components/basics/Icon';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';

/**
 * The owner holds the pause, so that it can also stop the film for reasons of its own.
 */
export interface Playing {
  isPaused: boolean;
  onPause: (isPaused: boolean) => void;
}
interface Props extends Playing {
  /**
   * Without this callback there is no restart button, and the same goes for full screen.
   */
  onRestart?: () => void;
  isFullScreen?: boolean;
  onFullScreen?: (isFullScreen: boolean) => void;
}

/** The buttons over a film, which a touch on it shows and hides. */
export function VideoControls({
  isPaused,
  onPause,
  onRestart,
  isFullScreen = false,
  onFullScreen,
}: Props) {
  // The buttons start hidden, so a film that plays at once isn't covered.
  const [isVisible, setVisible] = useState(false);
  // Wraps what a button does so that the buttons vanish with the press. Pausing isn't wrapped: the
  // buttons stay, and play takes the place of pause, one touch away.
  const hideAfter = (act: () => void) => () => {
    setVisible(false);
    act();
  };
  return (
    <View style={styles.layer}>
      <Pressable
        role="button"
        aria-label={trans('spoken.videoControls')}
        aria-expanded={isVisible}
        onPress={() => setVisible(!isVisible)}
        style={StyleSheet.absoluteFill}
      />
      {isVisible && (
        <>
          {onRestart && (
            <VideoButton
              name="video-restart"
              label={trans('spoken.restart')}
              onPress={hideAfter(onRestart)}
            />
          )}
          {isPaused ? (
            <PlayButton onPress={hideAfter(() => onPause(false))} />
          ) : (
            <VideoButton
              large
              name="video-pause"
              label={trans('spoken.pause')}
              onPress={() => onPause(true)}
            />
          )}
          {onFullScreen && (
            <VideoButton
              name={isFullScreen ? 'video-fullscreen2-off' : 'video-fullscreen2'}
              label={trans(isFullScreen ? 'spoken.leaveFullScreen' : 'spoken.fullScreen')}
              onPress={hideAfter(() => onFullScreen(!isFullScreen))}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * Brings its own label and size, so it looks alike over the still and over the film.
 */
export const PlayButton = ({ onPress }: { onPress: () => void }) => (
  <VideoButton large name="video-play" label={trans('spoken.play')} onPress={onPress} />
);

interface ButtonProps {
  name: IconName;
  label: string;
  large?: boolean;
  onPress: () => void;
}
/**
 * The large style comes last, so its measures replace those of the plain button.
 */
const VideoButton = ({ name, label, large = false, onPress }: ButtonProps) => (
  <Touchable aria-label={label} onPress={onPress} style={[styles.button, large && styles.large]}>
    <Icon name={name} size={large ? 30 : 20} color={Colors.white} />
  </Touchable>
);

/**
 * Half the size as radius makes a circle: 44 gives a radius of 22.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
  },
  button: {
    ...round(44),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  large: round(60),
});
