/*
 * Loads one promotion by the id in the route parameters and shows it as an interaction. The load's
 * outcome and the content come by different ways: useLoad gives the answer or failure, while the
 * promotion itself is read from the store. The page shows a notice for one that is gone, a retry
 * for a failure, a loading indicator while waiting, and then the content.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { Loading } from '../../components/basics/Loading';
import { useLoad } from '../../components/basics/useLoad';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { Missing } from '../../components/dialogs/Missing';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import promotion from '../../state/promotion';

/** Something that the back-end promotes, with a button that follows its link. */
export default function PromotionScreen({ params: { id } }: ScreenProps<'Promotion'>) {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const data = useSelector((state) => state.promotion.data);
  const { load, answer, hasFailed } = useLoad(() => promotion.fetch(id));
  // Lets the effect call the latest load without depending on it. Were load itself a dependency, a
  // new function on each render could start the fetch again and again.
  const start = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may lead on to another one
  useEffect(() => void start(), [id]);

  // Must come before the wait below, as a promotion that is gone also has an answer but needn't
  // have data.
  if (answer === 'gone') return <Missing type="promotion" />;
  if (hasFailed) {
    return (
      <InteractionContainer
        {...interactions.INTERACTION_PROMOTION()}
        headerStyle={{ height: 130 }}
        dismiss={back}
        contentComponent={<LoadFailed onRetry={load} />}
      />
    );
  }
  // Both are needed: the store is shared, so data alone doesn't show that this page's own load has
  // answered.
  if (!answer || !data) return <Loading active />;
  const { image, title, text, action } = data;
  return (
    <InteractionContainer
      {...interactions.INTERACTION_PROMOTION(image)}
      centered
      contentTitle={title}
      text={text}
      buttons={
        action?.deepLink
          ? [
              {
                type: 'red',
                text: action.label,
                // The button exists only where the action has a link, so this never runs without
                // one.
                onPress: () => void dispatch(navigation.followLink(action.deepLink)),
              },
            ]
          : []
      }
      dismiss={back}
    />
  );
}
