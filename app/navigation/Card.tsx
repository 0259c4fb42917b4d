import { useMemo, useState } from 'react';
import { Box } from '../components/basics/Box';
import { log } from '../core/log';
import type { Route } from '../core/route';
import system from '../core/system';
import { NavigationBar } from './bars/NavigationBar';
import { type Header, headerOf } from './headers';
import { Lazily, type LazyScreen } from './lazy';
import { fill } from './Slides';
import {
  HeaderContext,
  type ScreenProps,
  ScreenScope,
  useFocus,
  useNavigation,
  useSetup,
} from './screen';

interface Props {
  route: Route;
  focused: boolean;
  afresh: boolean;
  /** Where the screen lies in its stack, if it lies in one. */
  depth?: number;
  screen?: LazyScreen<ScreenProps<never>>;
}

/** Holds a screen: the header over it, and what happens whenever one opens or is returned to. */
export function Card({ route, focused, afresh, depth, screen }: Props) {
  const [own, setOwn] = useState<Header>();
  // A header that the screen sets must not draw the screen again, which would set it again.
  const content = useMemo(
    () => screen && <Lazily screen={screen} params={(route.params ?? {}) as never} />,
    [screen, route.params],
  );
  return (
    <ScreenScope route={route} focused={focused} afresh={afresh}>
      {/* The member must be able to read the terms before accepting them. */}
      {route.routeName !== 'Webview' && <TermsCheck />}
      {depth !== undefined && <CardHeader route={route} own={own} isFirst={depth === 0} />}
      <HeaderContext value={setOwn}>
        <Box role="main" testID={route.routeName} style={fill}>
          {content}
        </Box>
      </HeaderContext>
    </ScreenScope>
  );
}

function TermsCheck() {
  const { routeName } = useNavigation();
  useFocus(() => log('screen did focus', routeName));
  useSetup(system.navigationHook());
  return null;
}

function CardHeader({ route, own, isFirst }: { route: Route; own?: Header; isFirst: boolean }) {
  const { navigate, back } = useNavigation();
  const standard = headerOf(route);
  if (!standard && !own) return null;
  const { hideHeader, back: target, ...bar } = { ...standard, ...own };
  const goBack = () => (target ? navigate(target as 'Home') : back());
  if (hideHeader) return null;
  return <NavigationBar goBack={isFirst ? undefined : goBack} {...bar} />;
}
