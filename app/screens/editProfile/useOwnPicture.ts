import { useCommand } from '../../components/basics/useCommand';
import { usePhotoChoice } from '../../components/forms/usePhotoChoice';
import { faceOf } from '../../core/pictures';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';

/** The member's own picture, and what lets them change it. */
export function useOwnPicture(size: Parameters<typeof usePhotoChoice>[1]) {
  const me = useSelector((state) => state.myProfile.profile);
  const [send, isBusy] = useCommand({ tells: true });
  const choose = usePhotoChoice((photo) => send(myProfile.changePicture(photo)), size);
  return { face: me && faceOf(me), isBusy, choose };
}
