import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { api } from '../../core/rest/api';
import type { SheetOption } from '../../platform/actionSheet';
import { pickPhoto } from '../../platform/photos';
import { ImageUploader } from './ImageUploader';

const mockDispatch = jest.fn();
const mockSheet = jest.fn((_options: SheetOption[]) => {});
jest.mock('react-redux', () => ({ useDispatch: () => mockDispatch }));
jest.mock('../../platform/actionSheet', () => ({ useActionSheet: () => mockSheet }));
jest.mock('../../platform/photos', () => ({ pickPhoto: jest.fn() }));

const photo = { mime: 'image/jpeg' as const, data: 'AAAA', width: 1, height: 1 };
const variant = { url: 'https://x/1.jpg', width: 1, height: 1 };
const stored = { image: variant, thumbnail: variant };
const answers = {
  stored: { ok: true, data: stored },
  refused: { ok: false, data: null },
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a photo', photo, answers.stored, { sent: 1, changes: [[stored]], dialogs: 0 }],
  ['a photo that is refused', photo, answers.refused, { sent: 1, changes: [], dialogs: 1 }],
  ['nothing', null, answers.stored, { sent: 0, changes: [], dialogs: 0 }],
  ['a file that is no photo', Error(), answers.stored, { sent: 0, changes: [], dialogs: 1 }],
  ['no leave', 'denied', answers.stored, { sent: 0, changes: [], dialogs: 1 }],
] as const)('with %s from the camera', async (_, picked, answer, { sent, changes, dialogs }) => {
  jest.mocked(pickPhoto).mockImplementation(async () => {
    if (picked instanceof Error) throw picked;
    return picked;
  });
  const upload = jest.spyOn(api.media, 'uploadImage').mockResolvedValue(answer as never);
  const onChange = jest.fn();
  render(<ImageUploader image={stored} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('Cambiar la foto'));
  mockSheet.mock.calls[0]?.[0][0]?.onPress();
  await act(() => jest.advanceTimersByTimeAsync(500));

  expect(pickPhoto).toHaveBeenCalledWith('camera', { maxWidth: 1080 });
  expect(upload.mock.calls).toEqual(Array(sent).fill([{ picture: 'data:image/jpeg;base64,AAAA' }]));
  expect(onChange.mock.calls).toEqual(changes);
  expect(mockDispatch).toHaveBeenCalledTimes(dialogs);
  expect(screen.queryByLabelText('Cargando...')).toBeNull();
});
