import { useDispatch } from 'react-redux';
import { perform } from '../../core/dialogs/dialog';
import type { Role } from '../../core/exchange';
import global from '../../core/global';
import type { ProductRequest } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { type SheetOption, useActionSheet } from '../../platform/actionSheet';
import chat from '../../state/chat';
import profile from '../../state/profile';
import { otherIn } from './chatRules';

/** Gives what opens the menu of a chat. */
export function useChatMenu(request: ProductRequest, role: Role) {
  const dispatch = useDispatch();
  const showSheet = useActionSheet();
  const { navigate } = useNavigation<'Chat'>();
  const { product, approved } = request;
  const chatId = request.chat.id;
  const other = otherIn(request, role);
  const from = { from: 'chat', chatId } as const;
  const reload = chat.fetchMessages(chatId);

  const askToBlock = () =>
    dispatch(
      global.modalRequest({
        ...titled('chat.modals.blockModal', { name: other.name }),
        titleStyle: 'size22',
        okText: trans('chat.modals.blockModal.okText'),
        cancelText: trans('chat.modals.accept.cancelText'),
        secondary: true,
        hideClose: true,
        action: [profile.block(other.id, from), reload],
      }),
    );

  const options: SheetOption[] = [
    { text: trans('chat.viewProfile'), onPress: () => navigate('Profile', { profile: other }) },
    {
      text: trans('chat.viewGift'),
      onPress: () => navigate('Product', { product, mine: role === 'giver' }),
    },
    { text: trans('chat.blockBtn'), onPress: askToBlock, isDestructive: true },
  ];
  if (approved) {
    options.push({
      text: trans('profile.reportProblem.title'),
      onPress: () => navigate('ReportProblem', { profile: other, request }),
    });
  }
  const unblock = {
    text: trans('chat.unblockBtn'),
    onPress: () => perform(dispatch, [profile.unblock(other.id, from), reload]),
  };
  const byFriendship = { blocker: [], blocked: [unblock] } as { [status: string]: SheetOption[] };
  return () =>
    showSheet(byFriendship[other.friendshipStatus ?? ''] ?? options, trans('chat.cancelButton'));
}
