import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const glyphs = { home: 'home', discover: 'discover', chat: 'chat', menu1: 'menu' } as const;

export type MainTabIconProps = {
  name: keyof typeof glyphs;
  tintColor: string;
  /** Puts a red dot on the glyph. */
  withAlert?: boolean;
  widthFixed?: boolean;
  onPress?: () => void;
};

/** The glyph and the name of a tab in the bar under the home screen. */
export function MainTabIcon({
  name,
  tintColor,
  withAlert = false,
  widthFixed = false,
  onPress,
}: MainTabIconProps) {
  return (
    <Touchable onPress={onPress} style={styles.tab}>
      <Box
        types="grow center-all"
        style={[widthFixed && styles.fixed, withAlert && styles.withAlert]}
      >
        <Box>
          <Icon name={glyphs[name]} size={22} color={tintColor} />
          {withAlert && <Box role="img" aria-label={trans('spoken.news')} style={styles.alert} />}
        </Box>
        <SText cls="size10 mt2" style={{ color: tintColor }}>
          {trans(`navigationTabs.${name}`)}
        </SText>
      </Box>
    </Touchable>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  tab: { flex: 1 },
  fixed: { width: 80, alignSelf: 'center' },
  withAlert: { paddingHorizontal: horizontal(6) },
  // On the corner of the glyph, which stays readable.
  alert: {
    position: 'absolute',
    top: horizontal(-4),
    left: horizontal(17),
    width: horizontal(12),
    height: horizontal(12),
    borderRadius: horizontal(6),
    backgroundColor: Colors.red,
    boxShadow: `0px 0px 0px 2px ${Colors.white}`,
  },
});
