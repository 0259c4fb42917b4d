/*
 * Builds the questions and pages put to the member as plain data: texts, button labels and the
 * flags that hide controls. Small helpers lay down the common shapes and can be nested, so an
 * entry is a call of one or a spread of its result with a few fields changed. Entries without
 * parameters are built once, when the module loads, while those that need a name or points are
 * functions that build a new question at each call. Nothing is dispatched here; the prompts pass
 * an entry to `ask` or to a modal request.
 */
import type { ImageName } from '../../assets/images';
import type { Question } from '../../core/dialogs/dialog';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { interactions } from './interactions';

/**
 * The words of a question without its controls, so that each helper can decide by itself which
 * buttons go with them.
 */
type Texts = Pick<Question, 'title' | 'text'>;

/** One button that agrees, and a cross to leave. */
const confirm = (texts: Texts, okText: string): Question => ({
  ...texts,
  okText,
  hideCancel: true,
});
/** A button that agrees over a link that declines. */
const stacked = (texts: Texts, okText: string, cancelText: string): Question => ({
  ...texts,
  okText,
  cancelText,
  secondary: true,
});
/** Nothing but its two controls ends it, so that what waits for the answer goes on. */
const needed = (...question: Parameters<typeof stacked>): Question => ({
  ...stacked(...question),
  hideClose: true,
});
/**
 * Puts a picture on a finished question and keeps its buttons, so it can wrap the result of any
 * helper here. The image fields come after the spread and replace those the question may have had.
 * Without `marginTop` the style holds undefined for it; only the page about missing points passes
 * a value, 20.
 */
const illustrated = (image: ImageName, question: Question, marginTop?: number): Question => ({
  ...question,
  image,
  imageStyle: { height: 150, marginTop, marginBottom: 20, resizeMode: 'contain' },
});

/**
 * Each of these two objects stands under two keys of the catalogue, so a change to one shows both
 * on the item's own key and on the profile's.
 */
const deleteWish = confirm(titled('wish.deleteModal'), trans('wish.deleteModal.btn'));
const deleteProduct = confirm(titled('product.deleteModal'), trans('product.deleteModal.btn'));

/** `user` is the other side, `product` the gift's name. */
const ratePending =
  (side: 'giver' | 'receiver') =>
  (names: { user: string; points: number; product: string }): Question => ({
    title: trans('chat.modals.ratePending.title'),
    text: trans(`chat.modals.ratePending.${side}.text`, names),
    textStyle: 'black',
    okText: trans('chat.modals.ratePending.okText'),
    hideCancel: true,
  });

/**
 * What the application asks the member, and the full-screen pages on which it speaks. What follows
 * from an answer is up to whoever asks: `if (await ask(modalCatalogue.WISH_DELETE)) …`
 */
export const modalCatalogue = {
  ...interactions,

  FLAGS_FRIENDS: illustrated(
    'friendsSuggestion',
    stacked(
      titled('flags.friends'),
      trans('flags.friends.okText'),
      trans('flags.friends.cancelText'),
    ),
  ),
  REQUIRED_ADDRESS: stacked(
    titled('requiredAddressModal'),
    trans('requiredAddressModal.setAddressBtn'),
    trans('requiredAddressModal.dismissBtn'),
  ),

  PRODUCT_CANCEL_REQUEST: confirm(
    titled('product.cancelRequestModal'),
    trans('product.cancelRequestModal.btn'),
  ),
  PRODUCT_DELETE: deleteProduct,
  WISH_DELETE: deleteWish,
  PROFILE_PRODUCT_DELETE: deleteProduct,
  PROFILE_WISH_DELETE: deleteWish,
  REACTIVATE_ALL_PRODUCTS: confirm(
    titled('myActivity.gifts.reactivateAllModal'),
    trans('myActivity.gifts.reactivateAllModal.btn'),
  ),
  REACTIVATE_ALL_WISHES: confirm(
    titled('myActivity.wishes.reactivateAllModal'),
    trans('myActivity.wishes.reactivateAllModal.btn'),
  ),
  // A function, because the name goes into the translated text; the caller has to call it before
  // asking, unlike the ready entries around it.
  UNFOLLOW: (name: string) =>
    confirm(titled('friends.unfollowModal', { name }), trans('friends.unfollowModal.btn')),

  RATE_PENDING_GIVER: ratePending('giver'),
  RATE_PENDING_RECEIVER: ratePending('receiver'),

  PRODUCT_NOT_HAS_POINTS: illustrated(
    'onboarding.two',
    confirm(titled('product.notHasPoints'), trans('product.notHasPoints.btn')),
    20,
  ),
  // `confirm` already hides the cancel button and this hides the cross as well, so the one button
  // is what remains. The fields added after the spread win over those from the helper.
  GIVE_POINTS_SUCCCESS: (names: { name: string; points: number }): Question => ({
    ...confirm(titled('givePoints.success', names), trans('givePoints.success.okText')),
    hideClose: true,
  }),
  MY_POINTS_USE: confirm(titled('myPoints.modals.use'), trans('myPoints.modals.use.okText')),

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

  // `showGroupWelcomeHelp` gives the group's navigation title as `name`, and returns early without
  // one, so the text has a name to show there.
  GROUP_WELCOME_HELP: ({ name }: { name: string }): Question => ({
    ...confirm(titled('groups.group.help', { name }), trans('groups.group.help.okText')),
    textStyle: 'black semibold',
    subText: trans('groups.group.help.subText'),
  }),
  USER_CANT_REQUEST: confirm(
    titled('product.userCantRequest'),
    trans('product.userCantRequest.okText'),
  ),
};
