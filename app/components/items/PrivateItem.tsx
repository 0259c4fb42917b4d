/*
 * Draws a lock, a heading, a dividing line and a button in place of the item itself. Both the
 * heading and the body text are looked up by `type`: a wish reads `private.wish.title` and
 * `private.wish.body`.
 */
import { Image } from 'react-native';
import Images from '../../assets/images';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Box } from '../basics/Box';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';

type Props = {
  /**
   * Goes into the text keys, so a new value needs texts of its own.
   */
  type: 'product' | 'wish';
  /** Of the owner. */
  name?: string;
  /**
   * The button is drawn with or without it.
   */
  onPress?: () => void;
};

/** Stands for a gift or a wish that only friends of its owner see. */
export function PrivateItem({ type, name, onPress }: Props) {
  return (
    <Box types="container">
      <Box types="center-all mt20 mb20">
        <Image source={Images.lock} style={BasicStyles.sizeRounded(150)} />
      </Box>
      <SText role="heading" cls="size22 semibold center mxs">
        {trans(`private.${type}.title`)}
      </SText>
      <Box types="hr-b mt20 mb20 ml-spacing mr-spacing" />
      {name && <SText cls="text mxs">{trans(`private.${type}.body`, { name })}</SText>}
      <RoundButton text={trans('private.profile')} onPress={onPress} />
    </Box>
  );
}
