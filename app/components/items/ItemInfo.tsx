import { Image, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { photoOf, smallFaceOf } from '../../core/pictures';
import type { ProductSummary, UserSummary } from '../../core/records';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

type Props = {
  product?: Pick<ProductSummary, 'name' | 'photo' | 'photos'>;
  user?: Pick<UserSummary, 'name' | 'picture' | 'avatar'>;
  onPress?: () => void;
};

/** A gift and the member it is about, as at the head of a chat. */
export function ItemInfo({ product, user, onPress }: Props) {
  const photo = photoOf(product ?? {})?.thumbnail;
  return (
    <Touchable onPress={onPress} style={styles.block}>
      <Image source={photo ? { uri: photo.url } : Images.productDefault} style={styles.photo} />
      <Box types="grow">
        <SText cls="size18" numberOfLines={1}>
          {product?.name}
        </SText>
        {user && (
          <Box types="row push-left" style={styles.member}>
            <Image source={{ uri: smallFaceOf(user) }} style={styles.face} />
            <SText cls="grow size12 secondary" numberOfLines={1}>
              {user.name}
            </SText>
          </Box>
        )}
      </Box>
    </Touchable>
  );
}

const size = Metrics.scale.horizontal(48);
const styles = StyleSheet.create({
  block: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  photo: { width: size, height: size, borderRadius: 10, backgroundColor: Colors.gray },
  member: { gap: 5 },
  face: { ...BasicStyles.sizeRounded(24), backgroundColor: Colors.gray },
});
