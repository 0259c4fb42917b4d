import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Metrics } from '../../theme/metrics';
import { SText } from '../basics/SText';
import { ModalFullScreen } from './ModalFullScreen';
import { ZoomablePhoto } from './ZoomablePhoto';

interface Props {
  images: { url: string }[];
  visible: boolean;
  dismiss: () => void;
  /** The place of the photo that shows first. */
  first?: number;
  enableImageZoom?: boolean;
  hideCounter?: boolean;
}

/** Photos over the whole screen, to be swiped and enlarged. */
export const ModalImageViewer = ({ visible, dismiss, ...photos }: Props) => (
  <ModalFullScreen
    visible={visible}
    dismiss={dismiss}
    closeButtonColor="white"
    style={styles.ground}
  >
    <Photos {...photos} />
  </ModalFullScreen>
);

const { screenWidth: width } = Metrics;

function Photos({
  images,
  first = 0,
  enableImageZoom = true,
  hideCounter = false,
}: Omit<Props, 'visible' | 'dismiss'>) {
  const [shown, setShown] = useState(first);
  const [isZoomed, setZoomed] = useState(false);
  const [height, setHeight] = useState(Metrics.screenHeight);
  return (
    <GestureHandlerRootView onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
      <FlatList
        data={images}
        keyExtractor={({ url }) => url}
        renderItem={({ item }) => (
          <ZoomablePhoto
            url={item.url}
            height={height}
            isZoomable={enableImageZoom}
            onZoom={setZoomed}
          />
        )}
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        initialScrollIndex={first}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
        scrollEventThrottle={16}
      />
      {!hideCounter && (
        <View style={styles.counter}>
          <SText cls="size18 white">{`${shown + 1}/${images.length}`}</SText>
        </View>
      )}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: 'black' },
  counter: {
    position: 'absolute',
    top: Metrics.statusBarHeight,
    left: 0,
    right: 0,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
