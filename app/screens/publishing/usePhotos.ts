import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { usePhotoChoice } from '../../components/forms/usePhotoChoice';
import type { Photo, PickedPicture } from '../../core/records';
import publish from '../../state/publish';

/** Gives what asks for a picture of the item, in the place of another one if that is given. */
export function usePhotos(photos: Photo[] = []) {
  const dispatch = useDispatch();
  const [send, isUploading] = useCommand({ tells: true });
  const [isPicking, setPicking] = useState(false);
  const replaced = useRef<Photo>(undefined);

  async function upload(picture: PickedPicture) {
    const { current: old } = replaced;
    const isMain = !photos.length || old === photos[0];
    const isStored = await send(publish.uploadImage(picture, old));
    if (isStored && isMain) dispatch(publish.setPublishedThumbnail(picture));
  }
  const ask = usePhotoChoice(upload, undefined, setPicking);
  function choose(old?: Photo) {
    replaced.current = old;
    ask();
  }
  return { choose, isBusy: isPicking || isUploading };
}
