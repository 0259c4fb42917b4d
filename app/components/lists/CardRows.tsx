import { Children, type ComponentProps, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Card } from '../basics/Card';

type Props = ComponentProps<typeof Card> & {
  /** The rows; what is left out leaves no line behind. */
  children: ReactNode;
  /** Where the lines begin: at the names, where pictures stand before them. */
  inset?: number;
};

/** Rows that belong together, on one card with hairlines between them. */
export const CardRows = ({ children, inset = 0, ...props }: Props) => (
  <Card {...props}>
    {Children.toArray(children).map((row, at) => (
      <View key={isValidElement(row) ? row.key : at}>
        {at > 0 && <View style={[styles.line, { marginLeft: inset }]} />}
        {row}
      </View>
    ))}
  </Card>
);

const styles = StyleSheet.create({ line: { height: thinLine, backgroundColor: Colors.border } });
