import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { announce } from '../../platform/screenReader';

type Props = ComponentProps<typeof View> & {
  /** What there is to hear; nothing as long as it's empty. */
  news?: string | false;
};

/**
 * Has screen readers say what it shows when that changes: an error, or what has just happened. It
 * has to be there before its content, which Android and browsers wouldn't notice otherwise.
 */
export function Live({ news, ...props }: Props) {
  useEffect(() => {
    if (news) announce(news);
  }, [news]);
  // Android watches only what is a view of its own there: a plain box would be left out.
  return <View collapsable={false} aria-live="polite" {...props} />;
}
