import { useDispatch } from 'react-redux';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { useActionSheet } from '../../platform/actionSheet';
import { permissions } from '../../platform/permissions';
import { type PickedPhoto, pickPhoto } from '../../platform/photos';
import { errorModals } from '../../state/dialogs/errors';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useQuestion } from '../basics/useQuestion';

/** An iPhone opens nothing while the sheet is still closing. */
const sheetCloses = 500;

/**
 * Gives what asks for a photo, from the camera or the gallery, and hands it to `take`. `onPicking`
 * learns when that begins and ends: a large photo takes its time to become small.
 */
export function usePhotoChoice(
  take: (photo: PickedPhoto) => void,
  options: Parameters<typeof pickPhoto>[1] = { maxWidth: 1080 },
  onPicking?: (isPicking: boolean) => void,
) {
  const dispatch = useDispatch();
  const ask = useQuestion();
  const showSheet = useActionSheet();
  async function pick(from: 'camera' | 'gallery') {
    onPicking?.(true);
    const photo = await pickPhoto(from, options).catch(() => {
      // Not every file is a picture that the phone can read.
      dispatch(global.error(errorModals.UNKNOWN));
      return null;
    });
    onPicking?.(false);
    if (photo === 'denied') {
      if (await ask(modalCatalogue.CAMERA_PERMISSIONS)) permissions.openSettings();
    } else if (photo) take(photo);
  }
  const option = (text: string, from: 'camera' | 'gallery') => ({
    text,
    onPress: () => setTimeout(pick, sheetCloses, from),
  });
  return () =>
    showSheet(
      [
        option(trans('publish.uploadImage.cameraBtn'), 'camera'),
        option(trans('publish.uploadImage.galleryBtn'), 'gallery'),
      ],
      trans('publish.uploadImage.cancelBtn'),
      trans('publish.uploadImage.title'),
    );
}
