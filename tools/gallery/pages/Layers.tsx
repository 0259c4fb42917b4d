/*
 * Shows things that lie over or below other content: a fade, a toast, a loading layer and a
 * footer. One flag opens and closes both the fade and the toast; the two round buttons toggle it,
 * and the toast's own button only closes it. The loading layer ignores the flag and stays active.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../../../app/components/basics/Box';
import { Fade } from '../../../app/components/basics/Fade';
import { Footer } from '../../../app/components/basics/Footer';
import { Loading } from '../../../app/components/basics/Loading';
import { RoundButton } from '../../../app/components/basics/RoundButton';
import { SText } from '../../../app/components/basics/SText';
import { Toast } from '../../../app/components/basics/Toast';

export function Layers() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <RoundButton text={isOpen ? 'Ocultar' : 'Mostrar'} onPress={() => setOpen(!isOpen)} />
      <Fade visible={isOpen}>
        <Box types="shadow rounded pa-spacing white">
          <SText>Fade</SText>
        </Box>
      </Fade>
      <View style={styles.frame}>
        <SText cls="p10">Toast</SText>
        <Toast
          visible={isOpen}
          leftText="Has descartado este regalo"
          rightText="Deshacer"
          onPressRight={() => setOpen(false)}
        />
      </View>
      <View style={styles.frame}>
        <SText cls="p10">Loading: lo que hay debajo se ve un poco</SText>
        <Loading active />
      </View>
      <View style={styles.frame}>
        <Footer>
          <RoundButton types="stretch pb0" text="Solicitar" onPress={() => setOpen(!isOpen)} />
        </Footer>
      </View>
    </>
  );
}

/**
 * Acts as a small screen of its own: children gather at the bottom, and whatever reaches beyond
 * the 150 points of height is clipped, so a toast or layer can't spill over the samples around it.
 */
const styles = StyleSheet.create({
  frame: {
    height: 150,
    justifyContent: 'flex-end',
    backgroundColor: '#F4F5F7',
    overflow: 'hidden',
  },
});
