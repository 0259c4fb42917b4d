import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { deviceHelpers } from '../../core/device';
import type { InteractionButton } from '../../core/dialogs/dialog';
import { useKeyboard } from '../../platform/useKeyboard';
import { Colors } from '../../theme/colors';
import { toScreen } from '../../theme/designStyle';
import { Metrics } from '../../theme/metrics';
import { addNames } from '../../theme/names';
import { LinkButton } from '../basics/LinkButton';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';
import { BoxAvoidKeyboard } from '../forms/BoxAvoidKeyboard';
import { Appearing } from './Appearing';
import { type HeaderProps, InteractionHeader } from './InteractionHeader';

type Props = HeaderProps & {
  /** Stands under the texts of the content. */
  contentComponent?: ReactNode;
  /** How visible the page is at first, when it follows another one. */
  appearsFrom?: number;
};

/** The page on which the application talks to the member: raised as a dialog, or drawn by a screen. */
export function InteractionContainer(props: Props) {
  const { avoidKeyboard = false, buttons = [], dismiss = nothing, hideHeader } = props;
  const isTyping = useKeyboard() > 0;
  useEffect(() => Keyboard.dismiss(), []);
  // An iPhone's form is pushed up instead; elsewhere the keyboard needs the room of the header.
  const needsRoom = avoidKeyboard ? !deviceHelpers.isIOS : Metrics.screenHeight <= 700;
  const page = (
    <View style={[styles.page, toScreen(props.wrapperStyle)]}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scrolled}
      >
        {!hideHeader && !(isTyping && needsRoom) && <InteractionHeader {...props} />}
        <Texts {...props} />
        {props.contentComponent}
      </ScrollView>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <PageButton key={button.text} {...button} dismiss={dismiss} />
          ))}
        </View>
      )}
    </View>
  );
  return (
    <Appearing from={props.appearsFrom}>
      {avoidKeyboard ? (
        <BoxAvoidKeyboard withAutoDismiss keyboardVerticalOffset={-25} types="grow">
          {page}
        </BoxAvoidKeyboard>
      ) : (
        page
      )}
    </Appearing>
  );
}
const nothing = () => {};

function Texts({ contentTitle, text, centered, contentImage, contentStyle }: Props) {
  if (!contentTitle && !text) return null;
  const [titleSize, textSize] = centered
    ? (['size26 center', 'size18 center'] as const)
    : contentImage
      ? (['size16', 'size16'] as const)
      : (['size24', 'size20'] as const);
  return (
    <View style={[styles.texts, toScreen(contentStyle)]}>
      {contentTitle && (
        <SText role="heading" cls={addNames('bold mb10', titleSize)}>
          {contentTitle}
        </SText>
      )}
      {text && (
        <SText cls={textSize} style={styles.text}>
          {text}
        </SText>
      )}
    </View>
  );
}

/** Shows that it waits for what it has set going. */
function PageButton({
  type,
  text,
  icon,
  link,
  onPress,
  dismiss,
}: InteractionButton & { dismiss: () => void }) {
  const [isBusy, setBusy] = useState(false);
  async function press() {
    setBusy(true);
    try {
      await onPress?.(dismiss);
    } finally {
      setBusy(false);
    }
  }
  if (link) return <LinkButton cls="text mt20" text={text} onPress={press} disabled={isBusy} />;
  return (
    <RoundButton
      types={addNames(addNames('stretch', type), 'semibold light-shadow')}
      text={text}
      rightIcon={icon}
      busy={isBusy}
      onPress={press}
    />
  );
}

const { baseSpacing, spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingBottom: Metrics.scale.horizontal(40),
    overflow: 'hidden',
    backgroundColor: Colors.lightergray,
  },
  scrolled: { flexGrow: 1 },
  texts: { padding: spacing(1.5) },
  text: { color: '#535353' },
  buttons: {
    padding: baseSpacing,
    paddingBottom: Metrics.notchPadding + baseSpacing / 2,
  },
});
