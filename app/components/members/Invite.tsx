import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { deviceHelpers } from '../../core/device';
import type { Group } from '../../core/records';
import { shareGlyph, shareInvitation } from '../../core/sharing';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { copy } from '../../platform/clipboard';
import myProfile from '../../state/myProfile';
import { Metrics } from '../../theme/metrics';
import { Card } from '../basics/Card';
import { LinkButton } from '../basics/LinkButton';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { InteractionContainer } from '../dialogs/InteractionContainer';
import { Modal } from '../dialogs/Modal';

interface Props {
  code: string;
  /** Invites to this group instead of to the service. */
  group?: Pick<Group, 'name'>;
  /** Leaves the page, once somebody was invited. */
  onEnd: () => void;
}

/** Android closes its sheet only while the application already goes on. */
const sheetCloses = deviceHelpers.isIOS ? 0 : 2000;

/** Shows an invitation code, and sends it to whomever the member likes. */
export function Invite({ code, group, onEnd }: Props) {
  const dispatch = useDispatch();
  const [hasShared, setShared] = useState(false);
  async function invite() {
    if (!(await shareInvitation(code, group))) return;
    await new Promise((close) => setTimeout(close, sheetCloses));
    setShared(true);
    if (group) return;
    dispatch(myProfile.updateOnboarding({ sent_friend_invited: true }));
    dispatch(myProfile.inviteFriends());
  }
  const texts = group ? 'groups.group.shareInvitation' : 'inviteFriends';
  const close = () => setShared(false);
  function end() {
    close();
    onEnd();
  }
  return (
    <>
      <InteractionContainer
        hideCircle
        headerWithoutSpace
        contentImage="onboarding.musicBand"
        contentImageIsLocal
        contentImageSpared={55}
        contentTitle={trans(`${texts}.title`)}
        text={trans(`${texts}.text`, { name: group?.name ?? '' })}
        contentComponent={
          code !== '' && (
            <Card style={styles.code}>
              <SText cls="size20 semibold grow" numberOfLines={1} adjustsFontSizeToFit>
                {[...code].join(' ')}
              </SText>
              <RoundButton
                types="outline xsmall semibold pb0"
                text={trans(`${texts}.copyCode`)}
                onPress={() => copy(code)}
              />
            </Card>
          )
        }
        buttons={[
          {
            type: 'white mediumIcon',
            text: trans(`${texts}.btn`),
            icon: shareGlyph,
            onPress: invite,
          },
        ]}
      />
      <Modal visible={hasShared} dismiss={close} {...titled('invitation.send.modal')}>
        <Image source={Images.invitationSend} resizeMode="contain" style={styles.picture} />
        <RoundButton
          types="semibold pb0"
          text={trans('invitation.send.modal.button')}
          onPress={end}
        />
        <LinkButton cls="text mt20" text={trans('invitation.send.modal.invite')} onPress={invite} />
      </Modal>
    </>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: baseSpacing,
    margin: spacing(1.5),
    marginTop: 0,
    padding: baseSpacing,
    paddingLeft: 20,
  },
  picture: { width: horizontal(300), height: horizontal(200), maxWidth: '100%', marginBottom: 20 },
});
