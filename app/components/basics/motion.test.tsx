import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Fade } from './Fade';
import { RoundButton } from './RoundButton';
import { SText } from './SText';
import { Toast } from './Toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a button lets one of several quick presses through, also when it is drawn anew', () => {
  const onPress = jest.fn();
  const button = () => <RoundButton text="Solicitar" onPress={() => onPress()} />;
  render(button());
  for (const wait of [300, 300, 600, 0]) {
    fireEvent.press(screen.getByText('Solicitar'));
    screen.rerender(button());
    pass(wait);
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([{ disabled: true }, { busy: true }])('a button takes no press while %j', (state) => {
  const onPress = jest.fn();
  render(<RoundButton text="Solicitar" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByText('Solicitar'));
  expect(onPress).not.toHaveBeenCalled();
});

test('what fades out goes once it is gone, unless it is shown again before', () => {
  const fade = (visible: boolean) => (
    <Fade visible={visible}>
      <SText>Regala</SText>
    </Fade>
  );
  const isDrawn = () => screen.queryByText('Regala') !== null;
  render(fade(false));
  expect(isDrawn()).toBe(false);
  screen.rerender(fade(true));
  expect(isDrawn()).toBe(true);
  pass(400);
  screen.rerender(fade(false));
  pass(100);
  screen.rerender(fade(true));
  expect(isDrawn()).toBe(true);
  pass(1000);
  expect(isDrawn()).toBe(true);
  screen.rerender(fade(false));
  pass(200);
  expect(isDrawn()).toBe(true);
  pass(200);
  expect(isDrawn()).toBe(false);
});

test('a toast that is visible from the start waits until it is shown anew, and is then heard', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const toast = (visible: boolean) => <Toast visible={visible} leftText="Copiado" />;
  render(toast(true));
  expect(screen.queryByText('Copiado')).toBeNull();
  expect(announce).not.toHaveBeenCalled();
  screen.rerender(toast(false));
  screen.rerender(toast(true));
  expect(screen.getByText('Copiado')).toBeTruthy();
  expect(announce).toHaveBeenCalledWith('Copiado', { queue: true });
});
