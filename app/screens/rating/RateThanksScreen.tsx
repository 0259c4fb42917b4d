import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { BadgeThanks } from '../../components/members/BadgeThanks';
import global from '../../core/global';
import { smallFaceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { thanksBadges } from '../../core/thanks';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { interactions } from '../../state/dialogs/interactions';
import rate from '../../state/rate';
import { Metrics } from '../../theme/metrics';
import { Comment } from './Comment';
import { toggleBadge } from './ratingRules';
import { useRating } from './useRating';

/** The receiver thanks the giver. */
export default function RateThanksScreen({ params }: ScreenProps<'RateThanks'>) {
  const dispatch = useDispatch();
  const { navigate, back } = useNavigation();
  const [send] = useCommand({ tells: true });
  const rating = useRating(params.request);
  if (!rating) return null;
  const { badges, text } = rating.thankyou;
  const thank = () =>
    badges.length ? send(rate.send()) : dispatch(global.error(errorModals.RATING_THANKS_VALUES));
  const layout = interactions.INTERACTION_RATE_THANKS(smallFaceOf(rating.other));
  return (
    <InteractionContainer
      {...layout}
      iconStyle={{ ...layout.iconStyle, ...(isShort && smallFace) }}
      onClickBacker={back}
      buttons={[
        { type: 'red', text: trans('rating.rateThanks.sendBtn'), onPress: thank },
        {
          link: true,
          text: trans('rating.rateThanks.discardBtn'),
          onPress: () => navigate('RateWhyNotThanks', params),
        },
      ]}
      contentComponent={
        <View style={styles.content}>
          <SText cls="center">{trans('rating.rateThanks.text')}</SText>
          <Comment
            label={trans('rating.rateThanks.text')}
            value={text}
            onChange={(written) => void dispatch(rate.updateThankyou({ text: written }))}
          />
          <SText cls="center mb10">{trans('rating.rateThanks.selectBadges')}</SText>
          <View style={styles.badges}>
            {thanksBadges.map(({ id, name }) => {
              const isMarked = badges.includes(id);
              return (
                <Touchable
                  key={id}
                  role="checkbox"
                  aria-checked={isMarked}
                  onPress={() =>
                    void dispatch(rate.updateThankyou({ badges: toggleBadge(badges, id) }))
                  }
                  style={styles.badge}
                >
                  <BadgeThanks aria-hidden name={name} selected={isMarked} small={isShort} />
                  <SText cls={`size12 center ${isMarked ? '' : 'secondary'}`}>
                    {trans(`rating.rateThanks.badge${id}`)}
                  </SText>
                </Touchable>
              );
            })}
          </View>
        </View>
      }
    />
  );
}

/** All badges are to be in sight without scrolling. */
const isShort = Metrics.screenHeight < 700;
const smallFace = { width: 50, height: 50, borderWidth: 3 };
const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.grid.baseSpacing },
  badges: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8 },
  badge: { width: '33.3%', alignItems: 'center', gap: 3, paddingVertical: 5 },
});
