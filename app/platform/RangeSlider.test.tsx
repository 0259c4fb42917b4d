import { fireEvent, render, screen } from '@testing-library/react-native';
import { RangeSlider } from './RangeSlider';

jest.mock('@react-native-community/slider', () => () => null);

test('a screen reader moves a slider by steps, within its ends', () => {
  const onRelease = jest.fn();
  const range = { minimum: 2, maximum: 200, color: 'red', restColor: 'grey', onChange: jest.fn() };
  render(
    <RangeSlider {...range} {...{ onRelease }} value={195} label="Radio" valueText="195 km" />,
  );
  const slider = screen.getByLabelText('Radio');
  expect(slider).toHaveAccessibilityValue({ text: '195 km' });
  for (const actionName of ['increment', 'decrement'])
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });
  expect(onRelease.mock.calls).toEqual([[200], [185]]);
});
