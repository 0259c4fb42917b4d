/*
 * Turns a list of notices into cards in a slider, each as wide as the screen. A press comes back
 * from the card to the parent, which either hands the notice to onSelectPromo or dispatches a deep
 * link. The card decides by its style where that press may happen: on the whole card, or for a
 * banner on its button.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { IconName } from '../assets/glyphs';
import Images, { imageNamed } from '../assets/images';
import { Icon } from '../components/basics/Icon';
import { RoundButton } from '../components/basics/RoundButton';
import { Slider } from '../components/basics/Slider';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import type { LinkAction } from '../core/records';
import navigation from '../state/navigation';
import { BasicStyles } from '../theme/basicStyles';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

export interface Notice {
  title?: string;
  text?: string;
  /**
   * A banner needs this to be selectable, even when modal is set, because its button is drawn only
   * with an action. A plain card shows a chevron for it but can be pressed without one.
   */
  action?: Partial<LinkAction>;
  icon?: IconName;
  iconSize?: number;
  /** An address, or the name of one of the application's own pictures. */
  image?: { url?: string; internal?: string };
  /** The address of a picture. */
  background?: string;
  /** Large and centred, with a button. */
  style?: 'banner';
  /** Marks a promotion, which the screen itself shows. */
  modal?: unknown;
}
interface Props {
  notifications: Notice[];
  onSelectPromo: (notice: Notice) => void;
}

/** Notices for the top of a screen, side by side. No screen places them yet. */
export function Notifications({ notifications, onSelectPromo }: Props) {
  // The hook has to stay above the early return, so that it runs on every render, with or without
  // notices.
  const dispatch = useDispatch();
  if (!notifications.length) return null;
  function select(notice: Notice) {
    // A promotion goes first: with both modal and a deep link set, the link is not followed. With
    // neither, a press does nothing.
    if (notice.modal) onSelectPromo(notice);
    else if (notice.action?.deepLink) dispatch(navigation.followLink(notice.action.deepLink));
  }
  // One banner among the notices is enough to take the shadow from the whole strip, since the
  // shadow belongs to the ground that all the cards share.
  const hasBanner = notifications.some(({ style }) => style === 'banner');
  return (
    <View style={[styles.ground, !hasBanner && BasicStyles.shadow.default]}>
      <Slider hidePaginator scrollEnabled={notifications.length > 1}>
        {notifications.map((notice, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a notice is known by its place
          <NoticeCard key={at} notice={notice} onSelect={() => select(notice)} />
        ))}
      </Slider>
    </View>
  );
}

function NoticeCard({ notice, onSelect }: { notice: Notice; onSelect: () => void }) {
  const { title, text, action, icon, iconSize = 48, image, background, style } = notice;
  const isBanner = style === 'banner';
  // An address wins over a name. Without one, internal 'gift' would be looked up as
  // 'notifications.gift'; with neither, no picture is drawn.
  const picture = image?.url
    ? { uri: image.url }
    : image?.internal && imageNamed(`notifications.${image.internal}`);
  // Texts turn white over a background picture, and the chevron further down changes its colour on
  // the same condition.
  const onPicture = background && styles.white;
  return (
    <Touchable onPress={isBanner ? undefined : onSelect} style={styles.card}>
      {background && (
        <ImageBackground source={{ uri: background }} style={StyleSheet.absoluteFill}>
          <Image source={Images.overlay} style={styles.overlay} />
        </ImageBackground>
      )}
      <View style={[styles.content, isBanner && styles.banner]}>
        {icon && <Icon name={icon} size={iconSize} color={Colors.red} />}
        {picture && <Image source={picture} style={isBanner ? styles.large : styles.small} />}
        <View style={!isBanner && styles.texts}>
          {title && (
            <SText
              cls={isBanner ? 'light center' : 'size18'}
              numberOfLines={2}
              style={[isBanner && styles.title, onPicture]}
            >
              {title}
            </SText>
          )}
          {text && (
            <SText
              cls={`size14 secondary ${isBanner ? 'center' : ''}`}
              numberOfLines={2}
              style={onPicture}
            >
              {text}
            </SText>
          )}
        </View>
        {action &&
          (isBanner ? (
            <RoundButton types="small pb0" text={action.label ?? ''} onPress={onSelect} />
          ) : (
            <Icon
              name="chevron-right"
              size={18}
              color={background ? Colors.white : Colors.darkgray}
            />
          ))}
      </View>
    </Touchable>
  );
}

const { horizontal } = Metrics.scale;
/**
 * Cards are exactly one screen wide, so each fills one step of the slider. Plain cards lay their
 * content out in a row, and banner turns it into a column.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  card: { width: Metrics.screenWidth, minHeight: 114, justifyContent: 'center' },
  overlay: { width: '100%', height: '100%' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.grid.baseSpacing,
    padding: 20,
  },
  banner: { flexDirection: 'column' },
  small: { width: 55, height: 55, borderRadius: 5 },
  large: { width: 190, height: 145, resizeMode: 'contain' },
  texts: { flex: 1 },
  title: { marginBottom: 15, fontSize: horizontal(34), lineHeight: horizontal(36) },
  white: { color: Colors.white },
});
