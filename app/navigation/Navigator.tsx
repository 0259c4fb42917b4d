import { memo, useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSelector, useStore } from 'react-redux';
import { Boundary } from '../components/basics/Boundary';
import type { Navigator as Tree } from '../core/navigator/router';
import { type ScreenName, tree } from '../core/navigator/tree';
import type { NavigatorState, Route } from '../core/route';
import { connectBackButton } from '../platform/backButton';
import { BottomTabs } from './BottomTabs';
import { backSteps } from './backRules';
import { Card } from './Card';
import { FaultPage } from './FaultPage';
import { fetchAhead, type LazyScreen } from './lazy';
import type { NavigatorProps, OpenNavigator } from './Slides';
import { Stack } from './Stack';
import type { ScreenProps } from './screen';
import { TopTabs } from './TopTabs';

/** The screen of each route. Tests do with some of them. */
export type Screens = { [Name in ScreenName]?: LazyScreen<ScreenProps<Name>> };

/** Draws the screens as the slice `navigator` has them. */
export function Navigator({ screens }: { screens: Screens }) {
  const store = useStore<{ navigator: NavigatorState }>();
  const state = useSelector(({ navigator }: { navigator: NavigatorState }) => navigator);
  useEffect(() => connectBackButton(backSteps(store)), [store]);
  useEffect(() => fetchAhead(Object.values(screens) as LazyScreen[]), [screens]);
  return (
    <GestureHandlerRootView>
      <Scene shown={tree} route={state as Route} focused screens={screens} />
    </GestureHandlerRootView>
  );
}

interface Props {
  shown: 'screen' | Tree;
  route: Route;
  focused: boolean;
  /** Where a screen lies in its stack, if it lies in one. */
  depth?: number;
  screens: Screens;
}

/** Draws what a route shows. What goes wrong there leaves the rest of the application alone. */
const Scene = memo(function Scene(props: Props) {
  const { route, focused } = props;
  const [afresh, setAfresh] = useState(false);
  return (
    <Boundary
      of={route}
      onFault={() => setAfresh(true)}
      instead={(retry) => <FaultPage route={route} focused={focused} onRetry={retry} />}
    >
      <Shown {...props} afresh={afresh} />
    </Boundary>
  );
});

/** A screen, or a navigator with the scenes of its own routes. */
function Shown({ shown, screens, ...place }: Props & { afresh: boolean }) {
  const { route, focused } = place;
  if (shown === 'screen')
    return (
      <Card
        {...place}
        screen={screens[route.routeName as ScreenName] as LazyScreen<ScreenProps<never>>}
      />
    );
  const View = views[shown.kind];
  const { index, routes } = route as OpenNavigator;
  return (
    <View
      route={route as OpenNavigator}
      focused={focused}
      scene={(inner, i) => (
        <Scene
          key={inner.key}
          shown={shown.routes[inner.routeName] ?? 'screen'}
          route={inner}
          focused={focused && inner === routes[index]}
          depth={shown.kind === 'stack' ? i : undefined}
          screens={screens}
        />
      )}
    />
  );
}

const views = {
  switch: ({ route, scene }: NavigatorProps) => route.routes.map(scene),
  stack: Stack,
  bottomTabs: BottomTabs,
  topTabs: TopTabs,
};
