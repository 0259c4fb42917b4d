import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../../app/components/basics/RoundButton';
import { SText } from '../../../app/components/basics/SText';
import { DialogLayer } from '../../../app/components/dialogs/DialogLayer';
import { Modal } from '../../../app/components/dialogs/Modal';
import { ModalBottom } from '../../../app/components/dialogs/ModalBottom';
import { BigModal, ModalFullScreen } from '../../../app/components/dialogs/ModalFullScreen';

const nothing = () => {};

export const Dialogs = () => (
  <>
    <Screen>
      <Modal
        visible
        dismiss={nothing}
        title="Modal"
        text="Una pregunta o un mensaje."
        subText="Y algo más."
      >
        <RoundButton types="pb0" text="Aceptar" />
      </Modal>
    </Screen>
    <Screen>
      <ModalBottom
        visible
        image="megaphone"
        title="ModalBottom"
        text="Un consejo al pie de la pantalla."
        cancelText="Ahora no"
        dismiss={nothing}
        okText="Vale"
        action={nothing}
      />
    </Screen>
    <Screen>
      <BigModal visible dismiss={nothing}>
        <SText cls="center mt20">BigModal</SText>
      </BigModal>
    </Screen>
    <Screen>
      <ModalFullScreen visible dismiss={nothing}>
        <SText cls="center mt20">ModalFullScreen</SText>
      </ModalFullScreen>
    </Screen>
  </>
);

/** A dialog lies over what stands in its layer. */
const Screen = ({ children }: { children: ReactNode }) => (
  <View style={styles.screen}>
    <DialogLayer>{children}</DialogLayer>
  </View>
);

const styles = StyleSheet.create({
  screen: { height: 300, overflow: 'hidden', backgroundColor: '#F4F5F7' },
});
