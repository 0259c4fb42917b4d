import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Photo, PhotoVariant } from '../../core/records';
import { api } from '../../core/rest/api';
import { trans } from '../../core/texts/trans';
import type { PickedPhoto } from '../../platform/photos';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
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
  const [isUploading, setUploading] = useState(false);
  async function upload({ mime, data }: PickedPhoto) {
    setUploading(true);
    const answer = await api.media.uploadImage({ picture: `data:${mime};base64,${data}` });
    setUploading(false);
    if (answer.ok && answer.data) onChange?.(answer.data);
  }
  const choose = usePhotoChoice(upload);
  const press = onChange ? choose : onClick;

  const uri = (image.thumbnail ?? image.image ?? image).url;
  const spoken = onChange ? trans(uri ? 'spoken.changePhoto' : 'spoken.addPhoto') : uploadText;
  const label = press && spoken;
  return (
    <Box types="pb20 mb5 center-all">
      <Box types="row pa-spacing">
        {uri ? (
          <Touchable aria-label={label} onPress={press}>
            <Image source={{ uri }} style={styles.picture} />
            {onChange && <Icon name="edit" size={20} color={Colors.white} style={styles.edit} />}
          </Touchable>
        ) : (
          <PhotoPlaceholder {...size} aria-label={label} onPress={press} />
        )}
      </Box>
      {press && (
        <SText aria-hidden={!onChange} cls="center secondary size14">
          {uploadText}
        </SText>
      )}
      <Loading active={isUploading} opacity={0.2} />
    </Box>
  );
}

const { horizontal, vertical } = Metrics.scale;
const size = { width: horizontal(150), height: vertical(100) };
const styles = StyleSheet.create({
  picture: { ...size, borderRadius: 5 },
  edit: {
    position: 'absolute',
    top: 10,
    right: 20,
    // Keeps it in sight on a light photo.
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowRadius: 4,
  },
});
