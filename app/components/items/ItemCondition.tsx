import { type Product, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { deedsId } from '../../state/categories';
import { useSelector } from '../../state/hooks';
import { SText } from '../basics/SText';

/** How much a gift has been used. */
export function ItemCondition({ gift: { category, condition } }: { gift: Product }) {
  const known = useSelector(({ conditions }) => conditions.byId[condition]);
  if (sameId(category.id, deedsId)) return null;
  return (
    <SText cls="size14 secondary mt5">
      {trans('product.conditionLabel') + (known?.title ?? trans('publish.condition.default'))}
    </SText>
  );
}
