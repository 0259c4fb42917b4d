/*
 * Invites the member to pass on the link of a published item, by copying a short one or by handing
 * it to shareLink. ofGift and ofWish bring either record into one shape of name, texts and events,
 * so the page itself need not tell them apart again. Both buttons run through during, which marks
 * the button as busy, tracks the event and takes the mark away at the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../components/basics/Card';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import type { Dismissing } from '../../core/dialogs/dialog';
import type { Product, Wish } from '../../core/records';
import { shareGlyph, shareLink, shortLink } from '../../core/sharing';
import { trans } from '../../core/texts/trans';
import { copy } from '../../platform/clipboard';
import { Metrics } from '../../theme/metrics';

const { publish } = analytics.events;

/** How the two kinds of items are spoken of. */
const ofGift = (gift: Product) => ({
  name: gift.name,
  title: trans('publish.share.title'),
  text: trans(gift.urgent ? 'publish.share.textUrgent' : 'publish.share.text'),
  events: publish.product,
  texts: 'product.shareGift' as const,
});
const ofWish = (wish: Wish) => ({
  name: wish.title,
  title: trans('publish.wish.share.title'),
  text: trans('publish.wish.share.text'),
  events: publish.wish,
  texts: 'product.shareWish' as const,
});

/** Invites to tell others of an item that has just been published. */
export default function SharePage({ item }: { item: Product | Wish } & Dismissing) {
  const { name, title, text, events, texts } = 'title' in item ? ofWish(item) : ofGift(item);
  // Names the action under way, or is undefined when there is none, so one state serves the marks
  // of both buttons.
  const [isBusy, setBusy] = useState<'copy' | 'share'>();

  async function during(action: 'copy' | 'share', act: () => Promise<unknown>) {
    setBusy(action);
    // The key is put together from the action: 'copy' gives copyLinkOnCreate and 'share' gives
    // shareOnCreate. It is tracked before the action runs, so attempts that fail count too.
    analytics.trackEvent(events[`${action === 'copy' ? 'copyLink' : 'share'}OnCreate`]);
    try {
      await act();
    } finally {
      // Runs after a failure as well; otherwise the button would stay busy.
      setBusy(undefined);
    }
  }
  // The short link is asked for when the button is pressed. The card shows item.url without its
  // scheme, so what is copied may differ from what is read there.
  const copyLink = async () => copy(await shortLink(item.url));
  // texts is only the stem of a key, to which .title and .description are added. The description
  // is made in a callback because the link it mentions is the one that shareLink passes in.
  const send = () =>
    shareLink(item.url, trans(`${texts}.title`, { name }), (url) =>
      trans(`${texts}.description`, { name, url }),
    );
  return (
    <View style={styles.page}>
      <SText role="heading" cls="size24 bold center mb10">
        {title}
      </SText>
      <SText cls="size18 center" style={styles.text}>
        {text}
      </SText>
      <View style={styles.foot}>
        <Card style={styles.link}>
          <SText cls="size14 secondary grow" numberOfLines={1}>
            {item.url.replace(/^https?:\/\//, '')}
          </SText>
          <RoundButton
            types="small outline semibold pb0"
            text={trans('inviteFriends.copyCode')}
            busy={isBusy === 'copy'}
            onPress={() => during('copy', copyLink)}
          />
        </Card>
        <RoundButton
          types="stretch semibold pb0"
          rightIcon={shareGlyph}
          text={trans('publish.publishedModal.btn')}
          busy={isBusy === 'share'}
          onPress={() => during('share', send)}
        />
      </View>
    </View>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing(1.5), paddingTop: 8 },
  text: { lineHeight: horizontal(25), color: '#535353' },
  foot: { flex: 1, justifyContent: 'flex-end', gap: baseSpacing, paddingTop: spacing(1.5) },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: horizontal(65),
    paddingHorizontal: baseSpacing,
  },
});
