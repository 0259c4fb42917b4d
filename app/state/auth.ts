import { defineSlice } from '../core/kit/slice';
import type { AccessGrant, Network, Provider, SignInData, UserProfile } from '../core/records';

const initialState = {
  user: null as UserProfile | null,
  /** In memory only, as `providerData` is: no stored entry holds a token. */
  token: null as AccessGrant | null,
  /** The push token that the back-end knows. */
  notificationToken: null as string | null,
  /** That of a member who has signed out, until the back-end has forgotten it. */
  formerToken: null as string | null,
  /** The network of the last social sign-in. */
  provider: null as Network | null,
  providerData: null as SignInData | null,
  authenticated: false,
  /** Why the back-end refused an e-mail sign-up or recovery: lists of messages by field. */
  emailProcessResponse: null as Record<string, unknown> | null,
  /** Keys of the event catalogue that the shell has still to record. */
  pendingAnalyticsEvents: [] as AuthEvent[],
};
type AuthEvent = 'authSignup' | 'authLogin';
type AuthState = typeof initialState;

const withProvider = (provider: Provider, data: SignInData) => ({ provider, data });

const slice = defineSlice('AUTH_', initialState, ({ on, optional, put, patch, command }) => ({
  clean: on(() => initialState),
  setUser: on(
    (user: UserProfile) => ({ user }),
    (state, { user }) => ({ ...state, user, authenticated: true }),
  ),
  setToken: on(
    (token: AccessGrant) => ({ token }),
    (state, { token }) => ({ ...state, token, authenticated: true }),
  ),
  setProvider: on(
    (provider: Network, providerData: SignInData) => ({ provider, providerData }),
    (state, { provider, providerData }) => ({ ...state, provider, providerData }),
  ),
  setEmail: on(
    (email: string) => ({ email }),
    (state, { email }) => ({ ...state, user: { ...state.user, email } as UserProfile }),
  ),
  setNotificationToken: put('notificationToken'),
  setFormerToken: put('formerToken'),
  setEmailProcessResponse: optional('emailProcessResponse', 'data'),
  pushAnalyticsEvent: on(
    (eventKey: AuthEvent) => ({ eventKey }),
    (state, { eventKey }) => ({
      ...state,
      pendingAnalyticsEvents: [...state.pendingAnalyticsEvents, eventKey],
    }),
  ),
  ...patch({ clearAnalyticsEvents: { pendingAnalyticsEvents: [] } }),

  check: command(withProvider),
  login: command(withProvider),
  forceLogin: command((provider: Network, token: string) => ({ provider, token })),
  signupSocial: command((provider: Network, data: SignInData) => ({ provider, data })),
  signupEmail: command((params: { name: string; email: string; password: string }) => ({ params })),
  saveEmail: command((email: string, duringSignup = true) => ({ email, duringSignup })),
  initSignupProcess: command(),
  getAndSaveNotificationToken: command(),
  saveNotificationToken: command((notificationToken: string | null) => ({ notificationToken })),
  addDevice: command((notificationToken?: string | null) => ({ notificationToken })),
  logout: command(),
  deleteAccount: command(),
  eraseAccount: command(),

  // Nothing sends these yet.
  publicLogin: command(),
  initLoginProcess: command(),
  start: command(),
  // Nor is there a worker for these.
  signupSocialConfirmation: command((params: object) => ({ params })),
  validateEmail: command((params: object) => ({ params })),
}));

/** The signed-in member's id. */
export const getIfUserExists = ({ auth }: { auth: AuthState }) => auth.user?.id;

export const { types: AuthTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
