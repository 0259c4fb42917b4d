/*
 * Shows the member's karma level, a strip of the levels from there up, and the requirements of the
 * level picked in it. LevelsScreen waits until the store holds both status and levels, then Levels
 * takes over and keeps two choices in its own state: the level picked and the colour being
 * explained. The strip reports a tap through onPick, which changes the level shown and with it the
 * title and the rows below. A row's help button sets the explained colour, which opens the dialog,
 * and closing the dialog clears it.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { rankPicture } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useLoad } from '../../components/basics/useLoad';
import { useStart } from '../../components/basics/useStart';
import { Modal } from '../../components/dialogs/Modal';
import { CardRows } from '../../components/lists/CardRows';
import { LoadFailed } from '../../components/lists/LoadFailed';
import type { KarmaStatus, KarmaValue } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { isInReach, nextLevel } from './levels';
import { Requirement } from './Requirement';
import { Swatch } from './Swatch';

/** The member's karma, and what the levels above ask for. */
export default function LevelsScreen() {
  // Both are empty until the first answer has arrived, so the two are checked together before
  // anything is drawn from them.
  const { status, levels } = useSelector(({ myProfile }) => myProfile.karmaStatus);
  const { load, hasFailed } = useLoad(myProfile.getKarmaStatus);
  useStart(load);

  // What the store holds comes before the failure: when a later load fails, the levels stay on
  // show and the retry page doesn't replace them.
  if (status && levels) return <Levels status={status} levels={levels} />;
  return hasFailed ? <LoadFailed onRetry={load} /> : <Loading active opacity={1} />;
}

/**
 * A level's number is also its index in levels, here and in the strip. A reordered or shortened
 * array would put the wrong requirements under a picture. A number beyond the end draws no rows,
 * since the lookup is optional.
 */
function Levels({ status, levels }: KarmaStatus) {
  // The level comes from the signed-in user and not from the karma status, so the two can change
  // separately. Without a user or a level it counts as 0.
  const mine = useSelector(({ auth }) => auth.user?.karmaLevelNumber ?? 0);
  // Stays undefined until the member taps a level, so the suggested one can still follow when mine
  // or levels change.
  const [picked, pick] = useState<number>();
  const [explained, explain] = useState<Explained>();
  // The test is for undefined and not for falsy, because 0 is a level that can be picked. With
  // nothing picked, nextLevel decides.
  const shown = picked ?? nextLevel(mine, { levels });
  // Used twice: it chooses the wording of the title, and it makes each row show progress and a
  // mark instead of the bare demand.
  const isNear = isInReach(shown, mine);
  // Level 0 gets no title, and at level 10 there is none for any picked level. The 10 is fixed
  // here, while the strip takes its end from the length of levels.
  const hasTitle = mine !== 10 && shown !== 0;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Contribution color={status.generosityColor} />
      <LevelCard mine={mine} last={levels.length - 1} shown={shown} onPick={pick} />
      <CardRows style={styles.requirements}>
        {hasTitle && (
          <Box types="row-center" style={styles.title}>
            <Image source={rankPicture(shown)} style={styles.small} />
            <SText role="heading" cls="semibold">
              {trans(isNear ? 'karma.progress.title' : 'karma.progress.titleConditions', {
                karma: shown,
              })}
            </SText>
          </Box>
        )}
        {levels[shown]?.requirements.map((requirement) => (
          <Requirement
            key={requirement.type}
            requirement={requirement}
            current={status[requirement.type]}
            isInReach={isNear}
            onHelp={() => explain(requirement.type === 'respectColor' ? 'respect' : 'generosity')}
          />
        ))}
      </CardRows>
      <ColorsDialog about={explained} onClose={() => explain(undefined)} />
    </ScrollView>
  );
}

/** Warns who has asked for much more than they gave. */
function Contribution({ color }: { color?: KarmaValue }) {
  // The hook stands above the early return because React needs the same hooks in the same order on
  // each render, and the colour can change between two of them.
  const dispatch = useDispatch();
  // Green, a missing colour and any other value draw nothing. The comparisons also narrow color to
  // the three names for which the text key below is built.
  if (color !== 'yellow' && color !== 'orange' && color !== 'red') return null;
  const { title, text } = titled(`karma.generosity.${color}`);
  return (
    <Card style={styles.warning}>
      <Box types="row-center" style={styles.warningTitle}>
        <Swatch color={color} size={18} />
        <SText role="heading" cls="size18 semibold">
          {title}
        </SText>
      </Box>
      <SText cls="size14 center" style={styles.warningText}>
        {text}
      </SText>
      <RoundButton
        types="small semibold pb0"
        text={trans('karma.generosity.action')}
        onPress={() => dispatch(navigation.promoGenerosity())}
      />
    </Card>
  );
}

