import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { back } from '../core/navigator/navigator';
import type { RouteName } from '../core/navigator/tree';
import type { Route } from '../core/route';
import { type NavigatorProps, Slides } from './Slides';

/** Steps that a member can't close by a swipe. */
const fixed: string[] = [
  'SignupSuccess',
  'Welcome',
  'WizardUpdateAddress',
  'WizardAvatar',
  'WizardUsername',
  'WizardSuccess',
  'WizardMotivation',
  'WizardPublish',
  'WizardPublishProduct',
  'WizardPublishSkip',
  'WizardTutorial',
  'WizardInterests',
  'WizardInterest',
  'SystemUpdateApp',
] satisfies RouteName[];

const fromLeft = (upper: Route, lower?: Route) =>
  upper.routeName === 'MenuIndex' && lower?.routeName === 'HomeIndex';

/** Each screen covers the one below and, except on Android, is closed by a swipe from the left. */
export function Stack({ route, scene }: NavigatorProps) {
  const dispatch = useDispatch();
  const top = route.routes.at(-1) as Route;
  const canClose = route.index > 0 && !fixed.includes(top.routeName);
  return (
    <Slides
      state={route}
      scene={scene}
      fromLeft={fromLeft}
      swipe={{
        enabled: Platform.OS !== 'android' && canClose,
        hitSlop: { left: 0, width: 30 },
        activeOffsetX: 10,
      }}
      onSwipe={() => dispatch(back(top.key))}
    />
  );
}
