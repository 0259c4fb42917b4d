/*
 * Lists what the back-end offers to begin with, one button for each entry. A press tracks the
 * entry's event, turns its illustration into a page of texts, and hands that page to the next
 * screen, which tracks the follow-up event when the member goes on.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import type { WizardContent } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { interestOf } from './interests';

/**
 * The list may be absent in the content, so the type is taken from it without null.
 */
type Entry = NonNullable<WizardContent['INTERESTS']>[number];

/** Asks a new member where to begin. */
export default function WizardInterestsScreen({
  params: { payload: entries = [] },
}: ScreenProps<'WizardInterests'>) {
  const { navigate } = useNavigation();
  function open({ event, illustration }: Entry) {
    if (event) analytics.trackEvent(event);
    // A copy, so the entry stays as it came. An action 'A' becomes 'A.NEXT'; without an event
    // there is nothing to track on the next screen either.
    const next = event && { ...event, action: `${event.action}.NEXT` };
    navigate('WizardInterest', { content: { ...interestOf(illustration), event: next } });
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SText role="heading" cls="size26 semibold center">
        {trans('wizard.interests.title')}
      </SText>
      {entries.map((entry) => (
        <RoundButton
          key={entry.text}
          types="small stretch pb0"
          text={entry.text}
          onPress={() => open(entry)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The padding at the top adds the status bar, which the content would otherwise slide under.
 */
const { spacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 30,
    padding: spacing(1.5),
    paddingTop: spacing(1.5) + Metrics.statusBarHeight,
  },
});
