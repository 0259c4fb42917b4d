import type { AccessGrant, AccountCheck, Network, Provider } from '../records';
import { get, post } from './endpoint';

interface AccountQuery {
  network: Provider;
  unique_id: string;
  network_id?: string;
  email?: string;
}
export type Grant = { client_id: string; client_secret: string } & (
  | { grant_type: 'password'; username: string; password: string }
  | {
      grant_type: 'social';
      network: Network | 'public';
      /** The member's id at the network. */
      access_token: string;
      /** The network's own token, which proves that it is. */
      network_token?: string;
      email?: string;
    }
);
interface Signup {
  name: string;
  invite_code?: string;
  test_type?: string;
  uniqueId: string;
}
interface SocialSignup extends Signup {
  network: Network;
  network_id: string;
  access_token?: string;
  avatar?: string;
  email?: string;
}
interface EmailSignup extends Signup {
  email: string;
  password: string;
}
interface NewPassword {
  fieldName: 'password';
  fieldValue: string;
  email: string;
}

export const auth = {
  check: get<AccountQuery, AccountCheck>('/api/auth/account/check'),
  login: post<Grant, AccessGrant>('/oauth/token'),
  signup: post<SocialSignup>('/api/auth/signup'),
  signupEmail: post<EmailSignup>('/api/auth/manual-signup'),
  validatePassword: post<NewPassword>('/api/auth/validate-password'),
  confirmPassword: post<NewPassword & { confirmationCode: string }>('/api/auth/confirm-password'),
};
