import { analytics } from '../core/analytics/analytics';
import type { Address, Zone } from '../core/records';
import address from '../state/address';
import myProfile from '../state/myProfile';
import { normalize } from '../state/shared/normalizers';
import { changeMember } from './myProfile';
import { insist } from './shared/lostAnswers';
import { bind, fail, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;
const MADRID = 28;

/** Tells the back-end that the member is among the first of a zone; nothing depends on its answer. */
async function markAsPioneer({ api, delay, wait }: Steps) {
  const { ok } = await wait(api.profile.markAsPioneer());
  await delay(300);
  return ok;
}

/** Everybody outside Madrid is a pioneer. */
async function checkPioneerZone(steps: Steps, zone?: Partial<Zone>) {
  if (!zone) return;
  if (zone.id !== MADRID) await markAsPioneer(steps);
  trackEvent(zone.id === MADRID ? events.zone.notPioneer : events.zone.pioneer);
}

/** Stores what the back-end has made of the member's address. */
function storeAddress(steps: Steps, saved: Partial<Address>, zone: Partial<Zone> = {}) {
  const { dispatch, getState } = steps;
  changeMember(steps, ({ address }) => ({ address: { ...address, ...saved } as Address }));
  dispatch(myProfile.setZone(zone));
  dispatch(address.update(saved));
  // A member's first address is the main one.
  if (saved.id && getState().address.mainId === null) dispatch(address.setMainAddress(saved.id));
}

export const addressWorkers = [
  ...bind(address, {
    setUserAddresses({ dispatch }, { mainAddressId, addresses }) {
      const { ids, byId } = normalize(addresses as Required<Address>[]);
      dispatch(address.set(ids, byId));
      dispatch(address.setMainAddress(mainAddressId));
    },
  }),
  ...bind(myProfile, {
    async updateAddress(steps, { address: sent }) {
      const { api, getState } = steps;
      const { ok, data } = await insist(steps, () => api.address.edit(sent));
      if (!ok) return false;
      trackEvent(events.profile.update, { profile: getState().myProfile.profile?.name });
      await checkPioneerZone(steps, data?.zone);
      storeAddress(steps, data?.address ?? sent, data?.zone);
      return true;
    },
    async fetchZone({ api, dispatch, getState, wait }) {
      const zone = getState().myProfile.profile?.zone;
      if (!zone) return false;
      const { ok, data } = await wait(api.zone.get(zone.id));
      if (!ok || !data) return false;
      dispatch(myProfile.setZone(data));
      return true;
    },
    markAsPioneer,
    async addToMailingListForItsZone(steps) {
      const { ok } = await steps.wait(steps.api.profile.addToMailingListForItsZone());
      return ok || fail(steps);
    },
  }),
];
