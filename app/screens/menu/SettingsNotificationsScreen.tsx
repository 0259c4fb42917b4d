/*
 * Fetches the notification settings and shows them as a table in sections, with a row for each
 * setting and a column for each channel. The settings slice holds the rows as ids and records, and
 * sectionsOf groups them by title. A switch sends the toggle of its channel with the id of its
 * row. Its value is read from the slice and not kept here, so it moves for good only when the
 * slice changes.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { useLoad } from '../../components/basics/useLoad';
import { useStart } from '../../components/basics/useStart';
import { Switch } from '../../components/forms/Switch';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { LoadFailed } from '../../components/lists/LoadFailed';
import type { NotificationSetting } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import settings, { type Channel } from '../../state/settings';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { sectionsOf } from './notificationSections';

/**
 * Keyed by channel, so that a row finds its action without a case for each. A further channel
 * needs an entry here, one in the list below and a text under menu.settings.
 */
const toggles = { email: settings.toggleEmail, push: settings.togglePush };
/**
 * Headings and rows both map this list, so its order is the order of the columns in each.
 */
const channels: Channel[] = ['email', 'push'];
const nameOf = (channel: Channel) => trans(`menu.settings.${channel}`);

/** What the member is told of by e-mail, and what by push. */
export default function SettingsNotificationsScreen() {
  const { notificationsIds, notificationsById, isFetching } = useSelector(
    (state) => state.settings,
  );
  // The same load serves the first fetch and the retry after a failure.
  const { load, hasFailed } = useLoad(() => settings.getNotifications());
  useStart(load);

  // This comes before the check for rows, so that a running fetch shows as loading and not as an
  // empty page. It also hides rows that are already there.
  if (isFetching) return <Loading active opacity={1} />;
  // An id without a record adds an empty list, which flatMap drops, so each row below has its
  // setting.
  const rows = notificationsIds.flatMap((id) => notificationsById[id] ?? []);
  // An empty answer leaves a blank page; the offer to retry appears only if the load failed. With
  // rows at hand, a failure doesn't replace the table.
  if (!rows.length) {
    return <Box types="grow center white">{hasFailed && <LoadFailed onRetry={load} />}</Box>;
  }
  return (
    <SectionList
      sections={sectionsOf(rows)}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => <Heading title={section.title} />}
      renderItem={({ item }) => <Row setting={item} />}
      ItemSeparatorComponent={ListItemSeparator}
      ListFooterComponent={ListItemSeparator}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const Heading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <ListSectionHeader title={title} uppercase style={styles.grow} />
    {channels.map((channel) => (
      <SText key={channel} cls="semibold darkgray" style={[styles.column, styles.channel]}>
        {nameOf(channel).toUpperCase()}
      </SText>
    ))}
  </View>
);

function Row({ setting }: { setting: NotificationSetting }) {
  // Each row has its own command, shared by its switches.
  const [send] = useCommand({ tells: true });
  const { id, name } = setting;
  return (
    <View style={styles.row}>
      <SText cls="grow mr10" numberOfLines={2}>
        {name}
      </SText>
      {channels.map((channel) => (
        <View key={channel} style={styles.column}>
          {/* Where a channel doesn't exist, the others keep their columns. */}
          {setting[channel] !== null && (
            <Switch
              aria-label={`${name}: ${nameOf(channel)}`}
              value={setting[channel]}
              onValueChange={() => void send(toggles[channel](id))}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
/**
 * Headings and rows share the padding on the right and the column width, which keeps the channel
 * names above their switches. Change one for both or they drift apart.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { paddingBottom: 50 + Metrics.notchPadding },
  grow: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: baseSpacing,
    backgroundColor: Colors.lightergray,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: baseSpacing,
  },
  // The switches of iOS 26 are 65 wide.
  column: { width: 68, alignItems: 'center', textAlign: 'center' },
  channel: { fontSize: Metrics.scale.horizontal(11), letterSpacing: 1 },
});
