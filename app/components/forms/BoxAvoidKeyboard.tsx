import {
  Keyboard,
  KeyboardAvoidingView,
  type StyleProp,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { deviceHelpers } from '../../core/device';
import { device } from '../../platform/device';
import { Metrics } from '../../theme/metrics';
import { Box, type BoxProps } from '../basics/Box';

type Props<S extends string> = BoxProps<S> & {
  behavior?: 'position' | 'padding' | 'height';
  /** Scaled with the screen's height. */
  keyboardVerticalOffset?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** A tap outside the inputs closes the keyboard; a browser does so by itself. */
  withAutoDismiss?: boolean;
};

/** The container of forms. An iPhone's keyboard pushes it up; elsewhere the window ends above it. */
export function BoxAvoidKeyboard<const S extends string>({
  behavior = 'position',
  keyboardVerticalOffset = 0,
  wrapperStyle = { flex: 1 },
  contentContainerStyle,
  withAutoDismiss = false,
  ...props
}: Props<S>) {
  const box = <Box {...props} />;
  const content =
    withAutoDismiss && device.os !== 'web' ? (
      <TouchableWithoutFeedback accessible={false} onPress={Keyboard.dismiss}>
        {box}
      </TouchableWithoutFeedback>
    ) : (
      box
    );
  const contentStyle = [wrapperStyle, contentContainerStyle];
  if (!deviceHelpers.isIOS) return <View style={contentStyle}>{content}</View>;
  return (
    <KeyboardAvoidingView
      behavior={behavior}
      keyboardVerticalOffset={Metrics.scale.vertical(keyboardVerticalOffset)}
      style={wrapperStyle}
      contentContainerStyle={contentStyle}
    >
      {content}
    </KeyboardAvoidingView>
  );
}
