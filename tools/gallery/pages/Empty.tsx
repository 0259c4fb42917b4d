/*
 * Renders one page of samples: empty results, placeholders, status and tag buttons, image
 * uploaders, like bars and an overlay, all fed with fixed Spanish texts. Apart from setPicture,
 * the handlers are one shared no-op, so the only live state is the picture that the first uploader
 * both shows and replaces. The uploader sample alone sits inside a Redux Provider and an
 * ActionSheetProvider; anything moved out of that wrapper loses both contexts.
 */
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Box } from '../../../app/components/basics/Box';
import { LinkButton } from '../../../app/components/basics/LinkButton';
import { Overlay } from '../../../app/components/basics/Overlay';
import { SText } from '../../../app/components/basics/SText';
import { StatusButton } from '../../../app/components/basics/StatusButton';
import { TagButton } from '../../../app/components/basics/TagButton';
import { ImageUploader } from '../../../app/components/forms/ImageUploader';
import { PhotoPlaceholder } from '../../../app/components/forms/PhotoPlaceholder';
import { PrivateItem } from '../../../app/components/items/PrivateItem';
import { NoNearbyResults } from '../../../app/components/lists/NoNearbyResults';
import { NoResults } from '../../../app/components/lists/NoResults';
import { Actions } from '../../../app/components/members/Actions';
import type { Photo, PhotoVariant } from '../../../app/core/records';
import { ActionSheetProvider } from '../../../app/platform/actionSheet';
import { ButtonPlaceHolder } from '../../../app/unused/ButtonPlaceHolder';
import { gifts } from './photos';
import { Sample } from './Sample';

/**
 * Leaving a handler out is a case of its own here: the last two status buttons have no fn and the
 * second Actions has no onShare. Don't add this no-op to them for tidiness, or those variants are
 * no longer shown.
 */
const nothing = () => {};

/**
 * The reducer ignores state and action and returns a new empty object, so the store has no slices:
 * a selector that reads a slice gets undefined. The store is there because react-redux hooks throw
 * when no Provider is above them.
 */
const store = configureStore({ reducer: () => ({}) });
/**
 * Takes the second element of the second entry in gifts. The cast only informs TypeScript, so that
 * entry has to stay an object with a uri; with another kind of image source, url would be
 * undefined.
 */
const photo = { url: (gifts[1][1] as { uri: string }).uri };

/**
 * The uploaders differ in their handlers: the first gets onChange and the live picture, the second
 * gets onClick with its own uploadText, and the third gets neither, which is the "only to see"
 * case in the sample's name.
 */
export function Empty() {
  // Starts as the fixed photo; setPicture then replaces the whole object with what the uploader
  // passes, without merging. Partial is needed because photo has just a url. The other two
  // uploaders read photo itself, so they keep the first image after a change.
  const [picture, setPicture] = useState<Partial<Photo & PhotoVariant>>(photo);
  return (
    <>
      <Box types="mh-minus-spacing" style={{ gap: 20 }}>
        <NoResults />
        <NoResults
          image="tips.publish"
          title="Publica tu primer regalo"
          titleStyle="size22 mb5"
          text="Regístrate y empieza a compartir lo que ya no usas, ¡sienta muy bien!"
          textStyle="text"
          btnOk="Publicar regalo"
          btnOkLeftIcon="gift"
          action={nothing}
          btnDismiss="Ahora no"
          dismiss={nothing}
        />
        <Box types="gray">
          <NoNearbyResults
            title="No hay regalos cerca de ti"
            subtitle1="Te mostramos los que están más lejos."
            subtitle2="El más cercano está a 12km."
            note="Puedes pedir el envío."
          />
        </Box>
        <Box style={{ height: 600 }}>
          <PrivateItem type="product" name="Ana" onPress={nothing} />
        </Box>
        <Box>
          <StatusButton text="Solicitudes" fn={nothing} />
          <StatusButton text="Solicitado" status="requested" iconLeft="gift" fn={nothing} />
          <StatusButton text="Reservado" status="accepted" iconLeft="gift" fn={nothing} />
          <StatusButton text="Entrega pendiente" status="pendingDelivering" iconLeft="clock" />
          <StatusButton text="Completado" status="completedGiver" iconRight={null} />
        </Box>
      </Box>
      <Box types="row-top">
        <TagButton label="Todo" selected onPress={nothing} />
        <TagButton label="En curso" badge={3} badgeColor="red" onPress={nothing} />
        <TagButton label="Regalando" onPress={nothing} />
      </Box>
      <Box types="row-top" style={{ gap: 15, height: 130 }}>
        <ButtonPlaceHolder
          text="Sube un regalo"
          color="orange"
          style={{ flex: 1 }}
          onPress={nothing}
        />
        <ButtonPlaceHolder
          text="Pide un deseo"
          color="pink"
          style={{ flex: 1 }}
          onPress={nothing}
        />
      </Box>
      <Sample name="PhotoPlaceholder; height={100}">
        <Box types="row align-stretch" style={{ height: 150 }}>
          <PhotoPlaceholder onPress={nothing} />
          <PhotoPlaceholder height={100} width={100} onPress={nothing} />
        </Box>
      </Sample>
      <Sample name="ImageUploader: to change; to press; only to see">
        <Provider store={store}>
          <ActionSheetProvider>
            <Box>
              <ImageUploader image={picture} onChange={setPicture} />
              <Box types="row">
                <ImageUploader image={photo} onClick={nothing} uploadText="Ver sus regalos" />
                <ImageUploader image={photo} />
              </Box>
            </Box>
          </ActionSheetProvider>
        </Provider>
      </Sample>
      <Actions likes={12} liked onLike={nothing} onShare={nothing} />
      <Actions likes={0} liked={false} onLike={nothing} privatized />
      <LinkButton text="Términos y condiciones" cls="size14 secondary center" onPress={nothing} />
      <Box types="pa-spacing orange-faded">
        <SText>Overlay</SText>
        <Overlay />
      </Box>
    </>
  );
}
