import { ItemText } from '../../components/items/ItemText';
import { config } from '../../core/config';
import type { ScreenProps } from '../../navigation/screen';
import { ItemActions } from './ItemActions';
import { ItemFrame } from './ItemFrame';
import { ItemGallery } from './ItemGallery';
import { ItemPlace } from './ItemPlace';
import { idOf } from './itemRules';
import { wish } from './kinds';
import { WishFooter } from './WishFooter';

/** The page of a wish. */
export default function WishScreen({ params }: ScreenProps<'Wish'>) {
  const { wish: given, refresh } = params;
  return (
    <ItemFrame
      key={idOf(given)}
      kind={wish}
      given={{ ...given, name: given.title }}
      refresh={refresh}
      footer={(shown) => <WishFooter wish={shown} />}
    >
      {(shown, mine) => (
        <>
          <ItemGallery item={shown} />
          <ItemActions kind={wish} item={shown} />
          <ItemText isWish name={shown.title} {...shown} />
          <ItemPlace item={shown} mine={mine} hideMap={config.isDev} />
        </>
      )}
    </ItemFrame>
  );
}
