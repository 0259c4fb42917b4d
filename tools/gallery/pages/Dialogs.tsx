import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../app/components/basics/Card';
import { RoundButton } from '../../../app/components/basics/RoundButton';
import { SText } from '../../../app/components/basics/SText';
import { DialogLayer } from '../../../app/components/dialogs/DialogLayer';
import { EditorSheet } from '../../../app/components/dialogs/EditorSheet';
import { InteractionContainer } from '../../../app/components/dialogs/InteractionContainer';
import { Modal } from '../../../app/components/dialogs/Modal';
import { BigModal, ModalFullScreen } from '../../../app/components/dialogs/ModalFullScreen';
import { ModalImageViewer } from '../../../app/components/dialogs/ModalImageViewer';
import { ModalBottom } from '../../../app/unused/ModalBottom';
import { gifts } from './photos';

const nothing = () => {};
const white = { borderColor: 'white', backgroundColor: 'white' };
const photos = gifts.slice(0, 3).map(([, photo]) => ({ url: (photo as { uri: string }).uri }));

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
    <Screen>
      <EditorSheet
        visible
        dismiss={nothing}
        title="EditorSheet, con un título que no cabe en una línea"
        button="Listo!"
        onPress={nothing}
      >
        <Card style={styles.card}>
          <SText>Lo que se edita</SText>
        </Card>
      </EditorSheet>
    </Screen>
    <Screen height={667}>
      <ModalImageViewer visible dismiss={nothing} images={photos} />
    </Screen>
    <Screen height={667}>
      <InteractionContainer
        fixedCircle
        headerWithoutSpace
        backable
        closable
        upperTitle="InteractionContainer"
        upperTitleStyle={{ marginBottom: 20 }}
        icon="signupSuccess"
        iconIsImage
        iconStyle={{ width: 140, height: 140, borderRadius: 70, borderWidth: 7, ...white }}
        centered
        contentTitle="Tu regalo ya está en órbita"
        text="Ya tienes publicado tu regalo en busca de su nuevo dueño. Es el momento ideal para compartirlo."
        buttons={[
          { text: 'Compartir', onPress: nothing },
          { text: 'Ahora no', link: true, onPress: nothing },
        ]}
      />
    </Screen>
  </>
);

/** A dialog lies over what stands in its layer. */
export const Screen = ({ height, children }: { height?: number; children: ReactNode }) => (
  <View style={[styles.screen, height ? { height } : undefined]}>
    <DialogLayer>{children}</DialogLayer>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 16 },
  screen: { height: 300, overflow: 'hidden', backgroundColor: '#F4F5F7' },
});
