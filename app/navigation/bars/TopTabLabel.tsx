import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';
import { TopTabFrame, type TopTabProps, useTabNews } from './TopTabFrame';

type Props = TopTabProps & {
  iconColor?: string;
  inactiveIconColor?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** The name of a list in the tabs under a header. */
export function TopTabLabel(props: Props) {
  const { iconColor = Colors.red, inactiveIconColor = Colors.redFaded } = props;
  const { count, news } = useTabNews(props);
  return (
    <TopTabFrame
      height={horizontal(40)}
      text={count === undefined ? props.label : `${props.label} · ${count}`}
      textStyle={[text, props.textStyle]}
      tintColor={props.tintColor}
      icon={props.icon}
      iconSize={20}
      iconColor={props.focused ? iconColor : inactiveIconColor}
      news={news}
    />
  );
}

const { horizontal } = Metrics.scale;
const text = { fontFamily: Fonts.type.bold, fontSize: horizontal(14) };
