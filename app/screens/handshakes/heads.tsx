import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { Slider, type SliderHandle } from '../../components/basics/Slider';
import { SText } from '../../components/basics/SText';
import { BadgeThanks } from '../../components/members/BadgeThanks';
import { Rating } from '../../components/members/Rating';
import {
  type ExchangeCounts,
  type MonthlyExchangeCount,
  sameId,
  type UserProfile,
} from '../../core/records';
import { trans } from '../../core/texts/trans';
import { badgesOf } from '../../core/thanks';
import { useFocus } from '../../navigation/screen';
import handshakesHistory from '../../state/handshakesHistory';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import { Counts, MonthsChart } from './MonthsChart';

type Props = { member: UserProfile };

export const Stars = ({ member: { rating, ratingCount: count } }: Props) => (
  <>
    <SText cls="size18 semibold">{trans('profileRatings.rating', { count })}</SText>
    <Rating value={rating} iconWidth={30} iconMargin={10} />
  </>
);

/** What a member was thanked with, in a row that runs to the edge of its card. */
export const Badges = ({ member: { thanksBadges } }: Props) =>
  thanksBadges.length > 0 && (
    <>
      <SText cls="size18 semibold">{trans('profileThanks.thanks')}</SText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.badges}
        contentContainerStyle={styles.badgesRow}
      >
        {thanksBadges.flatMap(({ badge, count }) =>
          badgesOf([badge]).map(({ id, name }) => (
            <BadgeThanks key={id} name={name} quantity={count} />
          )),
        )}
      </ScrollView>
    </>
  );

export const RatingHead = (props: Props) => (
  <HeaderBand>
    <Card style={styles.card}>
      <Stars {...props} />
    </Card>
  </HeaderBand>
);

export const ThanksHead = (props: Props) =>
  props.member.thanksBadges.length > 0 && (
    <HeaderBand>
      <Card style={styles.card}>
        <Badges {...props} />
      </Card>
    </HeaderBand>
  );

/** Ratings and thanks, and the exchanges of the member and of the friends month by month. */
export function HistoryHead({ member, index = 0 }: Props & { index?: number }) {
  const dispatch = useDispatch();
  const slider = useRef<SliderHandle>(null);
  const { id, handshakes, groupshakes } = member;
  const { userId, ...months } = useSelector((state) => state.handshakesHistory);
  // The store has room for one member, and the history of another may have lain over this one.
  const of = (kind: 'handshakes' | 'groupshakes') => (sameId(userId, id) ? months[kind] : none);
  useFocus(() => {
    dispatch(handshakesHistory.getHandshakes(id));
    dispatch(handshakesHistory.getGroupshakes(id));
  });
  return (
    <HeaderBand style={styles.slides}>
      <Slider
        ref={slider}
        circular
        slideWrapperStyle={styles.slide}
        onLayout={() => index && slider.current?.scrollToIndex(index % 3)}
      >
        <Card style={[styles.card, styles.whole]}>
          <SText role="heading" cls="size20 bold center">
            {trans('profileHandshakes.yourThanks')}
          </SText>
          <Stars member={member} />
          <Badges member={member} />
        </Card>
        <History title={trans('profileHandshakes.yourHandshakes')} counts={handshakes}>
          <MonthsChart months={of('handshakes')} />
        </History>
        <History title={trans('profileHandshakes.yourGroupshakes')} counts={groupshakes}>
          <MonthsChart months={of('groupshakes')} />
        </History>
      </Slider>
    </HeaderBand>
  );
}

const none: MonthlyExchangeCount[] = [];

interface HistoryProps {
  title: string;
  counts: ExchangeCounts;
  children: ReactNode;
}
const History = ({ title, counts, children }: HistoryProps) => (
  <Card style={[styles.history, styles.whole]}>
    <Box types="row">
      <SText role="heading" cls="size18 semibold">
        {title}
      </SText>
      <Counts {...counts} />
    </Box>
    {children}
  </Card>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 18, overflow: 'hidden' },
  badges: { flexGrow: 0, alignSelf: 'stretch', marginHorizontal: -18 },
  badgesRow: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  slides: { paddingHorizontal: 0, paddingBottom: 5 },
  slide: { alignItems: 'stretch', paddingHorizontal: baseSpacing },
  history: { padding: 16 },
  whole: { flex: 1, justifyContent: 'center' },
});
