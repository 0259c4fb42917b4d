import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { announce } from '../../platform/screenReader';

type Props = ComponentProps<typeof View> & {
  /** What there is to hear; nothing as long as it's empty. */
  news?: string | false;
};

/** Has screen readers say what it shows when that changes: an error, or what has just happened. */
export function Live({ news, ...props }: Props) {
  useEffect(() => {
    if (news) announce(news);
  }, [news]);
  return <View aria-live="polite" {...props} />;
}
