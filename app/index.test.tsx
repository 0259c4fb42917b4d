import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

const mockSteps: string[] = [];
let mockRoot: ComponentType;

jest.mock('expo', () => ({
  registerRootComponent: (root: ComponentType) => {
    mockRoot = root;
  },
}));
jest.mock('./platform/push', () => ({
  push: { ignoreInBackground: () => mockSteps.push('messages are ignored') },
}));
jest.mock('./App', () => {
  const { Text } = require('react-native');
  mockSteps.push('the application starts');
  return { App: () => <Text>Yorbel</Text> };
});

test('a message to the closed application starts nothing but what ignores it', () => {
  require('./index');
  expect(mockSteps).toEqual(['messages are ignored']);
  const Root = mockRoot;
  render(<Root />);
  screen.getByText('Yorbel');
  expect(mockSteps).toEqual(['messages are ignored', 'the application starts']);
});
