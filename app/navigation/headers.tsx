import type { ReactElement } from 'react';
import type { RouteParams } from '../core/navigator/params';
import type { RouteName, ScreenName } from '../core/navigator/tree';
import { type TextKey, trans } from '../core/texts/trans';

/** What a screen's header shows. */
export interface HeaderOptions {
  /** White, unless it is one of these. */
  navigationColor?: 'red' | 'flatRed';
  withoutBorder?: boolean;
  hideHeader?: boolean;
  title?: string;
  /** In the place of the title. */
  headerTitle?: ReactElement;
  /** In the place of the back button; null leaves the place empty. */
  headerLeft?: ReactElement | null;
  headerRight?: ReactElement;
  /** The route that the back button leads to, if not to the screen below. */
  back?: RouteName;
  /** Runs after the back button has gone back. */
  onBack?: () => void;
}

const plain = (title: TextKey) => ({ title: trans(title) });
const red = (title: TextKey) => ({ ...plain(title), navigationColor: 'red' as const });
const flatRed = (title = '') => ({ title, navigationColor: 'flatRed' as const });
const mineOr =
  (mine: TextKey, other: TextKey) =>
  ({ id }: { id?: unknown }) =>
    red(id == null ? mine : other);
const logo = ({ hideHeader }: { hideHeader?: boolean }) => ({ ...red('webviewTitle'), hideHeader });

type Headers = {
  [Name in ScreenName]?:
    | HeaderOptions
    | ((params: Partial<NonNullable<RouteParams[Name]>>) => HeaderOptions);
};

/** The headers of all screens that have one. What changes while they show, they add themselves. */
export const headers: Headers = {
  // Sign-in
  IntroduceEmail: plain('continueScreen.email.button'),
  LoginEmail: plain('continueScreen.email.login'),
  SignupEmail: plain('continueScreen.email.title'),
  RecoverPassword: plain('continueScreen.email.recoverPassword.title'),
  VerifyEmail: plain('continueScreen.email.verifyCode.title'),
  VerifyCode: plain('continueScreen.email.verifyCode.title'),
  IntroduceInvitation: plain('introduceInvitation.title'),
};
