/*
 * Plays the film over the whole page, with pause and sound kept in this screen's state. As the
 * controls get no callbacks for restart or full screen, they offer play and pause only.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { video } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { SoundButton } from '../../components/basics/SoundButton';
import { VideoView } from '../../platform/VideoView';
import { VideoControls } from './VideoControls';

/** Plays the introduction film on a page of its own. */
export default function VideoScreen() {
  // The film starts by itself, but silently until the member turns the sound on.
  const [isPaused, setPaused] = useState(false);
  const [isMuted, setMuted] = useState(true);
  return (
    <Box types="grow black">
      <VideoView
        source={video}
        isPaused={isPaused}
        isMuted={isMuted}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <VideoControls isPaused={isPaused} onPause={setPaused} />
      <SoundButton isMuted={isMuted} onChange={setMuted} style={styles.sound} />
    </Box>
  );
}

/**
 * The sound button is drawn after the controls, so their touch layer doesn't cover it.
 */
const styles = StyleSheet.create({ sound: { top: 20, right: 6 } });
