import { wishes } from './feeds';
import { NearbyFeed } from './NearbyFeed';

/** What the members around wish for. */
export default function DiscoverWishesScreen() {
  return <NearbyFeed feed={wishes} />;
}
