import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import type { NamedRef } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

interface Props {
  name: string;
  category?: NamedRef;
  description?: string;
  /** Stands between the name and the description. */
  children?: ReactNode;
}

/** What the owner wrote about an item. */
export const ItemText = ({ name, category, description, children }: Props) => (
  <Box style={styles.block}>
    {category && (
      <SText cls="size12 secondary mb5" style={styles.category}>
        {category.name.toUpperCase()}
      </SText>
    )}
    <SText role="heading" cls="size24 semibold">
      {name}
    </SText>
    {children}
    {description && <SText style={styles.description}>{description}</SText>}
  </Box>
);

const { baseSpacing, spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  block: { paddingHorizontal: baseSpacing, paddingBottom: spacing(1.5) },
  category: { letterSpacing: 0.5 },
  description: { marginTop: horizontal(12), lineHeight: horizontal(23), color: Colors.black },
});
