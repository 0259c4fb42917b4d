import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { SText } from '../../components/basics/SText';
import { useCleanUp } from '../../components/basics/useCleanUp';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { RatingEditable } from '../../components/members/RatingEditable';
import global from '../../core/global';
import { smallFaceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { interactions } from '../../state/dialogs/interactions';
import rate from '../../state/rate';
import { Comment } from './Comment';
import { useRating } from './useRating';

/** Both sides of an exchange say how it was with the other one. */
export default function RateUserScreen({ params: { request } }: ScreenProps<'RateUser'>) {
  const dispatch = useDispatch();
  const { navigate, back } = useNavigation();
  const [send] = useCommand({ tells: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a rating begins anew with another request only
  useEffect(() => {
    dispatch(rate.clean());
    dispatch(rate.set(request));
  }, [dispatch, request.id]);
  useCleanUp(rate.clean);
  const rating = useRating(request);
  if (!rating) return <Loading active opacity={1} />;

  const { role, other } = rating;
  const { stars, text } = rating.rate;
  function goOn() {
    if (!stars) return dispatch(global.error(errorModals.RATING_USER));
    return role === 'giver' ? send(rate.sendRate()) : navigate('RateCondition', { request });
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_RATE_STARS(other.name, smallFaceOf(other))}
      onClickBacker={back}
      buttons={[{ type: 'red', text: trans('rating.rateUser.next'), onPress: goOn }]}
      contentComponent={
        <Box types="padded-horizontal">
          <SText cls="center">{trans('rating.rateUser.text')}</SText>
          <RatingEditable
            value={stars}
            onValueChange={(mark) => void dispatch(rate.updateRate({ stars: mark, text }))}
          />
          <Comment
            label={trans('rating.rateUser.text')}
            value={text}
            onChange={(written) => void dispatch(rate.updateRate({ stars, text: written }))}
          />
        </Box>
      }
    />
  );
}
