/*
 * Shows one code field and one button, whose look follows what has been typed. The trimmed text
 * decides everything: with none, submitting leads to InitialPoint, and otherwise the code is sent
 * to be checked. The closer skips without submitting.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { TextField } from '../../components/forms/TextField';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import invitationCode from '../../state/invitationCode';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';

const { invitation } = analytics.events;

/** Asks a new member for the code of who has invited them. */
export default function IntroduceInvitationCodeScreen() {
  const { navigate } = useNavigation();
  const [send] = useCommand({ tells: true });
  const [text, setText] = useState('');
  // Spaces alone count as no code: "  " gives the white button and skips, while " ab1 " is checked
  // as "ab1". The field's limit of ten characters applies before this trimming, so spaces around a
  // code use some of it up.
  const code = text.trim();
  useEffect(() => analytics.trackEvent(invitation.start), []);

  const skip = () => void navigate('InitialPoint');
  function submit() {
    Keyboard.dismiss();
    // Counted for an empty field too, since going on without a code also passes through here; the
    // closer doesn't.
    analytics.trackEvent(invitation.submit);
    // A code that is right leads on by itself.
    return code ? send(invitationCode.check(code, true)) : skip();
  }
  // Both looks share submit, which chooses by the same `code`, so the keyboard's submit key does
  // just what the visible button says.
  const button = code
    ? { type: 'red', text: trans('introduceInvitation.goBtn'), onPress: submit }
    : { type: 'white', text: trans('introduceInvitation.noCode'), onPress: submit };
  return (
    <InteractionContainer
      {...interactions.INTRODUCE_INVITATION(button)}
      onClickCloser={skip}
      centered
      contentTitle={trans('introduceInvitation.contentTitle')}
      text={trans('introduceInvitation.text')}
      contentComponent={
        <View style={styles.code}>
          <TextField
            aria-label={trans('introduceInvitation.inputLabel')}
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={10}
            value={text}
            onChangeText={setText}
            onSubmitEditing={submit}
            style={styles.field}
          />
        </View>
      }
    />
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  code: {
    marginHorizontal: baseSpacing,
    borderWidth: 1,
    borderColor: Colors.darkiergray,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  field: {
    height: Metrics.scale.vertical(56),
    fontFamily: Fonts.type.semibold,
    fontSize: Metrics.scale.horizontal(24),
    color: Colors.black,
    textAlign: 'center',
  },
});
