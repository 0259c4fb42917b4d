import { Image, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { type ImageName, imageNamed } from '../../assets/images';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import { addNames, type Names } from '../../theme/names';
import type { TextName } from '../../theme/textNames';
import { Box } from '../basics/Box';
import { LinkButton } from '../basics/LinkButton';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';

type Props<S extends string, T extends string> = {
  title?: string;
  titleStyle?: Names<S, TextName>;
  image?: ImageName;
  height?: number;
  hideImage?: boolean;
  text?: string;
  textStyle?: Names<T, TextName>;
  hideText?: boolean;
  btnOk?: string;
  btnOkLeftIcon?: IconName;
  action?: () => void;
  btnDismiss?: string;
  dismiss?: () => void;
  /** Scaled with the screen's height. */
  paddingTop?: number;
  /** Leaves out the ground of a page. */
  transparent?: boolean;
};

/** Stands where a list or a search has nothing to show, and says what to do about it. */
export function NoResults<const S extends string, const T extends string>({
  title = trans('noResultsTitle'),
  titleStyle,
  image = 'noResults',
  height,
  hideImage = false,
  text = trans('noResultsText'),
  textStyle,
  hideText = false,
  btnOk,
  btnOkLeftIcon,
  action,
  btnDismiss,
  dismiss,
  paddingTop = 0,
  transparent = false,
}: Props<S, T>) {
  return (
    <Box
      types={`${transparent ? '' : 'container'} padded center align-center`}
      style={[
        transparent && styles.middle,
        paddingTop > 0 && { paddingTop: Metrics.scale.vertical(paddingTop) },
      ]}
    >
      {!hideImage && (
        <Image
          source={imageNamed(image)}
          resizeMode="contain"
          style={[styles.image, { height: height || 160 }]}
        />
      )}
      <SText role="heading" cls={addNames('size22 semibold center mt20 mb5', titleStyle)}>
        {title}
      </SText>
      {!hideText && <SText cls={addNames('secondary center', textStyle)}>{text}</SText>}
      {btnOk && (
        <Box types="mt20">
          <RoundButton
            types="outline small"
            text={btnOk}
            leftIcon={btnOkLeftIcon}
            onPress={action}
          />
        </Box>
      )}
      {btnDismiss && (
        <Box types="mt10">
          <LinkButton text={btnDismiss} onPress={dismiss} />
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%' },
  // Of the page, where that is as high as the screen.
  middle: { flexGrow: 1 },
});
