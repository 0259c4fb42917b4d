import { Animated, Image, Pressable, TextInput, TouchableOpacity } from 'react-native';
import './logic';

// React Native's renderer, which tests don't draw with, is only asked here for views that it can't
// know. Reading it takes longer than a test may on a busy machine.
jest.mock('react-native/Libraries/Renderer/shims/ReactFabric', () => ({
  findNodeHandle: () => null,
}));

/** Components are read when they're first named, which would count against the time of a test. */
export const read = [Animated.ScrollView, Image, Pressable, TextInput, TouchableOpacity];
