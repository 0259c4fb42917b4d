import type { UnknownAction } from '@reduxjs/toolkit';
import { useQuestion } from '../../components/basics/useQuestion';
import type { Role } from '../../core/exchange';
import type { ProductRequest } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { type SheetOption, useActionSheet } from '../../platform/actionSheet';
import profile from '../../state/profile';
import { otherIn } from './chatRules';

/** Gives what opens the menu of a chat; `act` sends the commands of that chat. */
export function useChatMenu(
  request: ProductRequest,
  role: Role,
  act: (command: UnknownAction) => Promise<boolean>,
) {
  const ask = useQuestion();
  const showSheet = useActionSheet();
  const { navigate } = useNavigation();
  const { product, approved } = request;
  const other = otherIn(request, role);
  const from = { from: 'chat', chatId: request.chat.id } as const;

  async function block() {
    const isSure = await ask({
      ...titled('chat.modals.blockModal', { name: other.name }),
      titleStyle: 'size22',
      okText: trans('chat.modals.blockModal.okText'),
      cancelText: trans('chat.modals.accept.cancelText'),
      secondary: true,
      hideClose: true,
    });
    if (isSure) act(profile.block(other.id, from));
  }

  const options: SheetOption[] = [
    { text: trans('chat.viewProfile'), onPress: () => navigate('Profile', { profile: other }) },
    {
      text: trans('chat.viewGift'),
      onPress: () => navigate('Product', { product }),
    },
    { text: trans('chat.blockBtn'), onPress: block, isDestructive: true },
  ];
  if (approved) {
    options.push({
      text: trans('profile.reportProblem.title'),
      onPress: () => navigate('ReportProblem', { profile: other, request }),
    });
  }
  const unblock = {
    text: trans('chat.unblockBtn'),
    onPress: () => void act(profile.unblock(other.id, from)),
  };
  const byFriendship = { blocker: [], blocked: [unblock] } as { [status: string]: SheetOption[] };
  return () =>
    showSheet(byFriendship[other.friendshipStatus ?? ''] ?? options, trans('chat.cancelButton'));
}
