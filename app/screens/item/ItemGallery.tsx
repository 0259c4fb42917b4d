import { useState } from 'react';
import { ModalImageViewer } from '../../components/dialogs/ModalImageViewer';
import { photosOf, type Variants } from '../../core/pictures';
import { sameId } from '../../core/records';
import { useSelector } from '../../state/hooks';
import { ItemPhotos } from './ItemPhotos';
import type { AnyItem } from './kinds';

interface Props {
  item: AnyItem;
  /** In the place of those that the item has. */
  photos?: Variants[];
}

/** The photos of an item, to be opened. */
export function ItemGallery({ item, photos: given }: Props) {
  const [opened, setOpened] = useState<number>();
  // The back-end may still be working on the main picture of an item that was just published.
  const fresh = useSelector(({ publish }) =>
    publish.hasPublished && sameId(publish.published?.id, item.id)
      ? publish.publishedThumbnail
      : null,
  );
  const own = photosOf(item);
  const photos = given ?? (fresh ? [...photosOf({ photos: fresh }), ...own.slice(1)] : own);
  return (
    <>
      <ItemPhotos photos={photos} item={item} onPress={setOpened} />
      <ModalImageViewer
        images={photos.map(({ image }) => image)}
        visible={opened !== undefined}
        first={opened}
        hideCounter={photos.length < 2}
        dismiss={() => setOpened(undefined)}
      />
    </>
  );
}
