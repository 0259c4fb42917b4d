import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { inert } from '../../platform/inert';
import { Boundary } from '../basics/Boundary';
import { SightContext, useEscape } from '../basics/useEscape';
import { Appearing } from './Appearing';
import { FaultCard } from './FaultCard';

interface Shown {
  content: ReactNode;
  slides: boolean;
  onEscape?: () => void;
  /** Closes it, whatever the member had to do there. */
  giveUp: () => void;
}
interface Layer {
  show(id: string, shown: Shown): void;
  hide(id: string): void;
}
const LayerContext = createContext<Layer>({ show() {}, hide() {} });

type Windows = Record<string, Shown & { isOpen: boolean }>;

/**
 * Stands around the application and draws the dialogs of all screens over it, the newest on top.
 * Windows of the phone's system won't do: an iPhone shows only one of them.
 */
export function DialogLayer({ children }: { children: ReactNode }) {
  const [windows, setWindows] = useState<Windows>({});
  const layer = useMemo<Layer>(
    () => ({
      show: (id, shown) => setWindows((all) => ({ ...all, [id]: { ...shown, isOpen: true } })),
      hide: (id) =>
        setWindows((all) => (all[id] ? { ...all, [id]: { ...all[id], isOpen: false } } : all)),
    }),
    [],
  );
  const forget = (id: string) => setWindows(({ [id]: _, ...others }) => others);
  const drawn = Object.entries(windows);
  const top = drawn.findLast(([, { isOpen }]) => isOpen)?.[0];
  return (
    <LayerContext value={layer}>
      <Beneath isCovered={top !== undefined}>{children}</Beneath>
      {drawn.map(([id, { content, slides, onEscape, giveUp, isOpen }]) => (
        <Appearing key={id} visible={isOpen} slides={slides} onGone={() => forget(id)}>
          <Escape isOpen={isOpen} onEscape={onEscape} />
          <Beneath isCovered={isOpen && id !== top}>
            <Boundary instead={(retry) => <FaultCard onRetry={retry} onLeave={giveUp} />}>
              {content}
            </Boundary>
          </Beneath>
        </Appearing>
      ))}
    </LayerContext>
  );
}

/** It listens from here, later than the screen beneath, since the newest listener hears the button. */
function Escape({ isOpen, onEscape }: Pick<Shown, 'onEscape'> & { isOpen: boolean }) {
  useEscape(isOpen, () => onEscape?.());
  return null;
}

/** What lies under a dialog is there for nobody, neither to be read aloud nor for the keyboard. */
export function Beneath({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  return (
    <View {...inert(isCovered)} style={styles.fill}>
      {children}
    </View>
  );
}

interface ScopeProps {
  isInSight: boolean;
  /** Draws a dialog as if it stood where it was asked for. */
  around: (dialog: ReactNode) => ReactNode;
  children: ReactNode;
}

/** Lets the dialogs of a screen know that screen, although they are drawn elsewhere. */
export function DialogScope({ isInSight, around, children }: ScopeProps) {
  const layer = useContext(LayerContext);
  const scoped = useMemo<Layer>(
    () => ({
      ...layer,
      show: (id, shown) => layer.show(id, { ...shown, content: around(shown.content) }),
    }),
    [layer, around],
  );
  return (
    <LayerContext value={scoped}>
      <SightContext value={isInSight}>{children}</SightContext>
    </LayerContext>
  );
}

interface WindowProps {
  visible?: boolean;
  /** What Android's back button and the escape key do; without it they do nothing. */
  onEscape?: () => void;
  slides?: boolean;
  children?: ReactNode;
}

/** Draws its content over the whole application while it is visible. */
export function Window({ visible = false, onEscape, slides = false, children }: WindowProps) {
  const id = useId();
  const layer = useContext(LayerContext);
  const isInSight = useContext(SightContext);
  const [isGivenUp, setGivenUp] = useState(false);
  if (isGivenUp && !visible) setGivenUp(false);
  const isOpen = visible && isInSight && !isGivenUp;
  useLayoutEffect(() => {
    const giveUp = onEscape ?? (() => setGivenUp(true));
    if (isOpen) layer.show(id, { content: children, slides, onEscape, giveUp });
  });
  useLayoutEffect(() => (isOpen ? () => layer.hide(id) : undefined), [layer, id, isOpen]);
  return null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
