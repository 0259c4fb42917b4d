import type { ImageName } from '../../assets/images';
import type {
  Group,
  GroupMember,
  Handshake,
  Id,
  Network,
  Product,
  ProductRequest,
  ProductSummary,
  ServerEvent,
  SignInData,
  UserSummary,
  Wish,
  WizardContent,
} from '../records';
import type { RouteName } from './tree';

/** What each route is opened with: nothing, unless it stands here. */
export type RouteParams = {
  [Name in RouteName]: Name extends keyof Params ? Params[Name] : undefined;
};

/** A record by its id, or by the name that links carry. Whole records will do. */
export interface Ref {
  id?: Id;
  idSlug?: string;
}
type Maybe<Of> = Partial<Of> | undefined;

/** What the opener of an item knows of it, which shows until the whole item is there. */
export type Glimpse = Partial<Pick<ProductSummary, 'name' | 'photos' | 'photo'>>;
type AskedGift = Glimpse & Pick<ProductSummary, 'id' | 'user' | 'urgent' | 'requiredPoints'>;

interface Item {
  /** Reloads the list that the item was opened from. */
  refresh?: () => void;
}
/** The gift for a wish begins with the wish's category. */
type Answered = Ref & Partial<Pick<Wish, 'category'>>;
interface Publishing {
  /** The item to edit or, with `isPublishToWish`, the wish that the new gift answers. */
  product?: Answered;
  preSelectedGroup?: { id: Id; name?: string };
}
interface AddressChoice {
  postalCode?: string;
  /** Saves nothing but the address. */
  setAddressOnly?: boolean;
  closable?: boolean;
  isInfoPanelVisible?: boolean;
}
interface CodeCheck {
  email?: string;
  source?: SignInData['source'] | 'editEmail' | 'editPassword';
  verificationType?: 'email' | 'password';
  onConfirm?: () => void;
}
interface Invitation {
  /** Invites to this group instead of to the member. */
  group?: Pick<Group, 'name' | 'inviteCode'>;
  previousRoute?: RouteName;
}
interface Feed {
  category?: Id;
  myFriends?: boolean;
  back?: boolean;
}
interface GroupFeed {
  groupId?: Id;
  myFriends?: boolean;
  navTitle?: string;
  title?: string;
}
interface Exchanges {
  isMyProfile?: boolean;
  myId?: Id;
  iAmPart?: boolean;
}
type OfMember = Maybe<{ id: Id | null }>;

interface Params {
  // Sign-in
  LoginEmail: Maybe<{ email: string }>;
  RecoverPassword: Maybe<{ email: string }>;
  SignupEmail: Maybe<{ email: string }>;
  SignupSocialConfirmation: { provider: Network; data: SignInData };
  VerifyEmail: CodeCheck | undefined;
  VerifyCode: CodeCheck | undefined;
  SelectAddress: AddressChoice | undefined;
  InviteSignup: Invitation | undefined;

  // First steps
  WizardUpdateAddress: Maybe<{ payload: unknown }>;
  WizardMotivation: { payload: WizardContent['MOTIVATION'] };
  WizardInterests: { payload: WizardContent['INTERESTS'] };
  WizardInterest: {
    content: {
      title: string;
      text: string;
      image: ImageName;
      screenToNavigate: RouteName;
      event?: ServerEvent;
    };
  };
  WizardPublish: { payload: WizardContent['PUBLISH'] };
  WizardPublishProduct: Maybe<{ skipText: string; fulfillOthersWishes: string }>;
  /** Handed on to the page that publishes. */
  WizardPublishProductFirst: Params['PublishProductIndex'];
  WizardPublishProductSuccess: { product: Product; wish?: Ref };
  WizardPublishWishSuccess: { wish?: Wish; matches?: boolean };

  // Finding and publishing
  DiscoverProducts: Feed | undefined;
  DiscoverWishes: Feed | undefined;
  DiscoverGroupGifts: GroupFeed | undefined;
  Members: GroupFeed | undefined;
  DiscoverGroupWishes: GroupFeed | undefined;
  Finder: Maybe<{ wishes: boolean }>;
  /** Whose place it changes: the wishes', unless another search is named. */
  FinderMap: Maybe<{ slice: 'search' | 'searchProducts' | 'searchWishes' }>;
  Results: Maybe<{ back: RouteName }>;
  WishesResults: Maybe<{ back: RouteName }>;
  PublishProductIndex:
    | (Publishing & {
        isPublishToWish?: boolean;
        wish?: Answered;
        /** Saving leads back to where the form was opened. */
        fromOfferPreview?: boolean;
      })
    | undefined;
  PublishWishIndex: Publishing | undefined;

