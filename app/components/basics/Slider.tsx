import {
  Children,
  type ComponentProps,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isStill } from '../../platform/motion';
import type { BoxName } from '../../theme/boxNames';
import { Metrics } from '../../theme/metrics';
import { addNames, type Names } from '../../theme/names';
import { Box } from './Box';
import { PaginationIndicator } from './PaginationIndicator';

export type SliderHandle = {
  next: () => void;
  prev: () => void;
  reset: () => void;
  scrollToIndex: (index: number) => void;
  onFirst: () => boolean;
  onLast: () => boolean;
  length: () => number;
  play: () => void;
  stop: () => void;
};

type Props<S extends string> = Omit<ComponentProps<typeof ScrollView>, 'ref' | 'children'> & {
  ref?: Ref<SliderHandle>;
  children: ReactNode;
  types?: Names<S, BoxName>;
  /** Of one slide. */
  width?: number;
  /** The first slide follows the last. */
  circular?: boolean;
  /** Moves on by itself after this many milliseconds. */
  interval?: number;
  onChange?: (index: number, count: number) => void;
  hidePaginator?: boolean;
  /** Of the dots, where white doesn't show. */
  paginatorColor?: string;
  slideWrapperStyle?: StyleProp<ViewStyle>;
  paginatorStyle?: StyleProp<ViewStyle>;
};

/** Shows its children one at a time, side by side. */
export function Slider<const S extends string>({
  ref,
  children,
  types,
  width = Metrics.screenWidth,
  circular = false,
  interval = 0,
  onChange,
  hidePaginator = false,
  paginatorColor,
  style,
  slideWrapperStyle,
  paginatorStyle,
  ...props
}: Props<S>) {
  const slides = Children.toArray(children);
  const count = slides.length;
  const [index, setIndex] = useState(0);
  const [isPlaying, setPlaying] = useState(true);
  const list = useRef<ScrollView>(null);

  function scrollToIndex(wanted: number) {
    const fitted = circular ? (wanted + count) % count : Math.max(0, Math.min(wanted, count - 1));
    list.current?.scrollTo({ x: fitted * width, animated: !isStill() });
  }
  const next = () => scrollToIndex(index + 1);
  useImperativeHandle(ref, () => ({
    next,
    prev: () => scrollToIndex(index - 1),
    reset: () => scrollToIndex(0),
    scrollToIndex,
    onFirst: () => index === 0,
    onLast: () => index === count - 1,
    length: () => count,
    play: () => setPlaying(true),
    stop: () => setPlaying(false),
  }));

  const onScroll = useSettled((offset) => {
    setPlaying(true);
    const shown = Math.round(offset / width);
    if (shown === index) return;
    setIndex(shown);
    onChange?.(shown, count);
  });

  const advance = useEffectEvent(next);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each slide has its full time
  useEffect(() => {
    if (!isPlaying || interval <= 0) return;
    const timer = setTimeout(() => advance(), interval);
    return () => clearTimeout(timer);
  }, [index, isPlaying, interval]);

  return (
    <Box types={addNames('align-center', types)} style={style}>
      <ScrollView
        {...props}
        ref={list}
        horizontal
        pagingEnabled
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => setPlaying(false)}
        onScroll={onScroll}
        style={{ width, flexGrow: 0 }}
      >
        {slides.map((slide, i) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place
            key={i}
            types="center-all"
            // In browsers it stands in a box of its own, which is as high as the highest slide.
            style={[{ width, flexGrow: 1 }, slideWrapperStyle]}
          >
            {slide}
          </Box>
        ))}
      </ScrollView>
      {!hidePaginator && (
        <PaginationIndicator
          length={count}
          current={index}
          color={paginatorColor}
          types="mt10 mb5"
          style={paginatorStyle}
        />
      )}
    </Box>
  );
}

/** Tells where a list has come to rest; browsers have no event for it. */
function useSettled(settle: (offset: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tell = useRef(settle);
  useEffect(() => {
    tell.current = settle;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => tell.current(x), 100);
  };
}
