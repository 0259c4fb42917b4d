/*
 * Turns the back-end's word for an interest into a page with texts, a picture and the screen it
 * leads to. The pages are built once, when the module loads.
 */
import type { ImageName } from '../../assets/images';
import type { RouteName } from '../../core/navigator/tree';
import { titled } from '../../core/texts/titled';

export interface Interest {
  title: string;
  text: string;
  image: ImageName;
  screenToNavigate: RouteName;
}
/**
 * Names of the texts, which differ from the back-end's words: GIVE reads 'gift'.
 */
type Texts = 'gift' | 'get' | 'share' | 'fulfill' | 'general';
const page = (texts: Texts, image: ImageName, screenToNavigate: RouteName): Interest => ({
  ...titled(`wizard.interests.${texts}`),
  image,
  screenToNavigate,
});

/** What new members may begin with, as the back-end calls it. */
const interests: Record<string, Interest> = {
  GIVE: page('gift', 'tutorials.publish', 'HomeIndex'),
  GET: page('get', 'tutorials.wish', 'DiscoverProducts'),
  SHARE: page('share', 'notifications.friendsSuggestion', 'HomeIndex'),
  GRANTING: page('fulfill', 'tutorials.wish', 'DiscoverWishes'),
};
const general = page('general', 'world', 'HomeIndex');

/**
 * An unknown word gets the general page. Asking for own keys keeps a word such as 'toString' from
 * finding an inherited function.
 */
export const interestOf = (illustration: string) =>
  (Object.hasOwn(interests, illustration) && interests[illustration]) || general;
