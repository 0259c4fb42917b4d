import { address } from './address';
import { auth } from './auth';
import { categories } from './categories';
import { chat } from './chat';
import { client } from './client';
import { devices } from './devices';
import { friends } from './friends';
import { groups } from './groups';
import { handshakes } from './handshakes';
import { home } from './home';
import { invitationCode } from './invitationCode';
import { media } from './media';
import { notifications } from './notifications';
import { payments } from './payments';
import { products } from './products';
import { productsRequests } from './productsRequests';
import { profile } from './profile';
import { profileItems } from './profileItems';
import { promotion } from './promotion';
import { rate } from './rate';
import { settings } from './settings';
import { support } from './support';
import { system } from './system';
import { wishes } from './wishes';
import { wizard } from './wizard';
import { zone } from './zone';

/** Every call that the back-end answers, also those that nothing makes yet, and their client. */
export const api = {
  client,
  address,
  zone,
  auth,
  categories,
  chat,
  devices,
  friends,
  groups,
  handshakes,
  home,
  invitationCode,
  media,
  notifications,
  payments,
  profileItems,
  rate,
  products,
  wishes,
  productsRequests,
  system,
  support,
  profile,
  settings,
  wizard,
  promotion,
};
export type Api = typeof api;