/**
 * The card holds no state of its own: the level shown comes in from Levels and a tap goes back out
 * through onPick.
 */
interface LevelCardProps {
  mine: number;
  /**
   * The highest level number, which is one less than the number of levels because they count from
   * 0.
   */
  last: number;
  shown: number;
  onPick: (level: number) => void;
}

/** The member's level and all above it, each of which shows what it asks for. */
function LevelCard({ mine, last, shown, onPick }: LevelCardProps) {
  const { navigate } = useNavigation();
  // Both ends are included: mine 3 and last 10 give 7 + 1 = 8 entries, 3 to 10. At the top, or
  // above it, the difference is held at 0, so the member's own level remains as the only entry.
  const levels = Array.from({ length: Math.max(last - mine, 0) + 1 }, (_, at) => mine + at);
  return (
    <Card>
      <SText role="heading" cls="semibold center" style={styles.mine}>
        {trans('karma.header.title', { karma: mine })}
      </SText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        contentContainerStyle={styles.strip}
      >
        {levels.map((level) => (
          <Touchable
            key={level}
            role="radio"
            aria-checked={level === shown}
            aria-label={trans('spoken.karma', { level })}
            onPress={() => onPick(level)}
            style={level === shown && styles.chosen}
          >
            <Image
              source={rankPicture(level)}
              style={level === shown ? styles.large : styles.level}
            />
          </Touchable>
        ))}
      </ScrollView>
      {mine >= last && (
        <View style={styles.highest}>
          <SText cls="size26 center">{trans('karma.header.lastLevel.title')}</SText>
          <SText cls="center">{trans('karma.header.lastLevel.text', { karma: mine })}</SText>
        </View>
      )}
      <Touchable onPress={() => navigate('MyPoints')} style={styles.link}>
        <SText cls="grow">{trans('myPoints.claim')}</SText>
        <Icon name="chevron-right" size={14} color={Colors.red} />
      </Touchable>
    </Card>
  );
}

/**
 * These names are part of the text keys, as in karma.respectModal. The requirement type
 * respectColor leads to respect, and the other types lead to generosity.
 */
type Explained = 'generosity' | 'respect';
interface DialogProps {
  /**
   * Undefined means closed, so no separate flag for visibility is needed.
   */
  about?: Explained;
  onClose: () => void;
}

/** What the colours of contribution or respect mean. */
function ColorsDialog({ about, onClose }: DialogProps) {
  // The texts are looked up on each render, also while the dialog is closed, so a missing topic
  // falls back to generosity to keep the key valid.
  const texts = `karma.${about ?? 'generosity'}Modal` as const;
  return (
    <Modal visible={about !== undefined} dismiss={onClose} {...titled(texts)}>
      <View style={styles.colors}>
        {trans(`${texts}.levels`).map(({ color, text }) => (
          <Box key={color} types="row" style={styles.color}>
            <Swatch color={color} size={20} />
            <SText cls="grow">{text}</SText>
          </Box>
        ))}
      </View>
      <RoundButton types="semibold pb0" text={trans(`${texts}.ok`)} onPress={onClose} />
    </Modal>
  );
}

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
/**
 * The chosen level is drawn at 60 instead of 50, and its wrapper gets a radius made from 30, half
 * of that, so that the shadow follows the round picture. The extra padding at the end of the
 * content keeps the last rows clear of the notch area.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  content: {
    gap: baseSpacing,
    padding: baseSpacing,
    paddingBottom: baseSpacing + Metrics.notchPadding,
  },
  warning: { padding: baseSpacing, paddingTop: 18 },
  warningTitle: { gap: 8 },
  warningText: { marginTop: 6, marginBottom: 14 },
  mine: { paddingTop: 18, paddingHorizontal: baseSpacing },
  strip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: baseSpacing,
    paddingVertical: 14,
  },
  level: BasicStyles.sizeRounded(50),
  large: BasicStyles.sizeRounded(60),
  chosen: { borderRadius: horizontal(30), ...BasicStyles.shadow.medium },
  highest: { gap: 4, paddingHorizontal: baseSpacing, paddingBottom: baseSpacing },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginHorizontal: baseSpacing,
    borderTopWidth: thinLine,
    borderTopColor: Colors.border,
  },
  requirements: { paddingHorizontal: baseSpacing },
  title: { gap: 10, minHeight: 60 },
  small: BasicStyles.sizeRounded(30),
  colors: { alignSelf: 'stretch', gap: 14, marginTop: 5, marginBottom: 24 },
  color: { gap: 12 },
});
