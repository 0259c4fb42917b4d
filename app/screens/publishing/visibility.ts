import type { NamedRef, ShareTo } from '../../core/records';
import { sameId } from '../../core/records';

/** Who sees an item. */
export interface Visibility {
  /** Seen by friends and by the chosen groups only. */
  private: boolean;
  visibleForFriends: boolean;
  visibleForGroups: NamedRef[];
  /** A gift that only those see to whose wishes it is offered. */
  visibleOnlyForOffers: boolean;
}

export const visibleForAll: Visibility = {
  private: false,
  visibleForFriends: true,
  visibleForGroups: [],
  visibleOnlyForOffers: false,
};

/** As the choices show what a draft will be sent with. */
export const seenBy = (draft: Visibility): Visibility => ({
  private: draft.private,
  visibleForFriends: draft.visibleForFriends || isPublic(draft),
  visibleForGroups: draft.visibleForGroups,
  visibleOnlyForOffers: draft.visibleOnlyForOffers,
});

export const isPublic = (seen: Visibility) => !seen.private && !seen.visibleOnlyForOffers;
/** A private item that nobody would see. */
export const isForNobody = (seen: Visibility) =>
  seen.private &&
  !seen.visibleOnlyForOffers &&
  !seen.visibleForFriends &&
  !seen.visibleForGroups.length;

const isIn = (groups: NamedRef[], { id }: NamedRef) => groups.some((group) => sameId(group.id, id));

/** What a press on each of the choices changes. */
export const toggles = {
  everyone: (seen: Visibility): Partial<Visibility> => ({
    private: isPublic(seen),
    visibleForFriends: !isPublic(seen) || seen.visibleForFriends,
    visibleOnlyForOffers: false,
  }),
  friends: (seen: Visibility): Partial<Visibility> => ({
    visibleForFriends: !seen.visibleForFriends,
    visibleOnlyForOffers: false,
  }),
  group: ({ visibleForGroups }: Visibility, group: NamedRef): Partial<Visibility> => ({
    visibleForGroups: isIn(visibleForGroups, group)
      ? visibleForGroups.filter(({ id }) => !sameId(id, group.id))
      : [...visibleForGroups, group],
    visibleOnlyForOffers: false,
  }),
  /** Whether the item is private stays as it is. */
  onlyForOffers: ({ visibleOnlyForOffers }: Visibility): Partial<Visibility> => ({
    visibleForFriends: visibleOnlyForOffers,
    visibleForGroups: [],
    visibleOnlyForOffers: !visibleOnlyForOffers,
  }),
};

/** The group that has just been made, if it is clear which one that is. */
export function newGroupIn<Group extends NamedRef>(groups: Group[], before: NamedRef[]) {
  const added = groups.filter((group) => !isIn(before, group));
  return added.length === 1 ? added[0] : undefined;
}

// Whom the member tells of it

/** Those who can be told. */
export const audiencesOf = (seen: Visibility) => ({
  friends: !seen.visibleOnlyForOffers && (!seen.private || seen.visibleForFriends),
  groups: seen.visibleForGroups.length > 0,
});

const audience = (friends: boolean, groups: boolean): ShareTo | undefined =>
  friends && groups ? 'both' : friends ? 'friends' : groups ? 'groups' : undefined;

/** Whom to tell unless the member says otherwise. Friends needn't hear of a gift for somebody else. */
export function firstAudience(seen: Visibility, isForWish: boolean) {
  const { friends, groups } = audiencesOf(seen);
  return audience(friends && (groups || !isForWish), groups);
}

export const isTold = (told: ShareTo | undefined, who: 'friends' | 'groups') =>
  told === who || told === 'both';
export const toggleTold = (told: ShareTo | undefined, who: 'friends' | 'groups') =>
  audience(
    isTold(told, 'friends') !== (who === 'friends'),
    isTold(told, 'groups') !== (who === 'groups'),
  );
