import type { ComponentProps } from 'react';
import { trans } from '../../core/texts/trans';
import { SText } from './SText';

type Props = { count: number; style?: ComponentProps<typeof SText>['style'] };

/** How many messages nobody has read yet, in a red circle. */
export const Unread = ({ count, style }: Props) => (
  <SText role="img" aria-label={trans('spoken.unread', { count })} cls="badge" style={style}>
    {count}
  </SText>
);
