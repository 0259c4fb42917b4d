/*
 * Builds the menus as plain data: titled sections of entries, each with a translated title and
 * mostly a command. A command returns a Redux action and leaves the dispatching to whoever shows
 * the menu. The helpers for screens and website pages also report the press to analytics before
 * they return the navigation. The help menu depends on the user it is given, while the main and
 * developer menus take no arguments.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import { config } from '../../core/config';
import { navigate } from '../../core/navigator/navigator';
import type { RouteName } from '../../core/navigator/tree';
import type { UserProfile } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import auth from '../../state/auth';
import navigation from '../../state/navigation';
import wizard from '../../state/wizard';

/** A row of a menu: a press sends its command. Without one it only informs. */
interface Entry {
  title: string;
  /**
   * Called at the press, not while the menu is built: the helpers below do their tracking inside
   * it, so an early call would count a press that never was.
   */
  command?: () => UnknownAction;
}
/**
 * The entries may be none: a guest's first section in the help menu keeps its title over an empty
 * list.
 */
export interface MenuSection {
  title: string;
  data: Entry[];
}

const { menu } = analytics.events;

/**
 * Entries come as rest arguments, so a caller can spread a conditional group among them.
 */
const section = (title: TextKey, ...data: Entry[]): MenuSection => ({ title: trans(title), data });
/**
 * This adds no tracking of its own; entries made directly with it, such as those for signing out,
 * report no menu event.
 */
const entry = (title: TextKey, command: () => UnknownAction): Entry => ({
  title: trans(title),
  command,
});
/** Opens a screen. */
const screen = <Name extends RouteName>(
  title: TextKey,
  ...route: Parameters<typeof navigate<Name>>
) =>
  entry(title, () => {
    // The first element of the route is the screen's name, so its parameters are not reported.
    analytics.trackEvent(menu.screen, { scr: route[0] });
    return navigate(...route);
  });
/** Opens a page of the website, under the text of its entry. */
const page = (title: TextKey, path: string, about: Record<string, string> = {}) =>
  entry(title, () => {
    // Only the bare path is reported. The name and e-mail that some pages receive stay out of the
    // event.
    analytics.trackEvent(menu.uri, { uri: path });
    // What is in about joins the query of the address, next to the fromApp=true that the page gets
    // in any case.
    return navigate('Webview', { title: trans(title), url: getFullUrl(path, true, about) });
  });

/** What "Ayuda" opens. Guests have no keys, no settings and no account to close. */
export function moreMenu(me: Partial<UserProfile> | null): MenuSection[] {
  // Returns its items for a member and an empty list for a guest, to be spread in place. It takes
  // entries within a section as well as whole sections. A null user has no anonymous flag and so
  // gets the member's items.
  const ifMember = <Item>(...items: Item[]) => (me?.anonymous ? [] : items);
  // A missing name or e-mail becomes an empty text, as the website pages take texts only.
  const { name = '', email = '' } = me ?? {};
  return [
    section(
      'menu.yourYorbel.sectionTitle',
      ...ifMember(
        screen('menu.levelsAndBadges.levels', 'Levels'),
        screen('menu.yourYorbel.points', 'MyPoints'),
        screen('menu.yourYorbel.keyPacks', 'KeyPacks'),
        screen('menu.yourYorbel.donations', 'Donations'),
      ),
    ),
    ...ifMember(
      section(
        'menu.settings.sectionTitle',
        screen('menu.settings.notifications', 'SettingsNotifications'),
      ),
    ),
    section(
      'menu.about.sectionTitle',
      page('menu.about.what', 'yorbel'),
      page('menu.about.how', 'como-funciona'),
      screen('menu.levelsAndBadges.thanks', 'Thanks'),
      screen('menu.levelsAndBadges.trophies', 'Trophies'),
    ),
    section(
      'menu.help.sectionTitle',
      page('menu.help.terms', 'terminos-de-uso'),
      page('menu.help.coexistenceRules', 'normas-de-convivencia'),
      page('menu.help.privacy', 'politica-de-privacidad'),
      page('menu.help.faqs', 'preguntas-frecuentes'),
      page('menu.help.contact', 'contacto', { name, email }),
      page('menu.feedback.feedback', 'feedback', { name, email }),
    ),
    ...ifMember(
      section(
        'menu.deleteAccount.sectionTitle',
        screen('menu.deleteAccount.delete', 'DeleteAccount'),
      ),
    ),
    section('menu.about.version', { title: `Version ${config.version.version}` }),
    section('menu.logout', entry('menu.logout', auth.logout)),
  ];
}

/**
 * As a function it translates its titles at each call, not once when the module loads.
 */
export const mainMenu = (): MenuSection[] => [
  section(
    'menu.myProfile.sectionTitle',
    screen('menu.myProfile.myProfile', 'Profile'),
    screen('menu.myProfile.edit', 'MyProfile'),
    screen('menu.myProfile.favorites', 'MyFavoritesProducts'),
  ),
  section(
    'menu.friends.sectionTitle',
    screen('menu.friends.myFriends', 'Friends'),
    screen('menu.friends.friendsSuggesstions', 'UserFriendsSuggestions'),
    screen('menu.friends.invite', 'Invite'),
    screen('menu.friends.discover', 'DiscoverGroupGifts', { myFriends: true }),
    screen('menu.friends.friendsRanking', 'Ranking'),
  ),
  section(
    'menu.groups.sectionTitle',
    screen('menu.groups.myGroups', 'MyGroups'),
    screen('menu.groups.createGroup', 'Group'),
    screen('menu.groups.groupFinder', 'GroupFinder'),
  ),
  section(
    'menu.more.sectionTitle',
    entry('menu.more.help', () => navigate('MenuMore')),
    entry('menu.signout.signout', auth.logout),
  ),
];

/** For developers: what is hard to reach otherwise. */
export function developerMenu(): MenuSection[] {
  // Titles are given as they are shown, not as text keys, and a press reports no menu event.
  const open = (title: string, routeName: RouteName): Entry => ({
    title,
    // The type of navigate ties parameters to one known route, which a name held in a variable
    // can't satisfy. The cast only quiets the types: routeName is still what opens. No parameters
    // are passed, so a route that needs some doesn't belong here.
    command: () => navigate(routeName as 'Home'),
  });
  // The server is asked about first, so with both flags set the stage reads Yortest, not Dev.
  const stage = config.isServerDev ? 'Yortest' : config.isDev ? 'Dev' : 'Prod';
  return [
    {
      title: 'DEVELOPMENT',
      data: [
        { title: `Entorno: ${stage}` },
        { title: `API: ${config.api.url}` },
        { title: 'Post Welcome', command: () => navigation.postWelcome() },
        open('Signup', 'Signup'),
        open('Login', 'Login'),
        { title: 'Setup Wizard', command: () => wizard.init('signup') },
        open('Pioneer Checklist', 'PioneerChecklist'),
        open('Address Request', 'AddressRequestExample'),
        open('Home Tutorial', 'WizardTutorial'),
        open('Update App', 'SystemUpdateApp'),
        open('Go discover', 'DiscoverProducts'),
        open('Publish tips', 'WizardPublishWishFirst'),
        { title: 'Erase user completely', command: auth.eraseAccount },
      ],
    },
  ];
}
