import { type ComponentType, Suspense, useMemo } from 'react';
import system from '../core/system';
import type { Route } from '../core/route';
import { ScreenScope, useSetup } from './screen';
import { SText } from '../components/SText';

interface Props {
  route: Route;
  focused: boolean;
  screen?: ComponentType;
}

export function Card({ route, focused, screen: Screen = Unbuilt }: Props) {
  const content = useMemo(() => <Screen />, [Screen]);
  return (
    <ScreenScope route={route} focused={focused}>
      <Suspense>{content}</Suspense>
    </ScreenScope>
  );
}
function Unbuilt() {
  const { routeName } = useNavigation();
  return <SText>{routeName}</SText>;
}
