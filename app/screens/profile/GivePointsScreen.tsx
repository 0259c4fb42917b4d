import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { useTyped } from '../../components/forms/useTyped';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { isNumber } from '../../core/validation';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { infoModals } from '../../state/dialogs/infos';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import profile from '../../state/profile';

/** Gives some of the member's own keys to another one. */
export default function GivePointsScreen({ params }: ScreenProps<'GivePoints'>) {
  const { id, name } = params.profile;
  const dispatch = useDispatch();
  const { back, isFocused } = useNavigation();
  const ask = useQuestion();
  const [send, isBusy] = useCommand({ tells: true });
  const available =
    useSelector(({ myProfile }) => myProfile.profile?.balance.availableBalance) ?? 0;
  const [typed, setTyped] = useTyped('keys', id);

  async function give() {
    const points = Number(typed);
    if (!isNumber(typed) || points <= 0) {
      return dispatch(global.error(errorModals.GIVE_POINTS_VALUE_FORMAT));
    }
    if (points > available) return dispatch(global.modalRequest(infoModals.GIVE_LIMIT_POINTS));
    if (!(await send(profile.givePoints(id, typed)))) return;
    if (isFocused()) await ask(modalCatalogue.GIVE_POINTS_SUCCCESS({ name, points }));
    back();
  }
  return (
    <FormPage button={trans('givePoints.btn')} busy={isBusy} onSubmit={give}>
      <SText role="heading" cls="size26 semibold center mb10">
        {trans('givePoints.intro')}
      </SText>
      <SText cls="center secondary" style={styles.text}>
        {trans('givePoints.description')}
      </SText>
      <Input
        types="underlined"
        label={trans('givePoints.label')}
        placeholder={trans('givePoints.placeholder', { points: available })}
        inputMode="numeric"
        withoutError
        value={typed}
        onChangeText={setTyped}
        onSubmit={give}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 30 } });
