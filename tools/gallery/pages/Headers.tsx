/*
 * Stacks the navigation bar in its variants: plain, with a back button, with a text button, in
 * red, with a title too long to fit, and with a logo in place of the title. Nothing here holds
 * state or navigates, as the handlers are all one no-op.
 */
import { Box } from '../../../app/components/basics/Box';
import { Icon } from '../../../app/components/basics/Icon';
import { NavigationBarButton } from '../../../app/components/basics/NavigationBarButton';
import { NavigationBar } from '../../../app/navigation/bars/NavigationBar';
import { NavigationSkipButton } from '../../../app/navigation/bars/NavigationSkipButton';
import { Colors } from '../../../app/theme/colors';
import { NavigationBarLogoButton } from '../../../app/unused/NavigationBarLogoButton';

const nothing = () => {};
/**
 * A plain function and not a component: the caller passes its result as headerRight. The colour is
 * a parameter because the icons have to stand out from the bar, so the default bar asks for black
 * and the red one for white. notLast and notFirst follow the order of the two buttons, so swap
 * them if the order changes.
 */
const buttons = (color: string) => (
  <Box types="row align-stretch">
    <NavigationBarButton
      name="share-apple"
      label="Compartir"
      color={color}
      width={25}
      notLast
      onPress={nothing}
    />
    <NavigationBarButton
      name="notifications"
      label="Avisos"
      color={color}
      width={25}
      counter={2}
      notFirst
      onPress={nothing}
    />
  </Box>
);

export function Headers() {
  return (
    <>
      <NavigationBar title="Mis regalos" />
      <NavigationBar title="Mis regalos" goBack={nothing} headerRight={buttons(Colors.black)} />
      <NavigationBar
        title="Editar perfil"
        withoutBorder
        goBack={nothing}
        headerRight={<NavigationBarButton text="Guardar" red onPress={nothing} />}
      />
      <NavigationBar navigationColor="red" title="Regalos" goBack={nothing} />
      <NavigationBar
        navigationColor="red"
        title="Un título que es demasiado largo para caber"
        goBack={nothing}
        headerRight={buttons(Colors.white)}
      />
      <NavigationBar
        navigationColor="flatRed"
        headerLeft={null}
        headerTitle={<Icon name="logo" size={22} color={Colors.white} />}
        headerRight={<NavigationSkipButton onPress={nothing} />}
      />
      <NavigationBar
        navigationColor="flatRed"
        headerTitle={<NavigationBarLogoButton onPress={nothing} />}
      />
    </>
  );
}
