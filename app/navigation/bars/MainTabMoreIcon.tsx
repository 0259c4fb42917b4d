import { Animated, Pressable, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useEscape } from '../../components/basics/useEscape';
import { useVisibility } from '../../components/basics/useVisibility';
import { trans } from '../../core/texts/trans';
import { inert } from '../../platform/inert';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { MainTabIcon } from './MainTabIcon';

const glyphs = {
  profile: 'person',
  favorites: 'empty-heart',
  friends: 'people',
  groups: 'groups',
  donation: 'droplet',
  notifications: 'notifications',
  help: 'help',
} as const satisfies Record<string, IconName>;
type Tile = keyof typeof glyphs;
const rows: Tile[][] = [
  ['profile', 'favorites'],
  ['friends', 'groups'],
  ['donation'],
  ['notifications', 'help'],
];

type Props = {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  /** Something lies over the whole bar. */
  isCovered?: boolean;
  getSummary: () => void;
} & { [Name in Tile]?: () => void };

/** The last place of the tab bar, and the menu that slides in over the screen from there. */
export function MainTabMoreIcon(props: Props) {
  const { isOpen, setOpen, isCovered = false, getSummary, ...handlers } = props;
  const { visibility, isDrawn, frame } = useVisibility(isOpen, 200);
  const {
    friends = 0,
    groups = 0,
    favorites = 0,
  } = useSelector(({ myProfile }) => myProfile.summary) ?? {};
  const close = () => setOpen(false);
  useEscape(isOpen, close);

  function toggle() {
    if (!isOpen) getSummary();
    setOpen(!isOpen);
  }
  const choose = (name: Tile) => () => {
    handlers[name]?.();
    close();
  };
  const translateX = visibility.interpolate({
    inputRange: [0, 1],
    outputRange: [Metrics.screenWidth, 0],
  });
  return (
    <>
      <Box {...inert(isCovered)} style={styles.tab}>
        <MainTabIcon
          name="menu1"
          widthFixed
          tintColor={isOpen ? Colors.red : Colors.darkgray}
          onPress={toggle}
        />
      </Box>
      {isDrawn && (
        <Animated.View ref={frame} style={[styles.menu, { transform: [{ translateX }] }]}>
          <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={close} />
          <Box style={styles.sheet}>
            <Box style={styles.panel}>
              <Touchable aria-label={trans('close')} onPress={close} style={styles.close}>
                <Icon name="times" size={16} />
              </Touchable>
              <SText role="heading" cls="size22 semibold center" style={styles.title}>
                {trans('more.title')}
              </SText>
              {rows.map((names) => (
                <Box key={names[0]} types="row-center" style={styles.row}>
                  {names.map((name) => (
                    <MenuTile
                      key={name}
                      glyph={glyphs[name]}
                      text={trans(`more.${name}`, { friends, groups, favorites })}
                      onPress={choose(name)}
                    />
                  ))}
                </Box>
              ))}
            </Box>
          </Box>
        </Animated.View>
      )}
      {/* What the menu uncovers as it leaves gets no touch that was meant for it. */}
      {isDrawn && !isOpen && <Box pointerEvents="box-only" style={styles.menu} />}
    </>
  );
}

type MenuTileProps = { glyph: IconName; text: string; onPress: () => void };

function MenuTile({ glyph, text, onPress }: MenuTileProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      {({ pressed }) => {
        const color = pressed ? Colors.white : Colors.black;
        return (
          <>
            <Icon name={glyph} size={26} color={color} />
            <SText cls="semibold" numberOfLines={1} style={[styles.tileText, { color }]}>
              {text}
            </SText>
          </>
        );
      }}
    </Pressable>
  );
}

const { screenWidth, notchPadding } = Metrics;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    bottom: notchPadding,
    width: screenWidth / 5,
    height: 49,
  },
  menu: {
    ...StyleSheet.absoluteFill,
    bottom: notchPadding + 50,
    justifyContent: 'flex-end',
  },
  outside: { flex: 1 },
  sheet: {
    backgroundColor: Colors.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    boxShadow: '0px -4px 24px rgba(0, 0, 0, 0.15)',
  },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    // The publishing button rises above the bar.
    paddingBottom: horizontal(30),
    backgroundColor: 'rgba(248, 248, 248, 0.95)',
    borderWidth: 0.5,
    borderBottomWidth: 0,
    borderColor: '#979797',
  },
  close: { alignSelf: 'flex-end', alignItems: 'center', width: 48, padding: 15 },
  title: { marginTop: -25, marginBottom: 20, alignSelf: 'center' },
  row: { gap: 10, marginBottom: 10 },
  tile: {
    width: screenWidth / 2 - 30,
    height: 90,
    padding: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.light,
  },
  pressed: { backgroundColor: Colors.red },
  tileText: { marginTop: 10, fontSize: Math.min(18, horizontal(18)), lineHeight: 22 },
});
