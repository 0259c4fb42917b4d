import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import global from '../../core/global';
import { smallFaceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { interactions } from '../../state/dialogs/interactions';
import rate from '../../state/rate';
import requests from '../../state/requests';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Comment } from './Comment';
import { noThanksReasons } from './ratingRules';
import { useRating } from './useRating';

/** The receiver says why there is nothing to thank for: by a reason given here, or by another. */
export default function RateWhyNotThanksScreen({ params }: ScreenProps<'RateWhyNotThanks'>) {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const [send] = useCommand({ tells: true });
  useEffect(() => () => void dispatch(rate.updateThankyou({ reason: '' })), [dispatch]);
  const rating = useRating(params.request);
  if (!rating) return null;
  const { reason } = rating.thankyou;
  const choose = (chosen: string) => void dispatch(rate.updateThankyou({ reason: chosen }));
  async function submit() {
    if (!reason) return dispatch(global.error(errorModals.RATING_WHY_NOT_THANKS));
    if (await send(rate.send(true))) dispatch(requests.cleanRequest());
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_RATE_WHYNOTTHANKS(smallFaceOf(rating.other))}
      onClickBacker={back}
      buttons={[{ type: 'red', text: trans('rating.rateWhyNotThanks.sendBtn'), onPress: submit }]}
      contentComponent={
        <View style={styles.content}>
          <Comment
            label={trans('rating.rateWhyNotThanks.title')}
            value={noThanksReasons.includes(reason) ? '' : reason}
            onChange={choose}
          />
          <View role="radiogroup">
            {noThanksReasons.map((option) => (
              <Touchable
                key={option}
                role="radio"
                aria-checked={option === reason}
                onPress={() => choose(option)}
                style={styles.option}
              >
                {option === reason ? (
                  <Icon name="tick-circle" size={24} color={Colors.red} />
                ) : (
                  <View style={styles.circle} />
                )}
                <SText cls="grow">{option}</SText>
              </Touchable>
            ))}
          </View>
        </View>
      }
    />
  );
}

const circle = Metrics.scale.horizontal(24);
const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.grid.baseSpacing },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  circle: {
    width: circle,
    height: circle,
    borderWidth: 1,
    borderColor: Colors.darkiergray,
    borderRadius: circle / 2,
  },
});
