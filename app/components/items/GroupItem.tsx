import { Image, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import type { Group } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Card } from '../basics/Card';
import { Icon } from '../basics/Icon';
import { IconRing } from '../basics/IconRing';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { InputCheckBox } from '../forms/InputCheckBox';

type Props = Pick<Group, 'name' | 'private' | 'admin'> & {
  /** How the member belongs to it. */
  status?: Group['status'] | '';
  /** The address of its picture. */
  image?: string;
  onPress: () => void;
  /** Makes the card something to tick. */
  checked?: boolean;
  /** Shows whether the member belongs to the group, and what can be done about it. */
  showActions?: boolean;
  onAccept?: () => void;
  onReject?: () => void;
  onJoin?: () => void;
  onQuit?: () => void;
};

/** A group in a list. */
export function GroupItem({ onPress, checked, showActions = true, ...group }: Props) {
  const { name, admin, image, status } = group;
  const isChoice = checked !== undefined;
  return (
    <Card>
      <Touchable
        {...(isChoice && ({ role: 'checkbox', 'aria-checked': checked } as const))}
        onPress={onPress}
        style={styles.card}
      >
        <Image source={image ? { uri: image } : Images.productDefault} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <View style={styles.names}>
              <SText cls="bold" numberOfLines={1}>
                {name}
              </SText>
              {admin && (
                <SText cls="size14 secondary" numberOfLines={1}>
                  {`${trans('groups.from')} @${admin.name}`}
                </SText>
              )}
            </View>
            {showActions && status === 'accepted' && <IconRing name="isfriend" height={28} />}
            {isChoice && <InputCheckBox checked={checked} aria-hidden />}
          </View>
          <View style={styles.kind}>
            <Icon name={group.private ? 'pass' : 'profile'} size={14} color={Colors.darkgray} />
            <SText cls="size12 secondary">
              {trans(group.private ? 'groups.private' : 'groups.public')}
            </SText>
          </View>
        </View>
      </Touchable>
      {showActions && (
        <View style={styles.actions}>
          <Actions {...group} />
        </View>
      )}
    </Card>
  );
}

function Actions({ name, status, onAccept, onReject, onJoin, onQuit }: Partial<Props>) {
  if (status === 'accepted') {
    return (
      <Touchable
        aria-label={`${trans('groups.quitModal.title')}: ${name}`}
        onPress={onQuit}
        style={styles.quit}
      >
        <Icon name="trash" size={16} color={Colors.red} />
      </Touchable>
    );
  }
  if (status !== 'invited')
    return <Action isMain of={name} text={trans('groups.join')} onPress={onJoin} />;
  return (
    <>
      <Action isMain of={name} text={trans('groups.accept')} onPress={onAccept} />
      <Action of={name} text={trans('groups.reject')} onPress={onReject} />
    </>
  );
}

type ActionProps = { of?: string; text: string; isMain?: boolean; onPress?: () => void };
const Action = ({ of, text, isMain = false, onPress }: ActionProps) => (
  <Touchable aria-label={`${text}: ${of}`} onPress={onPress} style={styles.action}>
    <SText cls={`size14 ${isMain ? 'semibold accent' : 'secondary'}`}>{text}</SText>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: 100, borderRadius: 10, overflow: 'hidden' },
  picture: { width: Metrics.scale.horizontal(100), height: 100, backgroundColor: Colors.gray },
  texts: { flex: 1, justifyContent: 'space-between', paddingTop: 12, paddingHorizontal: 14 },
  head: { flexDirection: 'row', gap: 8 },
  names: { flex: 1 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 44 },
  actions: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row', paddingRight: 6 },
  action: { height: 44, justifyContent: 'center', paddingHorizontal: 8 },
  quit: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