  // The exchange
  Product: { product: Ref & Glimpse } & Item;
  Wish: { wish: Ref & { title?: string; photo?: Glimpse['photo'] } } & Item;
  Bid: { product: Product; wishId?: Id };
  RequestProduct: {
    product: AskedGift;
    isWish?: boolean;
    /** The request goes out without a preview, and this is told its chat. */
    onRequested?: (chatId: Id) => void;
  };
  RequestPreview: { action: { message: string; id: Id; points: number } };
  RequestList: { product: Ref; request?: ProductRequest | null };
  /** A single request has taken the place of the list. */
  Request: { requestId: Id; uniqueRequest?: boolean };
  RequestReject: {
    request: ProductRequest;
    offering?: boolean;
    /** Sends the rejection. The page stays, with what was typed, if this gives false. */
    onSubmit?: (
      message: string,
      /** The gift or the wish is gone. */
      alreadyGiven: boolean,
      kind: 'request' | 'offer',
      /** The text is one of the application's own. */
      system: boolean,
    ) => unknown;
  };
  OfferProduct: { wish: Ref & Partial<Pick<Wish, 'user'>>; gift: Ref & Glimpse };
  OfferPreview: { wish: Ref; gift: Ref & Glimpse; message: string };
  OfferFromMyList: { wish: Ref };
  OffersList: { wish: Ref; numOffers?: number };
  /** A single offer has taken the place of the list. */
  Offer: { offerId: Id; wishId: Id; uniqueOffer?: boolean };
  Chat: { chatId: Id };
  RateUser: { request: ProductRequest };
  RateReason: { request: Ref };
  RateCondition: { request: Ref };
  RateThanks: { request: Ref };
  RateWhyNotThanks: { request: Ref };
  /** One that is known by its id alone is loaded. */
  RateResult: { request: ProductRequest | Ref };
  RateSuccess: { request: ProductRequest };
  ShippingRequest: { productId: Id };
  Payment: { amount: number; subjectId: Id };

  // Members and groups
  MyProducts: Maybe<{ initialTab: string }>;
  MyWishes: Maybe<{ initialTab: string }>;
  UserProductsGivelist: Maybe<{ user: UserSummary; name: string }>;
  UserProductsWishlist: Maybe<{ user: UserSummary; name: string }>;
  Profile: Maybe<{
    /** The signed-in member, unless one is named here. */
    profile: { id?: Id; username?: string };
    initialTab: 'gifts' | 'wishes';
    filter: string;
    /** The friends list that the member was opened from. */
    mineKeyInstanceId: string;
  }>;
  ProfileHandshakes: Maybe<{ id: Id | null; index: number }>;
  ProfileRatings: OfMember;
  ProfileThanks: OfMember;
  ProfileReports: OfMember;
  ProfileRatingAndThanks: OfMember;
  ProfessionalInfo: { profileId: Id };
  ReportProblem: {
    profile: Pick<UserSummary, 'id' | 'name' | 'picture' | 'avatar'>;
    request?: ProductRequest;
    /** Ends the request that the two share, once the report is sent. */
    reject?: () => void;
  };
  GivePoints: { profile: Pick<UserSummary, 'id' | 'name'> };
  Handshake: { handshake: Handshake } & Exchanges;
  Handshakes: { handshakes: Handshake[] } & Exchanges;
  EditProfileAddress: AddressChoice | undefined;
  FriendsIndex: Maybe<{ areMine: boolean }>;
  Friends: Params['UserFriends'];
  UserFriends: Maybe<{ user: Pick<UserSummary, 'id' | 'name'>; areMine: boolean }>;
  UserFriendsSuggestions: Maybe<{
    navTitle: string;
    initialMembers: GroupMember[];
    /** Gives false in the end where it couldn't be done. */
    onAddPress: (picked: UserSummary) => unknown;
  }>;
  FriendsCommon: Maybe<{ user: Pick<UserSummary, 'id'> }>;
  Invite: Invitation | undefined;
  GroupsIndex: Maybe<{ refresh: boolean }>;
  Group: Maybe<{
    groupId: Id;
    groupSlug: string;
    callback: () => void;
    previousRoute: RouteName;
  }>;

  // Pages of the service
  Promotion: { id: Id };
  InputTextOnNewScreen: {
    title: string;
    text?: string;
    label?: string;
    placeholder?: string;
    maxLength?: number;
    onChangeText: (text: string) => void;
  };
  Webview: { url: string; title?: string };
  WhatIsPoints: Maybe<{ omit: boolean }>;
  Prelanding: Maybe<{ hideHeader: boolean }>;
  Video: Maybe<{ hideHeader: boolean }>;
  SystemUpdateApp: Maybe<{ hideHeader: boolean }>;
  NoConnectionFound: Maybe<{ hideHeader: boolean }>;
}
