import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { SwipeRow } from '../../components/basics/SwipeRow';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { CardPicture } from './CardPicture';
import type { CardActions } from './cardActions';
import type { Row } from './deckRules';

interface Props extends Row {
  actions: CardActions;
  /** It came after the deck was first shown. */
  isNew: boolean;
  isLoading: boolean;
}

/** A card of the home deck, on the line that runs down the screen. */
export const HomeCard = memo(function HomeCard(props: Props) {
  const { card, isGone, isLastNew, isNew, isLoading, actions } = props;
  return (
    <>
      <SwipeRow
        isGone={isGone}
        isNew={isNew}
        onSwipe={card.urc ? () => actions.swipe(card) : undefined}
      >
        {isLoading && <Image source={Images.gifs.loading} style={styles.loading} />}
        <View style={styles.row}>
          <View style={styles.dot} />
          <Content card={card} actions={actions} />
        </View>
      </SwipeRow>
      {isLastNew && (
        <SText cls="size12 darkgray center" style={styles.border}>
          {trans('home.alreadyRead')}
        </SText>
      )}
    </>
  );
});

const down = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

function Content({ card, actions }: Pick<Props, 'card' | 'actions'>) {
  const { title, body, image, imageType, action, urc } = card;
  const hasLargePicture = imageType === 'Image@Dch';
  const open = () => actions.open(card);
  const spoken = action ? `${action.label}: ${title}` : title;
  // Keyboards and screen readers have the button; a finger may touch the card anywhere.
  const hasButton = Boolean(image && (action || hasLargePicture));
  return (
    <Touchable
      onPress={action?.deepLink ? open : undefined}
      accessible={!hasButton}
      focusable={!hasButton}
      role={hasButton ? 'none' : 'button'}
      activeOpacity={0.8}
      style={styles.box}
    >
      {image && !hasLargePicture && (
        <Box types="center-all" style={styles.left}>
          <CardPicture image={image} imageType={imageType} />
        </Box>
      )}
      <Box types="grow center" style={[styles.content, !action && styles.besideCross]}>
        <SText cls="size14 bold" numberOfLines={hasLargePicture ? 2 : undefined}>
          {title}
        </SText>
        <SText cls="size14 mt2" numberOfLines={hasLargePicture ? 3 : undefined}>
          {body}
        </SText>
      </Box>
      {image && hasLargePicture && (
        <Touchable onPress={open} aria-label={spoken}>
          <Image source={{ uri: image }} style={styles.large} />
        </Touchable>
      )}
      {image && action && !hasLargePicture && (
        <Box types="center" style={styles.action}>
          <RoundButton
            types="verysmall pb0"
            gradientDirection={down}
            text={action.label}
            aria-label={spoken}
            onPress={open}
          />
        </Box>
      )}
      {image && urc && (
        <Touchable
          onPress={() => actions.close(card)}
          aria-label={trans('spoken.discardCard', { title })}
          style={styles.close}
        >
          <Box types="center-all" style={[styles.cross, hasLargePicture && styles.onPicture]}>
            <Icon name="times" size={10} color={hasLargePicture ? Colors.white : Colors.darkgray} />
          </Box>
        </Touchable>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  loading: { alignSelf: 'center', width: 50, height: 30 },
  row: { paddingLeft: 50, paddingRight: 15, paddingVertical: 6 },
  dot: {
    ...BasicStyles.sizeRounded(14, undefined, true),
    position: 'absolute',
    left: 25,
    top: '50%',
    marginTop: -7,
    borderWidth: 2,
    borderColor: Colors.red,
    backgroundColor: Colors.lightergray,
  },
  box: {
    flexDirection: 'row',
    minHeight: 106,
    borderRadius: 4,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.default,
  },
  left: { width: 50, marginLeft: 13 },
  content: { paddingVertical: 15, paddingHorizontal: 13 },
  besideCross: { paddingRight: 26 },
  action: { maxWidth: '35%', paddingRight: 13 },
  large: {
    flex: 1,
    width: 135,
    minHeight: 110,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    paddingTop: 6,
    paddingRight: 6,
    alignItems: 'flex-end',
  },
  cross: BasicStyles.sizeRounded(20, undefined, true),
  onPicture: { backgroundColor: Colors.overlayBackground },
  // As wide as the cards.
  border: {
    marginVertical: 10,
    marginLeft: 50,
    marginRight: 15,
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderRadius: 15,
    backgroundColor: Colors.gray,
    overflow: 'hidden',
  },
});
