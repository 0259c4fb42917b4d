import { type ReactNode, useRef, useState } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import type { Address } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { useEscape } from '../basics/useEscape';
import { useVisibility } from '../basics/useVisibility';
import { TextField } from '../forms/TextField';
import { ListItemSeparator } from '../lists/ListItemSeparator';
import { usePlacesNamed } from './usePlacesNamed';

interface Props {
  /** Of the whole page, which it fills while the member searches. */
  height: number;
  /** What the field holds unless the member types. */
  text: string;
  onChoose: (place: Partial<Address>) => void;
  onClear: () => void;
  /** Looks for where the member is. */
  onLocate: () => void;
  /** Goes on without an address. */
  onSkip?: () => void;
  onToggle?: (isOpen: boolean) => void;
  /** The button below the field. */
  children: ReactNode;
}

/** The foot of a map, which rises to find a place by its name. */
export function AddressSearch({
  height,
  text,
  onChoose,
  onClear,
  onLocate,
  onSkip,
  onToggle,
  children,
}: Props) {
  const field = useRef<TextInput>(null);
  const [typed, setTyped] = useState<string>();
  const [isOpen, setOpen] = useState(false);
  const { visibility, isDrawn } = useVisibility(isOpen, 400);
  const name = typed ?? text;
  const { places, isSearching } = usePlacesNamed(isOpen ? name : undefined);

  function toggle(next: boolean) {
    if (next === isOpen) return;
    setOpen(next);
    onToggle?.(next);
  }
  function open() {
    // An address that is still being looked up must not come into what the member types. Browsers
    // give the focus at once, before what has been wiped out is drawn.
    setTyped((now) => now ?? text);
    toggle(true);
  }
  function close() {
    setTyped(undefined);
    Keyboard.dismiss();
    toggle(false);
  }
  function clear() {
    setTyped('');
    onClear();
    field.current?.focus();
  }
  const closing = (act?: () => void) => () => {
    act?.();
    close();
  };
  useEscape(isOpen, close);

  const slide = (closed: number, open: number) => [
    { translateY: visibility.interpolate({ inputRange: [0, 1], outputRange: [closed, open] }) },
  ];
  return (
    <>
      <Animated.View style={[styles.layer, { height, transform: slide(height - addressFoot, 0) }]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => field.current?.focus()}
          style={styles.bar}
        >
          <Icon name="magnifier-glass" size={14} color={Colors.red} />
          <TextField
            ref={field}
            aria-label={trans('addressRequest.inputPlaceholder')}
            placeholder={trans('addressRequest.inputPlaceholder')}
            placeholderTextColor={Colors.darkgray}
            autoCorrect={false}
            returnKeyType="search"
            value={name}
            onChangeText={setTyped}
            onFocus={open}
            style={styles.field}
          />
          {name !== '' && (
            <Touchable aria-label={trans('search.clean')} onPress={clear} style={styles.delete}>
              <Icon name="delete" size={16} color={Colors.darkgray} />
            </Touchable>
          )}
        </Pressable>
        {isDrawn && (
          <Animated.ScrollView
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            style={{ opacity: visibility }}
          >
            {places.map((place) => (
              <Row
                key={`${place.name} ${place.lat} ${place.lng}`}
                icon="map-marker"
                text={place.name ?? ''}
                onPress={closing(() => onChoose(place))}
              />
            ))}
            {places.length === 0 && (
              <Row dim text={trans(`addressRequest.${isSearching ? 'searching' : 'noResults'}`)} />
            )}
            <Row
              dim
              icon="my-location"
              text={trans('addressRequest.findMyLocation')}
              onPress={closing(onLocate)}
            />
            <Row
              dim
              icon="flag"
              text={trans('addressRequest.chooseManually')}
              onPress={closing()}
            />
            {onSkip && (
              <Row
                dim
                icon="times"
                size={18}
                text={trans('addressRequest.selectNoAddress')}
                onPress={closing(onSkip)}
              />
            )}
          </Animated.ScrollView>
        )}
      </Animated.View>
      <Animated.View
        aria-hidden={isOpen}
        style={[styles.button, { transform: slide(0, addressFoot) }]}
      >
        {children}
      </Animated.View>
    </>
  );
}

interface RowProps {
  icon?: IconName;
  size?: number;
  text: string;
  dim?: boolean;
  onPress?: () => void;
}
const Row = ({ icon, size = 25, text, dim, onPress }: RowProps) => (
  <View>
    <Touchable onPress={onPress} style={[styles.row, dim && styles.dim]}>
      {icon && <Icon name={icon} size={size} width={25} color={Colors.darkgray} />}
      <SText cls="grow">{text}</SText>
    </Touchable>
    <ListItemSeparator />
  </View>
);

const { baseSpacing } = Metrics.grid;
const bar = 44;
/** How much of the page the closed search takes. */
export const addressFoot =
  12 + bar + 8 + Metrics.scale.vertical(50) + baseSpacing + Metrics.notchPadding;
const web: object = { textOverflow: 'ellipsis' };
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: 12,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.up,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: bar,
    marginHorizontal: baseSpacing,
    marginBottom: 8,
    paddingLeft: 16,
    borderRadius: bar / 2,
    backgroundColor: Colors.lightergray,
  },
  field: {
    ...web,
    flex: 1,
    height: bar,
    fontFamily: Fonts.type.regular,
    fontSize: Fonts.size.size16,
    color: Colors.black,
  },
  delete: { width: bar, height: bar, alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    left: baseSpacing,
    right: baseSpacing,
    bottom: baseSpacing + Metrics.notchPadding,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: baseSpacing,
  },
  dim: { opacity: 0.55 },
});
