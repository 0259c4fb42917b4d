import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { analytics } from '../../core/analytics/analytics';
import system from '../../core/system';
import { interactions } from '../../state/dialogs/interactions';
import { promptAllowLocate } from '../../state/dialogs/prompts';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';

const { interactionPoints } = analytics.events;
const locationRequest = () => import('./LocationRequest');

/** Gives a new member the first keys. What is left then is the address, and home. */
export default function InitialPointScreen() {
  const dispatch = useDispatch();
  const [send] = useCommand();
  const meta = useSelector(({ myProfile }) => myProfile.meta);
  useEffect(() => analytics.trackEvent(interactionPoints.start), []);

  async function goOn() {
    analytics.trackEvent(interactionPoints.ready);
    await promptAllowLocate(dispatch, locationRequest, true);
    /** Runs once the address is saved. */
    const handler = () => {
      dispatch(myProfile.updateMeta({ ...meta, postWelcomeStep: 2 }));
      return send(system.initHome());
    };
    dispatch(navigation.setNextAction({ handler }));
  }
  return (
    <InteractionContainer
      // The page that it raises may never end, if the application has to say something else.
      {...interactions.INTERACTION_POINTS(() => void goOn())}
    />
  );
}
