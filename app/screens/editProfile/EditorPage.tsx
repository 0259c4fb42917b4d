import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { trans } from '../../core/texts/trans';
import { useHeader } from '../../navigation/screen';
import { Metrics } from '../../theme/metrics';

interface Props {
  onSubmit: () => void;
  busy: boolean;
  children: ReactNode;
}

/** A page for one part of the profile, which the button in its header saves. */
export function EditorPage({ onSubmit, busy, children }: Props) {
  useHeader({
    headerRight: (
      <NavigationBarButton
        red
        text={trans('editProfile.okBtn')}
        onPress={busy ? undefined : onSubmit}
      />
    ),
  });
  return (
    <Box types="grow white">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {children}
      </ScrollView>
      <Loading active={busy} />
    </Box>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({ fields: { padding: baseSpacing, paddingTop: spacing(2) } });
