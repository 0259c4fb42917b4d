import type { UnknownAction } from '@reduxjs/toolkit';
import type { ImageName } from '../../assets/images';
import { analytics } from '../../core/analytics/analytics';
import type { Confirmation, Steps } from '../../core/dialogs/dialog';
import global, { FLAG_STATUS } from '../../core/global';
import type { Id, Product, ProductRequest, Wish } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { permissions } from '../../platform/permissions';
import navigation from '../navigation';
import products from '../products';
import profileItems from '../profileItems';
import wishes from '../wishes';
import { interactions } from './interactions';

type Texts = Pick<Confirmation, 'title' | 'text'>;
/** Runs once the command before it has succeeded. */
type OnDone = () => unknown;

/** One button that does it, and a cross to leave. */
const confirm = (texts: Texts, okText: string, action?: Steps): Confirmation => ({
  ...texts,
  okText,
  action,
  hideCancel: true,
});
/** A button that does it over a link that declines. */
const stacked = (
  texts: Texts,
  okText: string,
  cancelText: string,
  action: Steps,
): Confirmation => ({
  ...texts,
  okText,
  cancelText,
  action,
  secondary: true,
});

const illustrated = (
  image: ImageName,
  question: Confirmation,
  marginTop?: number,
): Confirmation => ({
  ...question,
  image,
  imageStyle: { height: 150, marginTop, marginBottom: 20, resizeMode: 'contain' },
});

const openSettings = () => permissions.openSettings();
/** Nothing but its two controls ends it, so that what waits for the answer goes on. */
const needed = (texts: Texts, okText: string, cancelText: string): Confirmation => ({
  ...stacked(texts, okText, cancelText, openSettings),
  hideClose: true,
});

const deleteWish = (command?: UnknownAction, onDone?: OnDone) =>
  confirm(titled('wish.deleteModal'), trans('wish.deleteModal.btn'), [command, onDone]);
const deleteProduct = (command?: UnknownAction, onDone?: OnDone) =>
  confirm(titled('product.deleteModal'), trans('product.deleteModal.btn'), [command, onDone]);

/** From the list of a profile. */
const deleteItem =
  (question: typeof deleteProduct) =>
  (userId: Id, filter: string, itemsTab: string, itemId: Id, onDone?: OnDone) =>
    question(profileItems.deleteItem(userId, filter, itemsTab, itemId), onDone);

const reactivateAll =
  (group: 'myActivity.wishes.reactivateAllModal' | 'myActivity.gifts.reactivateAllModal') =>
  (userId: Id, filter: string, itemsTab: string, onDone?: OnDone) =>
    confirm(titled(group), trans(`${group}.btn`), [
      profileItems.reactivateAll(userId, filter, itemsTab),
      onDone,
    ]);

interface Pending {
  request: ProductRequest;
  chatId: Id;
  /** The other side's name. */
  user: string;
  points: number;
  /** The gift's name. */
  product: string;
}
const ratePending =
  (side: 'giver' | 'receiver') =>
  ({ request, chatId, ...names }: Pending): Confirmation => ({
    ...confirm(
      {
        title: trans('chat.modals.ratePending.title'),
        text: trans(`chat.modals.ratePending.${side}.text`, names),
      },
      trans('chat.modals.ratePending.okText'),
      navigation.pendingRate({ request, chatId }),
    ),
    textStyle: 'black',
  });

const { forFriends, publish } = analytics.events;
const track = (event: typeof forFriends.invite) => () => analytics.trackEvent(event);

/** Questions and full-screen pages, raised with `global.modalRequest`. */
export const modalCatalogue = {
  ...interactions,

  FLAGS_FRIENDS: {
    ...illustrated(
      'friendsSuggestion',
      stacked(
        titled('flags.friends'),
        trans('flags.friends.okText'),
        trans('flags.friends.cancelText'),
        [navigation.navigate({ routeName: 'Invite' }), track(forFriends.invite)],
      ),
    ),
    cancel: track(forFriends.notNow),
  },
  REQUIRED_ADDRESS: {
    ...stacked(
      titled('requiredAddressModal'),
      trans('requiredAddressModal.setAddressBtn'),
      trans('requiredAddressModal.dismissBtn'),
      [
        navigation.navigate({ routeName: 'EditProfileAddress' }),
        track(publish.requiredAddress.editAddress),
      ],
    ),
    cancel: track(publish.requiredAddress.notNow),
  },

  PRODUCT_CANCEL_REQUEST: (cancel: Steps) =>
    confirm(titled('product.cancelRequestModal'), trans('product.cancelRequestModal.btn'), cancel),
  PRODUCT_DELETE: (product?: Pick<Product, 'id'>, onDone?: OnDone) => ({
    ...deleteProduct(product && products.delete(product.id), onDone),
    callback: global.remove(FLAG_STATUS.FETCH_MY_PRODUCTS),
  }),
  WISH_DELETE: (wish: Pick<Wish, 'id'>, onDone?: OnDone) => ({
    ...deleteWish(wishes.delete(wish.id), onDone),
    callback: global.remove(FLAG_STATUS.FETCH_MY_WISHES),
  }),
  PROFILE_PRODUCT_DELETE: deleteItem(deleteProduct),
  PROFILE_WISH_DELETE: deleteItem(deleteWish),
  REACTIVATE_ALL_PRODUCTS: reactivateAll('myActivity.gifts.reactivateAllModal'),
  REACTIVATE_ALL_WISHES: reactivateAll('myActivity.wishes.reactivateAllModal'),

  RATE_PENDING_GIVER: ratePending('giver'),
  RATE_PENDING_RECEIVER: ratePending('receiver'),

  PRODUCT_NOT_HAS_POINTS: illustrated(
    'onboarding.two',
    confirm(
      titled('product.notHasPoints'),
      trans('product.notHasPoints.btn'),
      navigation.navigate({ routeName: 'GetPoints' }),
    ),
    20,
  ),
  GIVE_POINTS_SUCCCESS: (names: { name: string; points: number }): Confirmation => ({
    ...confirm(
      titled('givePoints.success', names),
      trans('givePoints.success.okText'),
      navigation.back(),
    ),
    hideClose: true,
  }),
  MY_POINTS_USE: confirm(
    titled('myPoints.modals.use'),
    trans('myPoints.modals.use.okText'),
    navigation.discoverProducts(),
  ),

  CAMERA_PERMISSIONS: needed(
    titled('permissions.camera'),
    trans('permissions.camera.okText'),
    trans('permissions.camera.cancelText'),
  ),
  PUSH_NOTIFICATIONS_PERMISSION_DENIED: needed(
    titled('modal.notification'),
    trans('modal.notification.goToSettings'),
    trans('modal.notification.continue'),
  ),
  LOCATION_PERMISSION_DENIED: needed(
    titled('modal.locationError'),
    trans('modal.locationError.goToSettings'),
    trans('modal.locationError.continue'),
  ),

  GROUP_WELCOME_HELP: ({ name }: { name: string }): Confirmation => ({
    ...confirm(titled('groups.group.help', { name }), trans('groups.group.help.okText')),
    textStyle: 'black semibold',
    subText: trans('groups.group.help.subText'),
  }),
  USER_CANT_REQUEST: confirm(
    titled('product.userCantRequest'),
    trans('product.userCantRequest.okText'),
  ),
};
