import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { UserResume } from '../../components/members/UserResume';
import { smallFaceOf } from '../../core/pictures';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';

interface Button {
  text: string;
  onPress: () => void;
  busy?: boolean;
  disabled?: boolean;
}
interface Props extends Pick<ComponentProps<typeof UserResume>, 'image' | 'messagePosition'> {
  message: string;
  /** Leads to what the member may still want to change. */
  edit: Button;
  send: Button;
}

/** The member with a request or an offer, as the other side will see them. */
export function PreviewPage({ edit, send, ...shown }: Props) {
  const me = useSelector(({ myProfile }) => myProfile.profile);
  return (
    <Box types="grow white">
      <ScrollView>
        {me && (
          <UserResume
            user={me}
            itsMe
            // In the big picture stands the gift.
            picture={shown.image && smallFaceOf(me)}
            showHistory
            showRewards
            {...shown}
          />
        )}
      </ScrollView>
      <Footer style={styles.buttons}>
        <Box types="grow">
          <RoundButton types="stretch white semibold pb0" {...edit} />
        </Box>
        <Box types="grow">
          <RoundButton types="stretch semibold pb0" {...send} />
        </Box>
      </Footer>
    </Box>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Metrics.grid.baseSpacing },
});
