import { defineSlice } from '../core/kit/slice';
import type { RouteParams } from '../core/navigator/params';
import type {
  Address,
  Group,
  KarmaStatus,
  MenuSummary,
  MyProfileMeta,
  Network,
  OnboardingFlags,
  PickedPicture,
  PreWelcomeCard,
  PurchaseReport,
  SignInData,
  UserProfile,
  Zone,
} from '../core/records';
import type { AppRating } from '../core/rest/system';
import { addOrReplace } from './shared/lists';
import { merge, switches } from './shared/tableLines';

/** An address or password that the member confirms with a code. */
type FieldCheck = NonNullable<RouteParams['VerifyCode']>;
/** The changes of the profile that are being saved. */
export interface EditProfileDraft {
  /** An uploaded picture. */
  image: { uri: string } | null;
  name: string;
  username: string;
  /** Null unless it was edited: an empty one clears the presentation. */
  bio: string | null;
  /** Waits for its code. */
  password: string | null;
}

const initialState = {
  profile: null as UserProfile | null,
  editProfile: {
    image: null,
    name: '',
    username: '',
    bio: null,
    password: null,
  } as EditProfileDraft,
  myGroups: [] as Group[],
  meta: {} as MyProfileMeta,
  isSending: false,
  isFetching: false,
  isUploading: false,
  summary: { friends: 0, groups: 0, favorites: 0, yorbelGroupsCount: 0 } as MenuSummary,
  /** Asks the member to rate the application. */
  showRateApp: false,
  showPurchaseModal: false,
  karmaStatus: {} as Partial<KarmaStatus>,
  /** The bought product that the member is thanked for. */
  purchaseSuccessModal: false as string | false,
  /** A purchase that the back-end hasn't accepted yet. */
  processingPurchase: null as PurchaseReport | null,
  processingPurchaseToast: false,
  preWelcome: [] as PreWelcomeCard[],
};
type MyProfileState = typeof initialState;

/** Without a member there is nothing to change: a late answer must not sign one in. */
const withProfile = (
  state: MyProfileState,
  change: (profile: UserProfile) => Partial<UserProfile>,
) => ({
  ...state,
  profile: state.profile && { ...state.profile, ...change(state.profile) },
});

/** The back-end answers with its default picture for a while after an upload. */
export const newerPicture = (next?: string, held?: string) =>
  held && next?.includes('/avatar.png') ? held : next;

const slice = defineSlice('MY_PROFILE_', initialState, (kit) => {
  const { on, optional, put, patch, command, asking } = kit;
  return {
    clean: on(() => initialState),
    set: on(
      (profile: UserProfile) => ({ profile }),
      (state, { profile }) => {
        const { picture, avatar } = state.profile ?? {};
        return {
          ...state,
          profile: {
            ...profile,
            picture: newerPicture(profile.picture, picture),
            avatar: {
              ...profile.avatar,
              image: newerPicture(profile.avatar?.image, avatar?.image),
              thumbnail: newerPicture(profile.avatar?.thumbnail, avatar?.thumbnail),
            },
          },
        };
      },
    ),
    setConfirmedEmail: on((state) => withProfile(state, () => ({ emailConfirmed: 1 }))),
    setZone: on(
      (zone: Partial<Zone>) => ({ zone }),
      (state, { zone }) =>
        withProfile(state, (profile) => ({ zone: { ...profile.zone, ...zone } as Zone })),
    ),
    setCanRateApp: on(
      (canRateAppV2: boolean) => ({ canRateAppV2 }),
      (state, { canRateAppV2 }) => withProfile(state, () => ({ canRateAppV2 })),
    ),
    setTermsAccepted: on(
      (termsAccepted: boolean) => ({ termsAccepted }),
      (state, { termsAccepted }) => withProfile(state, () => ({ termsAccepted })),
    ),

    update: merge(kit, 'editProfile'),
    ...patch({ cleanEditProfile: { editProfile: initialState.editProfile, isSending: false } }),
    ...switches(kit, 'Sending', 'Fetching', 'Uploading'),

    setMyGroups: put('myGroups', 'groups'),
    addMyGroupOrReplace: on(
      (group: Group) => ({ group }),
      (state, { group }) => ({ ...state, myGroups: addOrReplace(state.myGroups, group) }),
    ),
    setMeta: merge(kit, 'meta'),
    setSummary: optional('summary'),
    setSummaryGroups: on(
      (groups: number) => ({ groups }),
      (state, { groups }) => ({ ...state, summary: { ...state.summary, groups } }),
    ),
    setKarmaStatus: optional('karmaStatus'),
    setPreWelcome: optional('preWelcome', 'data'),
    setShowRateApp: put('showRateApp'),
    setShowPurchaseModal: optional('showPurchaseModal'),
    setPurchaseSuccessModal: put('purchaseSuccessModal'),
    setProcessingPurchase: put('processingPurchase'),
    setProcessingPurchaseToast: put('processingPurchaseToast'),

    get: command(),
    getSummary: command(),
    getMyGroups: command(),
    inviteFriends: command(),
    /** Gives the picture's address. */
    uploadPicture: asking<string>()((image: PickedPicture) => ({ image })),
    updateProfile: command(),
    /** Uploads the picture, and saves the profile with it. */
    changePicture: command((image: PickedPicture) => ({ image })),
    updateAddress: command((address: Partial<Address>) => ({ address })),
    fetchZone: command(),
    markAsPioneer: command(),
    addToMailingListForItsZone: command(),

    validateEmail: command((params: FieldCheck) => ({ params })),
    /** The password itself stands in `editProfile`, lest it come among the params of a route. */
    validatePassword: command((params: FieldCheck) => ({ params })),
    confirmField: command(
      (params: { fieldName?: FieldCheck['source']; confirmationCode: string; email?: string }) => ({
        params,
      }),
    ),
    externalValidatePassword: command((params: { email: string }) => ({ params })),
    externalConfirmPassword: command(
      (params: { email: string; password: string; confirmationCode: string }) => ({ params }),
    ),
    addSocialNetwork: command((provider: Network, data: SignInData) => ({ provider, data })),

    updateMeta: command((meta: MyProfileMeta) => ({ meta })),
    updateOnboarding: command((action: Partial<OnboardingFlags>) => ({ action })),
    rateApp: command((params: AppRating = { later: true }) => ({ params })),
    getKarmaStatus: command(),
    purchase: command((params: PurchaseReport) => ({ params })),
    /** Reports what was paid and never finished, by card or in the store. */
    reportUnfinished: command(),

    // Nothing sends these yet, nor is there a worker for the last one.
    getMeta: command(),
    updateBalance: command((points: number) => ({ points })),
    setConfirmationCode: command((confirmationCode: string) => ({ confirmationCode })),
  };
});
export const { types: MyProfileTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
