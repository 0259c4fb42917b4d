import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { deviceHelpers } from '../../core/device';
import { trans } from '../../core/texts/trans';
import { isNumber } from '../../core/validation';
import { useSelector } from '../../state/hooks';
import type { RootState } from '../../state/root';
import { Colors } from '../../theme/colors';

type Select = (state: RootState) => unknown;
const nothing: Select = () => undefined;

/** What the labels of both kinds of top tabs are given. */
export type TopTabProps = {
  label: string;
  tintColor: string;
  focused: boolean;
  icon?: IconName;
  /** Stands beside the label, where it is a whole number. */
  counter?: Select;
  /** Stands in a badge, unless it is zero or empty. */
  news?: Select;
};

/** The counter of a tab, where it has one that can be shown, and its news. */
export function useTabNews({ counter = nothing, news = nothing }: TopTabProps) {
  const count = useSelector(counter);
  return { count: isNumber(count) ? String(count) : undefined, news: useSelector(news) };
}

type Props = {
  height: number;
  text: string;
  textStyle: StyleProp<TextStyle>;
  tintColor: string;
  icon?: IconName;
  iconSize: number;
  iconColor: string;
  news: unknown;
  /** On a white badge the news are red. */
  isBadgeWhite?: boolean;
};

export function TopTabFrame({
  height,
  text,
  textStyle,
  tintColor,
  icon,
  iconSize,
  iconColor,
  news,
  isBadgeWhite = false,
}: Props) {
  const line = tintColor === Colors.white ? tintColor : 'transparent';
  return (
    <Box types="row-center" style={[styles.tab, { height, borderBottomColor: line }]}>
      <Box types="row-center">
        {icon && <Icon name={icon} size={iconSize} color={iconColor} style={styles.icon} />}
        <SText numberOfLines={1} style={[{ color: tintColor }, textStyle]}>
          {text}
        </SText>
        {news ? (
          <Box types="center-all" style={[styles.badge, isBadgeWhite && styles.whiteBadge]}>
            <SText
              aria-label={trans('spoken.unread', { count: String(news) })}
              cls={isBadgeWhite ? 'size10 semibold accent' : 'size12 semibold white'}
            >
              {String(news)}
            </SText>
          </Box>
        ) : null}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  tab: { borderBottomWidth: deviceHelpers.isIOS ? 2 : 3 },
  icon: { marginRight: 10 },
  badge: {
    position: 'absolute',
    left: '100%',
    marginLeft: 4,
    zIndex: 1,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Colors.red,
  },
  whiteBadge: { backgroundColor: Colors.white, borderWidth: 2, borderColor: Colors.red },
});
