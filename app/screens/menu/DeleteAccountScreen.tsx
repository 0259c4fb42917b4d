/*
 * Shows a picture and an explanation that scroll above a fixed pair of buttons. One sends the
 * account's deletion through useCommand, the other goes back. The explanation ends in the help
 * address, which opens a message to it.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { appSettings } from '../../core/config';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { links } from '../../platform/links';
import auth from '../../state/auth';
import { Metrics } from '../../theme/metrics';

/** Tells what it means to leave the service, and does so. */
export default function DeleteAccountScreen() {
  const { back } = useNavigation();
  // The busy state goes to the delete button alone. Nothing here navigates once the deletion is
  // done, so what follows must come from the command or from the state it changes.
  const [send, isBusy] = useCommand();
  // The same setting gives the visible text and the mailto link, so the two can't differ.
  const { help } = appSettings.emails;
  return (
    <Box types="grow white">
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.deleteAccount} resizeMode="contain" style={styles.picture} />
        <SText style={styles.text}>
          {trans('deleteAccount.text')}
          <SText role="link" cls="accent" onPress={() => links.open(`mailto:${help}`)}>
            {help}
          </SText>
        </SText>
      </ScrollView>
      <Footer style={styles.foot}>
        <Box types="grow">
          <RoundButton
            types="outline stretch semibold pb0"
            text={trans('deleteAccount.delete')}
            busy={isBusy}
            onPress={() => send(auth.deleteAccount())}
          />
        </Box>
        <Box types="grow">
          <RoundButton
            types="stretch semibold pb0"
            text={trans('deleteAccount.cancel')}
            onPress={back}
          />
        </Box>
      </Footer>
    </Box>
  );
}

/**
 * Heights and the line height use the horizontal scale too, so the picture's frame and the text
 * follow the width of the screen, not its height.
 */
const { horizontal } = Metrics.scale;
const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing(1.5), padding: baseSpacing },
  picture: { width: horizontal(300), height: horizontal(200) },
  text: { lineHeight: horizontal(24) },
  foot: { flexDirection: 'row', gap: baseSpacing },
});
