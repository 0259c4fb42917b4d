import { trans } from '../../core/texts/trans';
import { SText } from './SText';

/** How many messages nobody has read yet, in a red circle. */
export const Unread = ({ count }: { count: number }) => (
  <SText role="img" aria-label={trans('spoken.unread', { count })} cls="badge">
    {count}
  </SText>
);
