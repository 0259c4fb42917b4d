/*
 * Draws a card for each of three challenges from one table, ticking those that the stored profile
 * reports as done. A press opens the matching screen and records the event. Being done changes
 * only the tick: the card can still be pressed.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const { pioneerChecklist } = analytics.events;

/** What helps the service to start in a member's zone. */
export default function PioneerChecklistScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  // Until there is a profile, both are undefined: the title gets an empty zone name and no card is
  // ticked.
  const { zone, onboarding } = useSelector(({ myProfile }) => myProfile.profile) ?? {};
  // The name serves as React key and as part of the text key, so "invite" reads
  // pioneerChecklist.list.invite.title; renaming one means renaming its texts. A missing count of
  // invited friends is taken as 0, and the tick needs at least 3: with 2 it is absent, with 3 it
  // shows.
  const challenges = [
    {
      name: 'publishGift',
      image: Images.tutorials.publish,
      isDone: onboarding?.published_a_product === true,
      event: pioneerChecklist.publishGift,
      open: () => dispatch(navigation.publishProduct()),
    },
    {
      name: 'invite',
      subtitle: trans('pioneerChecklist.list.invite.subtitle'),
      image: Images.tutorials.invite,
      isDone: (onboarding?.invited_friends ?? 0) >= 3,
      event: pioneerChecklist.inviteFriends,
      open: () => navigate('Invite'),
    },
    {
      name: 'publishWish',
      image: Images.tutorials.wish,
      isDone: onboarding?.published_a_wish === true,
      event: pioneerChecklist.publishWish,
      open: () => dispatch(navigation.publishWish()),
    },
  ] as const;
  // Fields of a challenge that aren't picked out by name gather in `texts`. Only the invitation
  // has a subtitle there, hence the `in` test before it is drawn.
  return (
    <ScrollView bounces={false} style={styles.page}>
      <HeaderBand>
        <Card style={styles.head}>
          <SText role="heading" cls="size20 semibold center">
            {trans('pioneerChecklist.intro.title', { zoneName: zone?.name ?? '' })}
          </SText>
          <SText cls="secondary center">{trans('pioneerChecklist.intro.subtitle')}</SText>
        </Card>
      </HeaderBand>
      <Box style={styles.challenges}>
        {challenges.map(({ name, image, isDone, event, open, ...texts }) => (
          <Touchable
            key={name}
            onPress={() => {
              open();
              // Recorded on each press, after the opening has been started, whether or not the
              // challenge is done already.
              analytics.trackEvent(event);
            }}
          >
            <Card style={styles.challenge}>
              <Image source={image} resizeMode="contain" style={styles.image} />
              <Box types="grow">
                <SText cls="semibold">{trans(`pioneerChecklist.list.${name}.title`)}</SText>
                {'subtitle' in texts && <SText cls="secondary">{texts.subtitle}</SText>}
              </Box>
              {isDone && <Icon name="tick-circle" size={24} color={Colors.green} />}
            </Card>
          </Touchable>
        ))}
      </Box>
    </ScrollView>
  );
}

const { baseSpacing } = Metrics.grid;
/**
 * The picture takes both its width and its height from the horizontal scale, which keeps it square
 * on any screen shape.
 */
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  head: { gap: 4, padding: baseSpacing },
  challenges: { gap: 12, padding: baseSpacing },
  challenge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingRight: baseSpacing,
    overflow: 'hidden',
  },
  image: { width: horizontal(92), height: horizontal(92), marginVertical: 4, marginLeft: 6 },
});
