import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { NamedRef } from '../../core/records';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';

interface Props {
  name: string;
  category?: NamedRef;
  /** Marks it, or it would look like a gift. */
  isWish?: boolean;
  description?: string;
  /** Stands between the name and the description. */
  children?: ReactNode;
}

/** What the owner wrote about an item. */
export const ItemText = ({ name, category, isWish = false, description, children }: Props) => (
  <Box style={styles.block}>
    {category && (
      <Box types="row push-left mb5" style={styles.category}>
        {isWish && <Icon name="wish" size={16} color={Colors.pink} />}
        <SText cls={`size12 ${isWish ? 'pink' : 'secondary'}`} style={styles.spaced}>
          {category.name.toUpperCase()}
        </SText>
      </Box>
    )}
    <SText role="heading" cls="size24 semibold">
      {name}
    </SText>
    {children}
    {Boolean(description) && <SText style={styles.description}>{description}</SText>}
  </Box>
);

const { baseSpacing, spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  block: { paddingHorizontal: baseSpacing, paddingBottom: spacing(1.5) },
  category: { gap: 6 },
  spaced: { letterSpacing: 0.5 },
  description: { marginTop: horizontal(12), lineHeight: horizontal(23), color: Colors.black },
});
