import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { useCommand } from '../../components/basics/useCommand';
import { AddressPicker } from '../../components/maps/AddressPicker';
import { BlockedZone } from '../../components/maps/BlockedZone';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';
import { useAddressHelp } from './useAddressHelp';
import { useAddressSaving } from './useAddressSaving';

/** Asks where the member lives: a new one as the last of the first steps, others to change it. */
export default function EditProfileAddressScreen({
  params: { postalCode, setAddressOnly, closable = true, isInfoPanelVisible = false },
}: ScreenProps<'EditProfileAddress' | 'SelectAddress'>) {
  const { back, isFocused, routeName } = useNavigation();
  const isFirstStep = routeName === 'SelectAddress';
  const { address, zone } = useSelector(({ myProfile }) => myProfile.profile) ?? {};
  const [send, isLeaving] = useCommand();
  const { save, isBusy, blockedZone } = useAddressSaving(() => {
    // What the member has opened since stays open.
    if (isFirstStep || isFocused()) send(navigation.handleNextActionOrBack());
    else back();
  });
  // Where the service isn't there, the member goes on with another address only.
  const canCancel = closable && zone?.status !== 'blocked';
  const help = useAddressHelp(isInfoPanelVisible, {
    hideHeader: isFirstStep,
    headerLeft: canCancel ? <NavigationBarButton text={trans('cancel')} onPress={back} /> : null,
  });
  return (
    <Box types="grow white" style={isFirstStep && styles.withoutHeader}>
      <AddressPicker
        initialAddress={address}
        postalCode={postalCode}
        onSelect={(place) => save(setAddressOnly ? place : { ...place, id: address?.id })}
        {...help}
      />
      <Loading active={isBusy || isLeaving} />
      <BlockedZone {...blockedZone} />
    </Box>
  );
}

const styles = StyleSheet.create({ withoutHeader: { paddingTop: Metrics.statusBarHeight } });
