import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { Label } from '../../components/basics/Label';
import { Touchable } from '../../components/basics/Touchable';
import { ItemThumbnail } from '../../components/items/ItemThumbnail';
import { faceOf } from '../../core/pictures';
import type { ActivityItem, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { interestIn, type ListOf, tagOf } from './activityRules';
import type { ItemProps } from './ItemRow';

function detailOf(item: ActivityItem, list: ListOf) {
  const interest = interestIn(item, list);
  if (!interest) return undefined;
  const { of, count } = interest;
  if (of === 'offers') return trans('myActivity.wishes.offers', { count });
  if (of === 'requests') return trans('myActivity.gifts.requests', { count });
  return (
    <>
      <Icon name="gift" size={12} color={Colors.orange} />
      {trans('myActivity.gifts.gifted', { count })}
    </>
  );
}

interface Props extends ItemProps {
  /** Whose picture stands in for that of an item without one, if the item doesn't name it itself. */
  owner?: Pick<UserSummary, 'picture' | 'avatar'>;
}

/** A gift or a wish of a member in a grid. Among the favourites a heart takes the place of its tag. */
export const ItemTile = memo(function ItemTile({ item, list, actions, owner }: Props) {
  const { title, photo, price, defaultImage } = item;
  const tag = tagOf(item, list);
  const { unlike } = actions;
  return (
    <ItemThumbnail
      data={{
        name: title,
        picture: photo,
        detail: detailOf(item, list),
        price,
        defaultImage,
        avatar: defaultImage ? { image: owner ? faceOf(owner) : photo } : undefined,
      }}
      onPress={() => actions.open(item)}
      label={!unlike && tag && <Label small {...tag} />}
      button={
        unlike && (
          <Touchable
            aria-label={`${trans('spoken.like')}: ${title}`}
            isOn
            hitSlop={6}
            onPress={() => unlike(item)}
            style={styles.heart}
          >
            <Icon name="heart_select" size={18} color={Colors.red} />
          </Touchable>
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  heart: {
    ...BasicStyles.sizeRounded(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
