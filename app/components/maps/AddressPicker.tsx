import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { analytics } from '../../core/analytics/analytics';
import global from '../../core/global';
import { devicePermissions } from '../../core/permissions';
import type { Address, ItemLocation } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { AreaMap } from '../../platform/AreaMap';
import { type GeocodedPlace, location, type Point } from '../../platform/location';
import { errorModals } from '../../state/dialogs/errors';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { useVisibility } from '../basics/useVisibility';
import { AddressSearch, addressFoot } from './AddressSearch';
import { useCentre } from './useCentre';

/** At sea: without an address to begin with, the member must not confirm some other one. */
const nowhere = { latitude: 46.429, longitude: -10.692 };

type Place = Partial<Address & ItemLocation> | null;
const pointOf = (place: Place = null): Point => ({
  latitude: place?.latitude ?? place?.lat ?? nowhere.latitude,
  longitude: place?.longitude ?? place?.lng ?? nowhere.longitude,
});
const regionOf = (point: Point) => ({ ...point, latitudeDelta: 0.01, longitudeDelta: 0.01 });

interface Props {
  /** Where the map begins. */
  initialAddress?: Place;
  /** Where it begins instead; a new one moves it. */
  postalCode?: string;
  /** Is given the address under the flag, which always has `lat` and `lng`. */
  onSelect: (address: Partial<Address>) => void;
  /** Offers to go on without an address. */
  onSelectNoAddress?: () => void;
  confirmBtnText?: string;
  /** Opens and closes what explains the page; without it there is no explanation. */
  isInfoPanelVisible?: boolean;
  /** Learns when the search covers the map: what the header offers for that has to go meanwhile. */
  onToggleSearchInputLayer?: (isOpen: boolean) => void;
}

/** A map that the member moves until its flag stands on the right address. */
export function AddressPicker({
  initialAddress,
  postalCode,
  onSelect,
  onSelectNoAddress,
  confirmBtnText = trans('finder.map.changeAddressBtn'),
  isInfoPanelVisible,
  onToggleSearchInputLayer,
}: Props) {
  const dispatch = useDispatch();
  const [height, setHeight] = useState(Metrics.screenHeight - Metrics.navBarHeight);
  const [region, setRegion] = useState(() =>
    postalCode ? undefined : regionOf(pointOf(initialAddress)),
  );
  const [typed, setTyped] = useState<GeocodedPlace>();
  const centre = useCentre(region, initialAddress?.zip_code, typed);
  function show(place?: Place, address?: Partial<Address>) {
    const point = pointOf(place);
    setRegion(regionOf(point));
    centre.moveTo(point, address);
  }

  const showPostalCode = useEffectEvent((place?: GeocodedPlace) => {
    setTyped(place && { ...place, postalCode });
    show(place?.position);
  });
  useEffect(() => {
    if (!postalCode) return;
    let isNewest = true;
    const take = ([place]: GeocodedPlace[]) => {
      if (isNewest) showPostalCode(place);
    };
    location.find(`${postalCode} Spain`).then(take, () => take([]));
    return () => {
      isNewest = false;
    };
  }, [postalCode]);

  // Who lets us see where they are has an address.
  const [isLocated, setLocated] = useState(false);
  async function locate() {
    const { request, RESULTS, TYPES } = devicePermissions;
    // The answer may take long, and what the member has chosen meanwhile stays.
    const isAwaited = centre.watch();
    const isAllowed = (await request(TYPES.LOCATION, analytics)) === RESULTS.AUTHORIZED;
    setLocated(isAllowed);
    if (!isAllowed) return;
    const position = await location.current().catch(() => undefined);
    if (position && isAwaited()) show(position);
  }

  const skip = isLocated ? undefined : onSelectNoAddress;
  /** The address that the member has wiped out. */
  const [cleared, setCleared] = useState<Partial<Address> | null>(null);
  const address = skip && centre.address === cleared ? null : centre.address;
  const isNowhere = centre.isKnown && !address;

  // The address under the flag may still be on its way.
  const [isConfirmed, setConfirmed] = useState(false);
  const handOver = useEffectEvent(() => {
    setConfirmed(false);
    if (centre.hasFailed) dispatch(global.error(errorModals.UNKNOWN));
    else if (centre.address) onSelect(centre.address);
  });
  useEffect(() => {
    if (isConfirmed && centre.isKnown) handOver();
  }, [isConfirmed, centre.isKnown]);
  function confirm() {
    if (centre.hasFailed) centre.lookAgain();
    setConfirmed(true);
  }

  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View style={styles.map}>
        {region && (
          <AreaMap
            region={region}
            showsCompass
            onRegionChange={centre.follow}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={styles.spot} />
        <Image source={Images.mapMarkerFlag} style={styles.flag} />
        <Touchable
          aria-label={trans('addressRequest.findMyLocation')}
          onPress={locate}
          style={styles.locate}
        >
          <Icon name="my-location" size={24} color={Colors.red} />
        </Touchable>
        {isInfoPanelVisible !== undefined && <InfoPanel visible={isInfoPanelVisible} />}
      </View>
      <AddressSearch
        height={height}
        text={address?.name ?? ''}
        onChoose={(place) => show(place, place)}
        onClear={() => setCleared(centre.address)}
        onLocate={locate}
        onSkip={skip}
        onToggle={onToggleSearchInputLayer}
      >
        {skip && isNowhere ? (
          <RoundButton
            types="stretch semibold pb0"
            text={trans('addressRequest.confirmWithNoAddressBtn')}
            onPress={skip}
          />
        ) : (
          <RoundButton
            types="stretch semibold pb0"
            text={confirmBtnText}
            busy={isConfirmed}
            disabled={isNowhere && !centre.hasFailed}
            onPress={confirm}
          />
        )}
      </AddressSearch>
    </View>
  );
}

function InfoPanel({ visible }: { visible: boolean }) {
  const { visibility, isDrawn } = useVisibility(visible, 200);
  const [height, setHeight] = useState(100);
  const translateY = visibility.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  if (!isDrawn) return null;
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.panel, { transform: [{ translateY }] }]}
    >
      <SText role="heading" cls="size18 semibold">
        {trans('addressRequest.infoPanel.userLocation.title')}
      </SText>
      <SText cls="size14 secondary mt5">
        {trans('addressRequest.infoPanel.userLocation.text')}
      </SText>
    </Animated.View>
  );
}

const { baseSpacing } = Metrics.grid;
const flag = 40;
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  map: { flex: 1, marginBottom: addressFoot, overflow: 'hidden' },
  // The pole's foot stands on the middle of the map.
  flag: {
    position: 'absolute',
    left: '50%',
    bottom: '50%',
    width: flag,
    height: flag,
    pointerEvents: 'none',
  },
  spot: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    width: 12,
    height: 5,
    marginLeft: -4,
    marginTop: -3,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
  locate: {
    position: 'absolute',
    right: baseSpacing,
    bottom: baseSpacing,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...BasicStyles.sizeRounded(48, undefined, true),
    ...BasicStyles.shadow.medium,
  },
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    padding: baseSpacing,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.medium,
  },
});
