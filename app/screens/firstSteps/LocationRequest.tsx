import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { deviceHelpers } from '../../core/device';
import { navigate } from '../../core/navigator/navigator';
import { trans } from '../../core/texts/trans';
import { useKeyboard } from '../../platform/useKeyboard';
import { Metrics } from '../../theme/metrics';
import { PostalCodeField } from './PostalCodeField';

interface Props {
  dismiss: () => void;
  endCallback: () => void;
}

/** Asks for the postal code, by which the map then begins near the member's home. */
export default function LocationRequest({ dismiss, endCallback }: Props) {
  const dispatch = useDispatch();
  const keyboard = useKeyboard();
  const [code, setCode] = useState('');
  const isWhole = code.length === 5;
  const [table, setTable] = useState<typeof import('../../platform/spanishPlaces')>();
  useEffect(() => void import('../../platform/spanishPlaces').then(setTable), []);
  const isKnown = isWhole && table?.isPostalCode(code);

  function change(next: string) {
    setCode(next);
    // Lets the button be seen.
    if (next.length === 5) Keyboard.dismiss();
  }
  function goOn() {
    analytics.trackEvent(analytics.events.interactionLocationPermissions.continue);
    dismiss();
    endCallback();
    dispatch(
      navigate('SelectAddress', {
        postalCode: code,
        setAddressOnly: true,
        closable: false,
        isInfoPanelVisible: true,
      }),
    );
  }
  return (
    <Box types="grow" style={[styles.content, deviceHelpers.isIOS && { marginBottom: keyboard }]}>
      <SText cls="size18 center">{trans('interactionLocationPermissions.text')}</SText>
      <SText aria-hidden cls="semibold center mt20 mb10">
        {trans('interactionLocationPermissions.postalCode')}
      </SText>
      <PostalCodeField
        value={code}
        onChange={change}
        error={
          isWhole && isKnown === false
            ? trans('interactionLocationPermissions.wrongCode')
            : undefined
        }
      />
      <Box types="grow" />
      <RoundButton
        types="stretch semibold pb0"
        text={trans('interactionLocationPermissions.continue')}
        disabled={!isKnown}
        onPress={goOn}
      />
    </Box>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  content: { padding: baseSpacing, paddingBottom: baseSpacing + Metrics.notchPadding },
});
