import { type ComponentProps, useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import { ThanksComment } from '../../components/members/ThanksComment';
import handshakes from '../../state/handshakes';

type Props = Omit<ComponentProps<typeof ThanksComment>, 'status' | 'showAmount' | 'toggleLike'>;

/** A handshake that can be liked. The heart answers at once, and goes back if the back-end refuses. */
export function HandshakeCard({ item, ...card }: Props) {
  const [send] = useCommand({ tells: true });
  const [chosen, setChosen] = useState<boolean>();
  const liked = chosen ?? item.liked;
  async function toggleLike() {
    setChosen(!liked);
    if (!(await send(handshakes.toggleLike(item.id, !liked)))) setChosen(chosen);
  }
  const likes = item.likes + Number(liked) - Number(item.liked);
  return (
    <ThanksComment
      {...card}
      item={{ ...item, liked, likes }}
      status
      showAmount
      toggleLike={toggleLike}
    />
  );
}
