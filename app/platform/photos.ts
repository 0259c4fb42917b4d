import { errand } from './errands';

export interface PickedPhoto {
  mime: 'image/jpeg';
  /** In base64. */
  data: string;
  width: number;
  height: number;
}
interface Options {
  maxWidth: number;
  /** Cuts a square out of the middle. */
  isSquare?: boolean;
}

async function pick(
  from: 'camera' | 'gallery',
  { maxWidth, isSquare = false }: Options,
): Promise<PickedPhoto | 'denied' | null> {
  const picker = await import('expo-image-picker');
  if (from === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted) return 'denied';
  const open = from === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const { assets } = await open({ mediaTypes: 'images', allowsEditing: isSquare, aspect: [1, 1] });
  const [photo] = assets ?? [];
  if (!photo) return null;

  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const work = ImageManipulator.manipulate(photo.uri);
  const { width, height } = photo;
  const side = Math.min(width, height);
  if (isSquare) {
    const [originX, originY] = [(width - side) / 2, (height - side) / 2];
    work.crop({ originX, originY, width: side, height: side });
  }
  if ((isSquare ? side : width) > maxWidth) work.resize({ width: maxWidth });
  const image = await work.renderAsync();
  const saved = await image.saveAsync({ base64: true, compress: 0.6, format: SaveFormat.JPEG });
  return { mime: 'image/jpeg', data: saved.base64 ?? '', width: saved.width, height: saved.height };
}

/** Takes a photo or picks one; null when the member turns back, "denied" without their leave. */
export const pickPhoto = errand(pick);
