import type { UnknownAction } from '@reduxjs/toolkit';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images, { type Picture } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { Icon } from '../../components/basics/Icon';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { navigate } from '../../core/navigator/navigator';
import type { OnboardingFlags } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

interface Way {
  title: TextKey;
  picture: Picture;
  keys: number;
  /** Whether the keys have come that come only once. */
  isDone?: (flags: Partial<OnboardingFlags>) => boolean | undefined;
  /** Where a press leads. */
  open: () => UnknownAction;
  event: AnalyticsEvent;
}

const { firstGift, firstFriends, buyKeys } = analytics.events.getPoints;
const { tutorials, premium } = Images;
const publishing = { open: () => navigation.publishProduct(), event: firstGift };
const inviting = {
  picture: tutorials.invite,
  open: () => navigate('Invite'),
  event: firstFriends,
};
const sections: { title: TextKey; ways: Way[] }[] = [
  {
    title: 'getPoints.sectionTitle1',
    ways: [
      {
        ...publishing,
        title: 'getPoints.section1.one.title',
        picture: tutorials.wish,
        keys: 3,
      },
      {
        title: 'getPoints.section1.two.title',
        picture: premium.keyRed,
        keys: 20,
        open: () => navigation.keypacks(),
        event: buyKeys,
      },
      { ...inviting, title: 'getPoints.section1.three.title', keys: 1 },
    ],
  },
  {
    title: 'getPoints.sectionTitle2',
    ways: [
      {
        ...publishing,
        title: 'getPoints.section2.one.title',
        picture: tutorials.publish,
        keys: 2,
        isDone: (flags) => flags.published_a_product,
      },
      {
        ...inviting,
        title: 'getPoints.section2.two.title',
        keys: 3,
        isDone: ({ invited_friends = 0 }) => invited_friends >= 3,
      },
    ],
  },
];

/** How a member comes to keys. */
export default function GetPointsScreen() {
  const dispatch = useDispatch();
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <HeaderBand>
        <Card style={styles.notice}>
          <Image source={Images.key} style={styles.noticeKey} />
          <View style={styles.noticeText}>
            <SText>{trans('getPoints.notification.title')}</SText>
            <RoundButton
              types="outline xsmall semibold pb0 left"
              text={trans('getPoints.notification.btn')}
              onPress={() => dispatch(navigation.karma())}
            />
          </View>
        </Card>
      </HeaderBand>
      {sections.map(({ title, ways }) => (
        <View key={title}>
          <ListSectionHeader uppercase title={trans(title)} style={styles.title} />
          <View style={styles.ways}>
            {ways.map((way) => (
              <WayCard key={way.title} {...way} />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

function WayCard({ title, picture, keys, isDone, open, event }: Way) {
  const dispatch = useDispatch();
  const flags = useSelector(({ myProfile }) => myProfile.profile?.onboarding);
  function press() {
    dispatch(open());
    analytics.trackEvent(event);
  }
  return (
    <Card>
      <Touchable onPress={press} style={styles.way}>
        <Box types="center-all" style={styles.sight}>
          <Image
            source={picture}
            resizeMode="contain"
            style={picture === premium.keyRed ? styles.redKey : styles.picture}
          />
        </Box>
        <SText cls="grow semibold">{trans(title).trim()}</SText>
        <Box types="align-center" style={styles.gain}>
          {isDone?.(flags ?? {}) ? (
            <Icon name="tick-circle" size={24} color={Colors.green} />
          ) : (
            <>
              <Image source={Images.key} style={styles.key} />
              <Box types="row-center" style={styles.sum}>
                <Icon name="plus" size={9} />
                <SText aria-label={trans('myPoints.points', { count: keys })} cls="size18 bold">
                  {keys}
                </SText>
              </Box>
            </>
          )}
        </Box>
      </Touchable>
    </Card>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  content: { paddingBottom: baseSpacing + Metrics.notchPadding },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: baseSpacing },
  noticeKey: { width: 80, height: 80, marginLeft: -6 },
  noticeText: { flex: 1, gap: 12 },
  title: { marginTop: 8 },
  ways: { gap: 12, paddingHorizontal: baseSpacing },
  way: { flexDirection: 'row', alignItems: 'center', height: 100 },
  sight: { width: 100, height: 100, marginRight: 8, marginLeft: 2 },
  picture: { width: 92, height: 92 },
  redKey: { width: 62, height: 62 },
  gain: { width: 60, gap: 2 },
  key: BasicStyles.sizeRounded(30, undefined, true),
  sum: { gap: 3 },
});
