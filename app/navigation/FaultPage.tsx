import { Box } from '../components/basics/Box';
import { Fault } from '../components/lists/Fault';
import { canLeave } from '../core/navigator/navigator';
import type { Route } from '../core/route';
import { useSelector } from '../state/hooks';
import { fill } from './Slides';
import { ScreenScope, useNavigation } from './screen';

interface Props {
  route: Route;
  focused: boolean;
  onRetry: () => void;
}

/** Stands in the place of a screen, or a group of them, that can't be drawn. */
export const FaultPage = ({ onRetry, ...scope }: Props) => (
  <ScreenScope {...scope}>
    <Page onRetry={onRetry} />
  </ScreenScope>
);

function Page({ onRetry }: Pick<Props, 'onRetry'>) {
  const { back, routeKey } = useNavigation();
  const hasWayBack = useSelector(({ navigator }) => canLeave(navigator, routeKey));
  return (
    <Box role="main" types="white center" style={fill}>
      <Fault onRetry={onRetry} onLeave={hasWayBack ? back : undefined} />
    </Box>
  );
}
