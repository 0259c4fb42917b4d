import type { ReactNode } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import Images, { imageNamed } from '../../assets/images';
import type { InteractionLayout } from '../../core/dialogs/dialog';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import type { BoxName } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { toScreen } from '../../theme/designStyle';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { LinearGradient } from '../basics/LinearGradient';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { ContentPicture } from './ContentPicture';

export type HeaderProps = InteractionLayout & {
  /** What the back and the close button do, if not end the page. */
  onClickBacker?: () => void;
  onClickCloser?: () => void;
  dismiss?: () => void;
  /** Stands under the texts of the header. */
  headerComponent?: ReactNode;
  /** The height that the content picture leaves to what follows the texts. */
  contentImageSpared?: number;
};

/** The red upper part of a page, with its picture and titles. */
export function InteractionHeader(props: HeaderProps) {
  const { fixedCircle, hideCircle, headerWithoutSpace, contentImage } = props;
  return (
    <View
      style={[
        styles.header,
        headerWithoutSpace && styles.withoutSpace,
        !hideCircle && styles.curved,
        toScreen(props.headerStyle),
      ]}
    >
      {!hideCircle && (
        <>
          <StatusBar barStyle="light-content" />
          <Disc across={fixedCircle ? 615 : 1200} />
        </>
      )}
      {props.upperTitle && (
        <SText
          role="heading"
          cls="bold white center"
          style={[styles.upperTitle, toScreen(props.upperTitleStyle)]}
        >
          {props.upperTitle}
        </SText>
      )}
      {props.upperText && (
        <SText cls="size18 white" style={toScreen(props.upperTextStyle)}>
          {props.upperText}
        </SText>
      )}
      <HeaderPicture {...props} />
      {props.title && (
        <SText role="heading" cls="bold white center mt10" style={styles.title}>
          {props.title}
        </SText>
      )}
      {props.headerText && (
        <SText cls="size18 white center mt10" style={toScreen(props.headerTextStyle)}>
          {props.headerText}
        </SText>
      )}
      {props.headerComponent}
      {props.points && <FirstKeys />}
      {contentImage && (
        <ContentPicture
          key={contentImage}
          name={contentImage}
          isLocal={props.contentImageIsLocal}
          style={props.contentImageStyle}
          spared={props.contentImageSpared}
        />
      )}
      {fixedCircle && <HeaderButtons {...props} />}
    </View>
  );
}

/** A disc so large that its lower edge closes the header with a gentle curve. */
const Disc = ({ across }: { across: number }) => (
  <View
    style={[styles.disc, toScreen({ width: across, height: across, borderRadius: across / 2 })]}
  >
    <LinearGradient start={{ x: 0.5, y: 0.5 }} end={{ x: 0.5, y: 1 }} style={styles.fill} />
  </View>
);

const HeaderButtons = ({
  backable,
  closable,
  dismiss,
  onClickBacker = dismiss,
  onClickCloser = dismiss,
}: HeaderProps) => (
  <>
    {backable && (
      <Touchable
        aria-label={trans('back')}
        onPress={onClickBacker}
        style={[styles.button, styles.left]}
      >
        <Icon name="chevron-left" size={28} color={Colors.white} />
      </Touchable>
    )}
    {closable && (
      <Touchable
        aria-label={trans('close')}
        onPress={onClickCloser}
        style={[styles.button, styles.right]}
      >
        <Icon name="times" size={28} color={Colors.white} />
      </Touchable>
    )}
  </>
);

/** The round picture, with a badge and a label over its edge; or a large glyph. */
function HeaderPicture({
  icon,
  iconIsImage,
  iconIsLocal = true,
  iconStyle,
  subIcon,
  subIconIsImage = true,
  subIconColor = Colors.red,
  subIconStyle,
  label,
}: InteractionLayout) {
  if (!icon) return null;
  if (!iconIsImage) return <Icon name={icon as IconName} size={84} color={Colors.white} />;
  const picture = (name: string) => (iconIsLocal ? imageNamed(name) : { uri: name });
  return (
    <View>
      <Image source={picture(icon)} style={[styles.picture, toScreen(iconStyle)]} />
      {subIcon && (
        <View style={[styles.badge, toScreen(subIconStyle)]}>
          {subIconIsImage ? (
            <Image source={picture(subIcon)} style={styles.fill} />
          ) : (
            <Icon name={subIcon as IconName} size={40} color={subIconColor} />
          )}
        </View>
      )}
      {label && (
        <Label
          text={label.text}
          color={label.color as BoxName}
          style={styles.label}
          textStyle={styles.labelText}
        />
      )}
    </View>
  );
}

/** What a new member gets. */
const FirstKeys = () => (
  <Box types="center-all" style={styles.keys}>
    <Box types="row-center">
      <SText cls="size18 white">+</SText>
      <SText cls="size24 bold white">{`2 ${trans('point')}`}</SText>
    </Box>
    <Image source={Images.key} style={styles.key} />
  </Box>
);

const { horizontal } = Metrics.scale;
const { notchPadding, statusBarHeight } = Metrics;
const { sizeRounded } = BasicStyles;
const titleSize = { fontSize: horizontal(19), lineHeight: horizontal(24) };
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    paddingTop: statusBarHeight + horizontal(40),
    paddingHorizontal: horizontal(16),
  },
  withoutSpace: { paddingTop: Math.max(statusBarHeight, notchPadding) + horizontal(20) },
  curved: { paddingBottom: horizontal(45), marginBottom: horizontal(15) },
  disc: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
  button: {
    position: 'absolute',
    top: statusBarHeight,
    width: 48,
    height: horizontal(64),
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 0 },
  right: { right: 0 },
  title: titleSize,
  upperTitle: { ...titleSize, width: '75%' },
  picture: { width: horizontal(134), height: horizontal(77), marginBottom: horizontal(30) },
  badge: {
    ...sizeRounded(80),
    position: 'absolute',
    top: horizontal(-15),
    right: horizontal(-27),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: horizontal(6),
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  label: { position: 'absolute', right: horizontal(-15), bottom: horizontal(10) },
  labelText: { fontFamily: Fonts.type.bold },
  keys: {
    ...sizeRounded(165),
    borderWidth: horizontal(4),
    borderColor: Colors.white,
  },
  key: { width: horizontal(50), height: horizontal(50) },
});
