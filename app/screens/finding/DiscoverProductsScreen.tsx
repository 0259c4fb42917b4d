import { gifts } from './feeds';
import { NearbyFeed } from './NearbyFeed';

/** The gifts around the member. */
export default function DiscoverProductsScreen() {
  return <NearbyFeed feed={gifts} />;
}
