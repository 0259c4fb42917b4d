/*
 * A table that ties each gift filter to its text key, the store's update action and its analytics
 * event.
 */
import { analytics } from '../../core/analytics/analytics';
import searchProducts from '../../state/searchProducts';

/**
 * The keys requestsless and keysless lack the capital that the names requestsLess and keysLess
 * have, so neither event nor text key can be built from a name.
 */
const { filters: events } = analytics.events.discover;

/** What a gift's state may be asked to be, in the order of the rows. */
export const statusFilters = [
  {
    name: 'noReserved',
    text: 'finder.filters.noReserved',
    update: searchProducts.updateNoReserved,
    event: events.noReserved,
  },
  {
    name: 'expiring',
    text: 'finder.filters.expiring',
    update: searchProducts.updateExpiring,
    event: events.expiring,
  },
  {
    name: 'requestsLess',
    text: 'finder.filters.requestsless',
    update: searchProducts.updateRequestsLess,
    event: events.requestsless,
  },
  {
    name: 'keysLess',
    text: 'finder.filters.keysless',
    update: searchProducts.updateKeysLess,
    event: events.keysless,
  },
  {
    name: 'recent',
    text: 'finder.filters.recent',
    update: searchProducts.updateRecent,
    event: events.recent,
  },
] as const;
