import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { trans } from '../../core/texts/trans';
import { Picture } from '../../platform/Picture';
import { type AvatarName, avatarStyles } from '../../theme/avatarNames';
import { Colors } from '../../theme/colors';
import type { Names } from '../../theme/names';
import { Touchable } from '../basics/Touchable';
import { KarmaLevel } from './KarmaLevel';

type Props<S extends string> = {
  types?: Names<S, AvatarName>;
  image?: ImageSourcePropType;
  /** Who or what it shows, where nothing beside it says so. */
  label?: string;
  /** The karma level, which stands in a badge. */
  rank?: number;
  /** Lays a veil over the picture. */
  disabled?: boolean;
  onPressImage?: () => void;
  onPressBadge?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The round picture of a member or an item. */
export function Avatar<const S extends string>({
  types,
  image,
  label,
  rank,
  disabled = false,
  onPressImage,
  onPressBadge,
  style,
}: Props<S>) {
  const look = avatarStyles(types);
  const badge = Number(look.rank.width);
  return (
    <View style={[look.container, style]}>
      <Touchable onPress={onPressImage} aria-label={label}>
        <Picture source={image} style={[styles.image, look.image]} />
        {disabled && <View style={[look.image, styles.veil]} />}
      </Touchable>
      {rank !== undefined && (
        <Touchable
          onPress={onPressBadge}
          aria-label={trans('spoken.karma', { level: rank })}
          hitSlop={Math.max(0, (44 - badge) / 2)}
          style={look.rank}
        >
          <KarmaLevel level={rank} across={badge} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { backgroundColor: Colors.gray },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.whiteFadded },
});
