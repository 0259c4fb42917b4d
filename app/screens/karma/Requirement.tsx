/*
 * Draws one demand of a karma level in the form its kind calls for: a plain text, a number, a
 * colour, or a title with a subtitle. The switch on kindOf picks the form, and all but the plain
 * text pass through row, which adds the mark for met or unmet when the level is in reach.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import type { KarmaRequirement, KarmaValue } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { capitalizeWords, isMet, kindOf } from './levels';
import { Swatch } from './Swatch';

interface Props {
  /**
   * Its type is also part of the text keys, so a new type needs texts of its own.
   */
  requirement: KarmaRequirement;
  /** What the member has. */
  current?: KarmaValue;
  /** Shows how far the member is. */
  isInReach: boolean;
  /** Explains a colour. */
  onHelp: () => void;
}

/** What a karma level asks for. */
export function Requirement({ requirement, current, isInReach, onHelp }: Props) {
  const { type, amount } = requirement;
  // With type x, text() reads karma.progress.types.x and text('.title') reads the entry title
  // below it. The cast is needed because the key is only put together at run time.
  const text = (part = '') => trans(`karma.progress.types.${type}${part}` as TextKey);
  // The mark is left out for levels out of reach, where the row states only what is asked.
  const row = (content: ReactNode) => (
    <Box types="row" style={styles.row}>
      <Box types="grow">{content}</Box>
      {isInReach && <Mark isMet={isMet(requirement, current)} />}
    </Box>
  );
  switch (kindOf(requirement)) {
    // Goes without row, so it never carries a mark.
    case 'text':
      return (
        <SText cls="size22 center" style={styles.text}>
          {text()}
        </SText>
      );
    // With 3 of 5 reached, a level in reach reads "3 / 5" and one further off just "5". A missing
    // value counts as 0.
    case 'amount':
      return row(
        <>
          <SText cls="bold" style={styles.figure}>
            {isInReach ? Number(current ?? 0) : amount}
            {isInReach && <SText cls="size18 regular secondary">{` / ${amount}`}</SText>}
          </SText>
          <SText cls="size14 secondary">{text()}</SText>
        </>,
      );
    // The swatch has the member's present colour, not the one asked for, and shows even out of
    // reach. Swatch draws nothing for a missing colour.
    case 'color':
      return row(
        <Box types="row push-left" style={styles.color}>
          <SText cls="semibold">{capitalizeWords(text())}</SText>
          <Swatch color={current} size={16} />
          <Touchable
            aria-label={`${trans('spoken.help')}: ${text()}`}
            onPress={onHelp}
            style={styles.help}
          >
            <Icon name="question-circle" size={20} color={Colors.darkgray} />
          </Touchable>
        </Box>,
      );
    // Any other kind needs both a title and a subtitle among the texts.
    default:
      return row(
        <>
          <SText cls="semibold">{capitalizeWords(text('.title'))}</SText>
          <SText cls="size14 secondary">{text('.subtitle')}</SText>
        </>,
      );
  }
}

/**
 * The prop hides the imported function of the same name in here, so the result has to be worked
 * out by the caller.
 */
const Mark = ({ isMet }: { isMet: boolean }) =>
  isMet ? (
    <LinearGradient types="vertical" style={styles.mark}>
      <Icon name="check" size={15} color={Colors.white} />
    </LinearGradient>
  ) : (
    <View style={[styles.mark, styles.unmet]}>
      <Icon name="times" size={11} color={Colors.darkgray} />
    </View>
  );

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
/**
 * The help button is 44 wide around an icon of 20, which leaves 12 on each side. The left margin
 * of -12 takes that back, so the icon looks as close as the gap says, and the negative vertical
 * margins keep the button from stretching the row.
 */
const styles = StyleSheet.create({
  row: { gap: baseSpacing, minHeight: 68, paddingVertical: 10 },
  text: { paddingVertical: baseSpacing },
  figure: { fontSize: horizontal(24), lineHeight: horizontal(28) },
  color: { gap: 10 },
  help: {
    width: 44,
    height: 44,
    marginLeft: -12,
    marginVertical: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { ...BasicStyles.sizeRounded(30), alignItems: 'center', justifyContent: 'center' },
  unmet: { backgroundColor: Colors.gray },
});
