import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SText } from '../../../app/components/basics/SText';

/** A variant under the words that make it. */
export function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View>
      <SText cls="size12 secondary mb5">{name}</SText>
      {children}
    </View>
  );
}
