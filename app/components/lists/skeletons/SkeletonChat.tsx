import { StatusBar, StyleSheet, View } from 'react-native';
import { trans } from '../../../core/texts/trans';
import { Colors } from '../../../theme/colors';
import { Metrics } from '../../../theme/metrics';
import { Box } from '../../basics/Box';
import { Icon } from '../../basics/Icon';
import { NavigationBarButton } from '../../basics/NavigationBarButton';
import { Circle, Line, loading } from './SkeletonShapes';

type Props = { goBack: () => void };

/** The page of a chat, which can be left before it has loaded. */
export const SkeletonChat = ({ goBack }: Props) => (
  <Box types="container with-status-bar">
    <StatusBar barStyle="dark-content" />
    <SkeletonChatHeader goBack={goBack} />
    <SkeletonChatBody />
  </Box>
);

export const SkeletonChatHeader = ({ goBack }: Props) => (
  <Box types="row white hr-b align-stretch">
    <NavigationBarButton name="chevron-left" label={trans('back')} width={12} onPress={goBack} />
    <Box types="row grow push-left pt10 pb10">
      <View style={styles.photo} />
      <View style={styles.names}>
        <Line style={styles.name} />
        <Box types="row push-left">
          <Circle size={horizontal(24)} style={styles.face} />
          <Line style={styles.rest} />
        </Box>
      </View>
    </Box>
    <Box types="center-all padded-horizontal">
      <Icon name="vertical-dots" width={12} color={Colors.gray} />
    </Box>
  </Box>
);

export const SkeletonChatBody = () => (
  <Box {...loading} types="grow gray">
    <Box types="row white padded-horizontal" style={styles.progress}>
      <Box types="circle bordered pa-spacing">
        <Line width={100} style={styles.alone} />
      </Box>
      <View style={styles.track} />
      <Box types="center-all circle gray" style={styles.badge}>
        <Icon name="gift" size={20} color={Colors.white} />
      </Box>
    </Box>
    <Box types="row-center white hr-t hr-b" style={styles.buttons}>
      <View style={styles.pill} />
      <View style={styles.pill} />
    </Box>
    <Box types="grow" />
    <Box types="row white hr-t padded-horizontal pt5" style={styles.sendBar}>
      <Box types="grow circle bordered" style={styles.input} />
      <Box types="center-all circle gray" style={styles.send}>
        <Icon name="send" size={16} color={Colors.white} />
      </Box>
    </Box>
  </Box>
);

const { horizontal } = Metrics.scale;
const photo = horizontal(48);
const styles = StyleSheet.create({
  photo: {
    width: photo,
    height: photo,
    marginRight: 5,
    borderRadius: 10,
    backgroundColor: Colors.gray,
  },
  names: { width: horizontal(120) },
  name: { height: 20 },
  face: { marginRight: 5 },
  rest: { flex: 1, marginBottom: 0 },
  progress: { height: 60 },
  alone: { marginBottom: 0 },
  track: { flex: 1, height: 2, backgroundColor: Colors.gray },
  badge: { width: 36, height: 36 },
  buttons: { height: 52, gap: 15 },
  pill: { width: 100, height: 28, borderRadius: 20, backgroundColor: Colors.gray },
  sendBar: { gap: 10, paddingBottom: Metrics.notchPadding || 5 },
  input: { height: 32 },
  send: { width: 32, height: 32 },
});
