import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import myProfile, { type EditProfileDraft } from '../../state/myProfile';

/** Saves changes of the profile. What the back-end refuses doesn't go out with the next ones. */
export function useProfileSaving() {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand({ tells: true });
  async function save(changes: Partial<EditProfileDraft>) {
    dispatch(myProfile.update(changes));
    const isSaved = await send(myProfile.updateProfile());
    if (!isSaved) dispatch(myProfile.cleanEditProfile());
    return isSaved;
  }
  return { save, isBusy };
}
