import { roleIn } from '../../core/exchange';
import type { Ref } from '../../core/navigator/params';
import { sameId } from '../../core/records';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useSelector, useStore } from '../../state/hooks';
import type { RootState } from '../../state/root';
import { otherIn } from '../chats/chatRules';

/** What the member is writing about an exchange, step by step. */
export function useRating({ id }: Ref) {
  const { back } = useNavigation();
  const { getState } = useStore();
  const rating = useSelector(({ rate }) => rate);
  const me = useSelector(({ auth }) => auth.user);
  const isOf = ({ rate }: RootState) => sameId(rate.request?.id, id);
  // It has been sent, or another one has been begun: there is nothing left to go on with.
  useFocus(() => isOf(getState()) || back());
  const { request } = rating;
  if (!request || !sameId(request.id, id)) return undefined;
  const role = roleIn(request, me?.id);
  return { ...rating, request, role, other: otherIn(request, role) };
}
