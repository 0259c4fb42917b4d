import type { ModalContent } from '../../core/dialogs/dialog';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';

const UNKNOWN: ModalContent = {
  image: 'error',
  imageStyle: { width: 270, height: 180, marginBottom: 25 },
  ...titled('error.unknown'),
};
/** The picture and title of the unknown error over another text. */
const failure = (text: string): ModalContent => ({ ...UNKNOWN, text });

/** What went wrong, raised with `global.error`. One without a title gets "Ups...". */
export const errorModals = {
  UNKNOWN,
  FORM_NAME_INCOMPLETE: failure(trans('error.form.incomplete.name.text')),
  FORM_USERNAME_INCOMPLETE: failure(trans('error.form.incomplete.username.text')),
  AUTH_SIGNUP: failure(trans('error.auth.signup.text')),
  AUTH_LOGIN: (message?: string): ModalContent => ({
    title: trans('error.auth.login.title'),
    text: message || trans('error.auth.login.text'),
  }),
  AUTH_EMAIL: failure(trans('error.auth.email.text')),
  AUTH_FACEBOOK: (message?: string) => failure(message || trans('error.auth.facebook.text')),
  INVITATION_INVALID: failure(trans('error.invitation.invalid.text')),
  INVITATION_BANNED: failure(trans('error.invitation.banned.text')),
  PROFILE_USERNAME: failure(trans('error.profile.username.text')),

  GIVE_POINTS_VALUE_FORMAT: titled('givePoints.errors.format'),
  BID_MESSAGE_REQUIRED: titled('bid.errors.message'),
  OFFER_PRODUCT_REQUIRED: { text: trans('wish.errros.product.text') },
  RATING_USER: titled('rating.rateUser.error'),
  RATING_THANKS_VALUES: titled('rating.rateThanks.errors.value'),
  RATING_THANKS_VALUES_FORMAT: titled('rating.rateThanks.errors.format'),
  RATING_THANKS_LIMIT_BALANCE: titled('rating.rateThanks.errors.limitBalance'),
  RATING_THANKS_MINOR_BALANCE: titled('rating.rateThanks.errors.minorBalance'),
  RATING_WHY_NOT_THANKS: titled('rating.rateWhyNotThanks.error'),
  REQUEST_ENDED: failure(trans('chat.notes.cancelled')),
  REJECT_MESSAGE: titled('chat.modals.rejectRequest.error'),
  VERIFY_CODE: { text: trans('continueScreen.email.verifyCode.errorText') },
  VALIDATE_EMAIL: { text: trans('continueScreen.email.validateEmailError') },
  PAYMENT_ERROR: (message?: string): ModalContent => ({
    title: trans('payments.error.title'),
    text: message || trans('payments.error.message'),
  }),
};
