import { StyleSheet, View } from 'react-native';
import { Footer } from '../../components/basics/Footer';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { EditorSheet } from '../../components/dialogs/EditorSheet';
import { GroupItem } from '../../components/items/GroupItem';
import { analytics } from '../../core/analytics/analytics';
import { photoOf } from '../../core/pictures';
import { type Group, type NamedRef, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';

interface Props {
  visible: boolean;
  dismiss: () => void;
  groups: Group[];
  chosen: NamedRef[];
  onToggle: (group: Group) => void;
  onCreate: () => void;
}

/** The member's groups, to choose those that an item is shown in. */
export function GroupPicker({ visible, dismiss, groups, chosen, onToggle, onCreate }: Props) {
  function create() {
    analytics.trackEvent(analytics.events.publish.createGroup);
    onCreate();
  }
  return (
    <EditorSheet
      visible={visible}
      dismiss={dismiss}
      title={trans('publish.menu.visibility.selectGroup')}
      button={trans('publish.menu.visibility.createGroup')}
      onPress={create}
      footer={
        <Footer>
          <RoundButton
            types="stretch semibold pb0"
            text={trans('publish.continue')}
            onPress={dismiss}
          />
        </Footer>
      }
    >
      {groups.length ? (
        <View style={styles.groups}>
          {groups.map((group) => (
            <GroupItem
              key={group.id}
              {...group}
              image={photoOf({ photo: group.image })?.image.url}
              showActions={false}
              checked={chosen.some(({ id }) => sameId(id, group.id))}
              onPress={() => onToggle(group)}
            />
          ))}
        </View>
      ) : (
        <SText cls="secondary center" style={styles.nothing}>
          {trans('publish.menu.visibility.noGroupsToHighlight')}
        </SText>
      )}
    </EditorSheet>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  groups: { gap: 12, padding: baseSpacing, paddingTop: 0 },
  nothing: { padding: 24 },
});
