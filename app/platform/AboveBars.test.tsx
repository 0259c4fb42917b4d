/*
 * Sends `AboveBars` the inset and keyboard events of a phone and reads back the padding it leaves
 * at the bottom.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { AboveBars } from './AboveBars';

/**
 * Climbs two levels from the text, so another wrapper in between would break it.
 */
const free = () => {
  const root = screen.getByText('Hola').parent?.parent;
  return StyleSheet.flatten(root?.props.style)?.paddingBottom;
};
const type = (height: number) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height } }));

test('on Android everything ends above the three buttons and the keyboard', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <AboveBars>
      <Text>Hola</Text>
    </AboveBars>,
  );
  fireEvent(screen.getByText('Hola'), 'insetsChange', {
    nativeEvent: { insets: { bottom: 48 }, frame: {} },
  });
  expect(free()).toBe(48);
  type(250);
  // The keyboard's 250 is added to the bar's 48.
  expect(free()).toBe(298);
  // One that floats covers nothing.
  type(-48);
  // The negative height is cut to 0, which leaves the bar's 48.
  expect(free()).toBe(48);
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(free()).toBe(48);
});
