/*
 * Draws the members of a group as one scrolling list, with a title and the possible actions in its
 * header. What is listed and what can be done comes ready from useParticipants, which the screen
 * calls and passes in as list. A row shows the member's status and, where openMenu is given, a
 * button that hands the member back to that hook's menu.
 */
import type { ComponentProps, ReactElement } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { IconRing } from '../../components/basics/IconRing';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { CardRows } from '../../components/lists/CardRows';
import { faceOf } from '../../core/pictures';
import { type GroupMember, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import type { OpenGroup } from '../../state/group';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { useParticipants } from './useParticipants';

interface Props extends Pick<ComponentProps<typeof FlatList>, 'onScroll'> {
  /**
   * Needed here only for the administrator's id, which marks that member's row.
   */
  group: OpenGroup;
  list: ReturnType<typeof useParticipants>;
  /**
   * Is part of the list's header, so it scrolls away with the rows.
   */
  title?: ReactElement;
}

/** Who belongs to a group, under what the member can do about that. */
export function Participants({ group, list, title, onScroll }: Props) {
  const { participants, actions, openMenu } = list;
  // The first and the last row round the corners, and a sole member gets both. Lines start with
  // the second row, so none lies on the upper edge. An action without onPress is still shown, but
  // dimmed. Its text is its key, so no two actions may share one.
  return (
    <FlatList
      data={participants}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        <>
          {title}
          {actions.length > 0 && (
            <CardRows inset={inset} style={styles.actions}>
              {actions.map(({ icon, text, onPress }) => (
                <Touchable
                  key={text}
                  onPress={onPress}
                  style={[styles.action, !onPress && styles.disabled]}
                >
                  <IconRing name={icon} height={40} />
                  <SText cls="grow semibold accent">{text}</SText>
                </Touchable>
              ))}
            </CardRows>
          )}
        </>
      }
      renderItem={({ item, index }) => (
        <View
          style={[
            styles.row,
            index === 0 && styles.first,
            index === participants.length - 1 && styles.last,
          ]}
        >
          {index > 0 && <View style={styles.line} />}
          <Participant
            member={item}
            isAdmin={sameId(group.admin?.id, item.id)}
            openMenu={openMenu}
          />
        </View>
      )}
      onScroll={onScroll}
      scrollEventThrottle={100}
      contentContainerStyle={styles.rows}
      style={styles.page}
    />
  );
}

/**
 * Accepted has no entry because such a row shows no status. A further status in GroupMember needs
 * a text here.
 */
const statuses = { added: 'groups.group.added', invited: 'groups.group.pending' } as const;

interface ParticipantProps {
  member: GroupMember;
  isAdmin: boolean;
  /**
   * Left out for whoever doesn't administer the group, and then the rows have no column for the
   * dots.
   */
  openMenu?: (member: GroupMember) => void;
}
function Participant({ member, isAdmin, openMenu }: ParticipantProps) {
  const { name, avatar, status } = member;
  // The administrator's own row keeps the column for the dots but leaves it empty, so that the
  // texts before it line up with those of the other rows.
  return (
    <View style={styles.member}>
      <Image source={{ uri: faceOf({ picture: avatar }) }} style={styles.face} />
      <SText cls="grow" numberOfLines={1}>
        {name}
      </SText>
      {status !== 'accepted' && <SText cls="size14 secondary">{trans(statuses[status])}</SText>}
      {isAdmin && <SText cls="size14 semibold">{trans('groups.group.admin')}</SText>}
      {openMenu && (
        <View style={styles.dots}>
          {!isAdmin && (
            <Touchable
              aria-label={`${trans('spoken.moreOptions')}: ${name}`}
              onPress={() => openMenu(member)}
              style={styles.button}
            >
              <Icon name="vertical-dots" size={18} color={Colors.darkgray} />
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
/** Where the names begin. */
const inset = 64;
/**
 * The inset of 64 is the sum of a member's row: 17 of padding, 30 of face, 5 of margin and a gap
 * of 12. An action's row reaches it with 12 of padding, a ring of 40 and a gap of 12. Whoever
 * changes one of these must change the inset too, or the dividing lines no longer start at the
 * names.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  rows: { padding: baseSpacing, paddingBottom: 50 },
  actions: { marginBottom: baseSpacing },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
  },
  disabled: { opacity: 0.5 },
  // All rows look like one card.
  row: { backgroundColor: Colors.white },
  first: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  last: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  line: { height: thinLine, marginLeft: inset, backgroundColor: Colors.border },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 52,
    paddingLeft: 17,
    paddingRight: 16,
  },
  face: { ...BasicStyles.sizeRounded(30), marginRight: 5, backgroundColor: Colors.gray },
  dots: { width: 40, marginHorizontal: -8 },
  button: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
