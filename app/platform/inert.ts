import type { ComponentProps, Ref } from 'react';
import type { View } from 'react-native';

type Covering = Pick<ComponentProps<typeof View>, 'aria-hidden' | 'collapsable'>;

/**
 * Closes a view to screen readers while it's covered, and in browsers to the keyboard. Phones leave
 * out a plain box unless it's hidden: to come and go, it would take all within it off the screen.
 */
export const inert = (isCovered: boolean): Covering & { ref?: Ref<View> } => ({
  'aria-hidden': isCovered,
  collapsable: false,
});
