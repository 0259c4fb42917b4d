import { lazy } from './navigation/lazy';
import type { Screens } from './navigation/Navigator';

const verifyCode = lazy(() => import('./screens/signIn/VerifyCodeScreen'));

/**
 * The screen of each route, fetched when it is first needed:
 * `Finder: lazy(() => import('./screens/marketplace/FinderScreen'))`, with `lazy` of `navigation`.
 * A route that isn't here yet shows its name.
 */
export const screens: Screens = {
  // Sign-in
  PreWelcome: lazy(() => import('./screens/signIn/PreWelcomeScreen')),
  Walkthrough: lazy(() => import('./screens/signIn/WalkthroughScreen')),
  Welcome: lazy(() => import('./screens/signIn/WelcomeScreen')),
  Continue: lazy(() => import('./screens/signIn/ContinueScreen')),
  ForceLogin: lazy(() => import('./screens/signIn/ForceLoginScreen')),
  IntroduceEmail: lazy(() => import('./screens/signIn/IntroduceEmailScreen')),
  LoginEmail: lazy(() => import('./screens/signIn/LoginEmailScreen')),
  RecoverPassword: lazy(() => import('./screens/signIn/RecoverPasswordScreen')),
  SignupEmail: lazy(() => import('./screens/signIn/SignupEmailScreen')),
  SignupSocialConfirmation: lazy(() => import('./screens/signIn/SignupSocialConfirmationScreen')),
  EmailRequest: lazy(() => import('./screens/signIn/EmailRequestScreen')),
  SignupSuccess: lazy(() => import('./screens/signIn/SignupSuccessScreen')),
  VerifyEmail: verifyCode,
  VerifyCode: verifyCode,
};
