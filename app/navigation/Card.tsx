import { type ComponentType, Suspense, useMemo } from 'react';
import { SText } from '../components/SText';
import type { Route } from '../core/route';
import { ScreenScope, useNavigation } from './screen';

interface Props {
  route: Route;
  focused: boolean;
  depth?: number;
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
