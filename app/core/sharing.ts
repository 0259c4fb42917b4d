import { share } from '../platform/share';
import { shorten } from '../platform/shortLinks';
import { config } from './config';
import { deviceHelpers } from './device';
import type { Group } from './records';
import { trans } from './texts/trans';

/** As each system draws what shares. */
export const shareGlyph = deviceHelpers.isIOS ? 'share-apple' : 'share-android';

/** The short link to a page of the service. */
export const shortLink = (url: string) => shorten(url, config.shortLinks);

/**
 * Has the member share a page of the service, and gives whether they did. `textOf` puts its short
 * link into the message.
 */
export async function shareLink(url: string, title: string, textOf: (url: string) => string) {
  // The link takes its time, and a second touch meanwhile must not open a second sheet.
  if (isSharing) return false;
  isSharing = true;
  try {
    return await share(title, textOf(await shortLink(url)));
  } finally {
    isSharing = false;
  }
}
let isSharing = false;

export const invitationLink = (code: string) => `${config.links.universal}invite/${code}`;

/** The same for an invitation to the service or, with its code, to a group. */
export const shareInvitation = (code: string, group?: Pick<Group, 'name'>) =>
  shareLink(invitationLink(code), config.projectName, (url) =>
    group
      ? trans('groups.group.shareInvitation.shareMsg', { url, code, group: group.name })
      : trans('invitation.send.shareMsg', { url, code }),
  );
