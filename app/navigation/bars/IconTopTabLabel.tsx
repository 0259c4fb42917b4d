import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { TopTabFrame, type TopTabProps, useTabNews } from './TopTabFrame';

/** The name of a list in tabs that lie on the red of a header. */
export function IconTopTabLabel(props: TopTabProps & { withNavBar?: boolean }) {
  const { count, news } = useTabNews(props);
  return (
    <TopTabFrame
      height={horizontal(50)}
      text={count === undefined ? props.label : `${count} ${props.label}`}
      textStyle={{ fontSize: horizontal(props.withNavBar ? 16 : 18), lineHeight: horizontal(22) }}
      tintColor={props.tintColor}
      icon={props.icon}
      iconSize={16}
      iconColor={props.focused ? Colors.white : Colors.whiteFadded}
      news={news}
      isBadgeWhite
    />
  );
}

const { horizontal } = Metrics.scale;
