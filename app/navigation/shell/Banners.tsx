import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Boundary } from '../../components/basics/Boundary';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { Live } from '../../components/basics/Live';
import { SText } from '../../components/basics/SText';
import { navigate, push } from '../../core/navigator/navigator';
import type { RouteName } from '../../core/navigator/tree';
import { getCurrentRoute, type Route } from '../../core/route';
import { device } from '../../platform/device';
import { moving } from '../../platform/motion';
import { useSelector, useStore } from '../../state/hooks';
import notification, { type Banner } from '../../state/notification';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { titleOf } from '../headers';
import { makeWay } from './dismissal';

/** What members hear of wherever they are, the newest on top: messages, and what has failed. */
export function Banners() {
  const { dispatch } = useStore();
  const banners = useSelector((state) => state.notification.localNotifications).map(titled);
  function remove(banner: Banner) {
    banner.onHide?.(banner);
    dispatch(notification.popLocalNotification(banner));
  }
  const newest = banners.at(-1);
  return (
    <Live
      news={newest && [newest.title, newest.text].filter(Boolean).join('. ')}
      pointerEvents="box-none"
      // Android gives touches outside this box to what lies beneath as well.
      style={newest && StyleSheet.absoluteFill}
    >
      {banners.map((banner) => (
        <Boundary key={banner.id} onFault={() => remove(banner)}>
          <BannerCard banner={banner} onGone={() => remove(banner)} />
        </Boundary>
      ))}
    </Live>
  );
}

/** A banner about a screen has its title, and leads back there. */
function titled(banner: Banner): Banner {
  const { title, route } = banner;
  return route ? { ...banner, title: titleOf(route) || title } : banner;
}

const isSame = (one?: Route, other?: Route) =>
  one?.routeName === other?.routeName &&
  JSON.stringify(one?.params) === JSON.stringify(other?.params);

/** Drops in, stays for its time or as long as a finger holds it, and leaves when that lifts. */
function BannerCard({ banner, onGone }: { banner: Banner; onGone: () => void }) {
  const store = useStore();
  const { title, text, duration, route, onPress } = banner;
  const here = useSelector(({ navigator }) => getCurrentRoute(navigator));
  const [first] = useState(here?.key);
  // A message hides the header; a failure, which comes unasked, leaves the way back free.
  const above = route ? outOfSight - headerHeight : outOfSight;
  const [top] = useState(() => new Animated.Value(above));
  const [isLeaving, setLeaving] = useState(false);
  const [isHeld, setHeld] = useState(false);
  const touch = useRef({ x: 0, y: 0 });
  const gone = useEffectEvent(onGone);
  // Who has found the way back alone may have mended it by now.
  const isBack = here?.key !== first && isSame(here, route);
  if (isBack && !isLeaving) setLeaving(true);

  useEffect(() => {
    const animation = Animated.timing(top, {
      toValue: isLeaving ? above : 0,
      duration: moving(400),
      easing: isLeaving ? undefined : Easing.elastic(1),
      useNativeDriver: device.os !== 'web',
    });
    animation.start(({ finished }) => finished && isLeaving && gone());
  }, [top, above, isLeaving]);
  useEffect(() => {
    if (isHeld) return;
    const timer = setTimeout(() => setLeaving(true), duration);
    return () => clearTimeout(timer);
  }, [isHeld, duration]);

  function hold({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
    touch.current = { x, y };
    setHeld(true);
  }
  function release({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const { x, y } = touch.current;
    if (Math.abs(pageX - x) < 4 && Math.abs(pageY - y) < 4) press();
    else setLeaving(true);
  }
  function follow() {
    onPress?.(banner);
    if (route) {
      // The same screen may be open about something else.
      const isOther = here?.routeName === route.routeName && here.key !== route.key;
      const open = isOther ? push : navigate;
      store.dispatch(open(route.routeName as RouteName, route.params as never));
    }
  }
  function press() {
    makeWay(store, follow);
    setLeaving(true);
  }
  return (
    <Animated.View
      accessible
      role="alert"
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={press}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={hold}
      onResponderRelease={release}
      onResponderTerminate={() => setHeld(false)}
      style={[styles.card, route && styles.beneath, { transform: [{ translateY: top }] }]}
    >
      <Box types="row">
        <Icon name="notifications" size={25} color={Colors.red} />
        <Box types="grow" style={styles.texts}>
          {title && (
            <SText cls="bold size14 black" numberOfLines={1}>
              {title}
            </SText>
          )}
          <SText cls="size12 darkgray" numberOfLines={2}>
            {text}
          </SText>
        </Box>
      </Box>
      <View style={styles.handle} />
    </Animated.View>
  );
}

const { statusBarHeight, appBarHeight } = Metrics;
const headerHeight = statusBarHeight + appBarHeight;
const outOfSight = -100 - statusBarHeight;
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 0,
    left: 2,
    right: 2,
    padding: 10,
    paddingTop: 10 + statusBarHeight,
    borderWidth: thinLine,
    borderTopWidth: 0,
    borderColor: Colors.darkiergray,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.medium,
  },
  beneath: { top: headerHeight, paddingTop: 10 },
  texts: { marginLeft: 10, overflow: 'hidden' },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
});
