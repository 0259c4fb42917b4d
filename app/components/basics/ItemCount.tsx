import type { ComponentProps } from 'react';
import { trans } from '../../core/texts/trans';
import { SText } from './SText';

type Props = { of: 'gifts' | 'wishes'; count: number; cls: ComponentProps<typeof SText>['cls'] };

/** How many gifts or wishes: who can't see the icon beside it is told which. */
export const ItemCount = ({ of, count, cls }: Props) => (
  <SText role="img" aria-label={trans(`spoken.${of}`, { count })} cls={cls}>
    {count}
  </SText>
);
