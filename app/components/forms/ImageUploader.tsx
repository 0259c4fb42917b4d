import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import global from '../../core/global';
import type { Photo, PhotoVariant } from '../../core/records';
import { api } from '../../core/rest/api';
import { trans } from '../../core/texts/trans';
import type { PickedPhoto } from '../../platform/photos';
import { errorModals } from '../../state/dialogs/errors';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { Loading } from '../basics/Loading';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { PhotoPlaceholder } from './PhotoPlaceholder';
import { usePhotoChoice } from './usePhotoChoice';

type Props = {
  image?: Partial<Photo & PhotoVariant>;
  /** Is given the picture that the member puts in its place, once it is stored. */
  onChange?: (picture: Photo) => void;
  /** The press on a picture that can't be changed. */
  onClick?: () => void;
  uploadText?: string;
};

/** Shows a picture and, if asked to, lets the member change it. */
export function ImageUploader({
  image = {},
  onChange,
  onClick,
  uploadText = trans('publish.upload'),
}: Props) {
  const dispatch = useDispatch();
  const [isUploading, setUploading] = useState(false);
  async function upload({ mime, data }: PickedPhoto) {
    setUploading(true);
    const answer = await api.media.uploadImage({ picture: `data:${mime};base64,${data}` });
    setUploading(false);
    if (answer.ok && answer.data) onChange?.(answer.data);
    else dispatch(global.error(errorModals.UNKNOWN));
  }
  const choose = usePhotoChoice(upload);
  const press = onChange ? choose : onClick;

  const { url } = image.image ?? image;
  const spoken = onChange ? trans(url ? 'spoken.changePhoto' : 'spoken.addPhoto') : uploadText;
  const label = press && spoken;
  return (
    <View style={styles.frame}>
      {url ? (
        <>
          <Touchable aria-label={label} onPress={press}>
            <Image source={{ uri: url }} style={styles.picture} />
            {onChange && <Icon name="edit" size={20} color={Colors.white} style={styles.edit} />}
          </Touchable>
          {press && (
            <SText aria-hidden={!onChange} cls="center secondary size14 mt10">
              {uploadText}
            </SText>
          )}
        </>
      ) : (
        <PhotoPlaceholder
          width="100%"
          height={height}
          text={press && uploadText}
          aria-label={label}
          onPress={press}
        />
      )}
      <Loading active={isUploading} opacity={0.2} />
    </View>
  );
}

const height = Metrics.scale.vertical(140);
const styles = StyleSheet.create({
  frame: { marginBottom: Metrics.grid.baseSpacing },
  picture: { width: '100%', height, borderRadius: 10, backgroundColor: Colors.gray },
  edit: {
    position: 'absolute',
    top: 12,
    right: 12,
    // Keeps it in sight on a light photo.
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowRadius: 4,
  },
});
