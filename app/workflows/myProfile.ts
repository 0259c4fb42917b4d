import { analytics } from '../core/analytics/analytics';
import { karmaRequirementsOf } from '../core/karma';
import { run } from '../core/kit/runner';
import type { UserProfile } from '../core/records';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import myProfile, { type EditProfileDraft, newerPicture } from '../state/myProfile';
import profileItems from '../state/profileItems';
import { formOf } from '../state/writing';
import { insist } from './shared/lostAnswers';
import { bind, busy, delivering, fail, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** Changes the member's own record, which two slices hold. */
export function changeMember(
  { dispatch, getState }: Steps,
  change: (member: UserProfile) => Partial<UserProfile>,
) {
  const { auth: session, myProfile: own } = getState();
  if (own.profile) dispatch(myProfile.set({ ...own.profile, ...change(own.profile) }));
  if (session.user) dispatch(auth.setUser({ ...session.user, ...change(session.user) }));
}

const withPicture = (picture: string) => ({
  picture,
  avatar: { image: picture, thumbnail: picture },
});

/**
 * The profile with what the editors have changed. Its e-mail address is the confirmed one: that
 * changes only with a code. A picture that only this phone has stays here.
 */
function editedProfile(
  { name, username, bio, image }: EditProfileDraft,
  member: UserProfile,
  held?: string,
) {
  const pictures = [image?.uri, newerPicture(member.picture, held)];
  return {
    name: name || member.fullname,
    username: username || member.username,
    bio: bio ?? member.bio,
    email: member.email,
    picture: pictures.find((uri) => uri && !uri.startsWith('data:')),
  };
}

async function saveProfile(steps: Steps) {
  const { api, dispatch, getState, wait } = steps;
  const { editProfile: draft, profile } = getState().myProfile;
  // All goes out together, and another phone may have changed what this one leaves alone.
  const now = await wait(api.profile.getMyUser());
  const member = (now.ok && now.data) || profile;
  if (!member) return false;
  const { picture, ...edited } = editedProfile(draft, member, profile?.picture);
  const { ok, data } = await insist(steps, () => api.profile.edit({ ...edited, picture }));
  if (!ok) {
    const isTaken = data?.error && data.username;
    return isTaken ? fail(steps, errorModals.PROFILE_USERNAME) : false;
  }
  // A small picture has a large one, which the back-end names.
  const pictures = picture && !picture.includes('-thumb.jpg') ? withPicture(picture) : {};
  changeMember(steps, () => ({ ...edited, fullname: edited.name, ...data, ...pictures }));
  // What was changed meanwhile is still to be saved.
  if (getState().myProfile.editProfile === draft) dispatch(myProfile.cleanEditProfile());
  trackEvent(events.profile.update, { profile: getState().myProfile.profile?.name });
  return true;
}

/** Each of these has a form of its own. */
const texts = ['name', 'username', 'bio'] as const;

export const myProfileWorkers = bind(myProfile, {
  get: (steps) =>
    busy(steps, myProfile, 'Fetching', async () => {
      const { api, dispatch, getState, wait } = steps;
      const { user } = getState().auth;
      if (!user) return false;
      const asked = api.profileItems.getSummary(user.id);
      const { ok, data } = await wait(api.profile.getUser(user.id));
      if (!ok || !data) return false;
      dispatch(myProfile.set({ ...data, thanks: [] }));
      dispatch(auth.setUser(data));
      const summary = await wait(asked);
      if (summary.ok && summary.data) {
        dispatch(profileItems.setSummary(data.id, summary.data.summary));
      }
      return true;
    }),

  updateProfile(steps) {
    const { editProfile: draft } = steps.getState().myProfile;
    const edited = texts.filter((name) => draft[name]);
    const forms = edited.map((name) => [formOf('profile', name), draft[name]]);
    return busy(steps, myProfile, 'Sending', () =>
      delivering(steps, Object.fromEntries(forms), () => saveProfile(steps)),
    );
  },

  /** An uploaded picture is only kept with the profile that names it, wherever the member is then. */
  async changePicture({ dispatch, wait }, { image }) {
    const url = await wait(run(dispatch, myProfile.uploadPicture(image)));
    return url !== false && wait(run(dispatch, myProfile.updateProfile()));
  },
  uploadPicture: (steps, { image: { mime, data: content } }) =>
    busy(steps, myProfile, 'Sending', () =>
      busy(steps, myProfile, 'Uploading', async () => {
        const { api, dispatch, getState } = steps;
        const picture = `data:${mime};base64,${content}`;
        const { ok, data } = await insist(steps, () => api.profile.uploadPicture({ picture }));
        if (!ok || !data?.url) return false;
        dispatch(myProfile.update({ image: { ...data, uri: data.url } }));
        const { profile } = getState().myProfile;
        // Shown at once: the address may bring the old picture for a while.
        if (profile) dispatch(myProfile.set({ ...profile, ...withPicture(picture) }));
        trackEvent(events.profile.updatePicture);
        return data.url;
      }),
    ),

  /** The keys that a request has just taken, until the profile is loaded again. */
  updateBalance: (steps, { points }) =>
    changeMember(steps, ({ availableBalance }) => ({
      availableBalance: availableBalance - points,
    })),

  async getSummary({ api, dispatch, wait }) {
    const { ok, data } = await wait(api.profile.summary());
    if (!ok || !data) return false;
    dispatch(myProfile.setSummary(data));
    return true;
  },
  async getMyGroups({ api, dispatch, wait }) {
    const { ok, data } = await wait(api.profile.groups());
    if (!ok || !data) return false;
    dispatch(myProfile.setMyGroups(data));
    return true;
  },
  async getKarmaStatus({ api, dispatch, getState, wait }) {
    const { user } = getState().auth;
    if (!user) return false;
    const { ok, data } = await wait(api.profile.karmaStatus({ userId: user.id }));
    if (!ok || !data) return false;
    const levels = data.levels.map((level) => ({
      ...level,
      requirements: karmaRequirementsOf(level.requirements),
    }));
    dispatch(myProfile.setKarmaStatus({ ...data, levels }));
    return true;
  },

  async inviteFriends({ api, wait }) {
    const { ok } = await wait(api.profile.invite());
    return ok;
  },
  async rateApp({ api, dispatch, wait }, { params }) {
    dispatch(myProfile.setShowRateApp(false));
    if (!('later' in params)) dispatch(myProfile.setCanRateApp(false));
    const { ok } = await wait(api.system.rate(params));
    return ok;
  },

  async getMeta({ api, dispatch, wait }) {
    const { ok, data } = await wait(api.profile.getMeta());
    if (!ok || !data?.meta) return false;
    dispatch(myProfile.setMeta(data.meta));
    return true;
  },
  async updateMeta(steps, { meta }) {
    const { api, dispatch } = steps;
    const { ok, data } = await insist(steps, () => api.profile.updateMeta({ meta }));
    if (!ok || !data?.meta) return false;
    dispatch(myProfile.setMeta(data.meta));
    return true;
  },
  async updateOnboarding(steps, { action }) {
    const { ok } = await steps.wait(steps.api.profile.onboarding(action));
    if (ok) changeMember(steps, ({ onboarding }) => ({ onboarding: { ...onboarding, ...action } }));
    return ok;
  },
});
