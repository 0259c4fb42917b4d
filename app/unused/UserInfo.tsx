import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Images from '../assets/images';
import { Card } from '../components/basics/Card';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { Avatar } from '../components/members/Avatar';
import { rankOf } from '../core/karma';
import { faceOf } from '../core/pictures';
import type { ExchangeCounts, UserProfile } from '../core/records';
import { trans } from '../core/texts/trans';
import { useNavigation } from '../navigation/screen';
import { Colors } from '../theme/colors';
import { ButtonActivity } from './ButtonActivity';
import { ButtonPlaceHolder } from './ButtonPlaceHolder';
import { RoundBar } from './RoundBar';

interface Props {
  /** Which sections show. */
  template: { profile?: boolean; points?: boolean; shortcut?: boolean };
  user: UserProfile;
  onPresMyProfile?: () => void;
  onPressProfileHandshakes?: () => void;
  onPressMyGroupshakes?: () => void;
  onPressMyPoints?: () => void;
  onPressMyProducts?: () => void;
  onPressMyWishes?: () => void;
  onPressPublishProduct?: () => void;
  onPressPublishWish?: () => void;
}

/** Sums up the signed-in member. No screen places it yet. */
export function UserInfo({ template, user, ...press }: Props) {
  const { navigate } = useNavigation();
  const { karmaLevel, handshakes, groupshakes, friendCount, availableBalance, activity } = user;
  const { presents = 0, wishes = 0 } = user.inProcess?.products ?? {};
  return (
    <View style={styles.panel}>
      {template.profile && (
        <Card style={[styles.row, styles.profile]}>
          <Column title={karmaLevel || 'Karma 1'} onPress={press.onPresMyProfile}>
            <Avatar
              types="home bottom-small skeleton"
              image={{ uri: faceOf(user) }}
              rank={rankOf(karmaLevel)}
            />
          </Column>
          <Column
            title={trans('home.userInfo.handshakes')}
            onPress={press.onPressProfileHandshakes}
          >
            <Exchanges of={handshakes} />
          </Column>
          {friendCount > 0 ? (
            <Column title={trans('home.userInfo.groupshakes')} onPress={press.onPressMyGroupshakes}>
              <Exchanges of={groupshakes} giftsFirst />
            </Column>
          ) : (
            <Column title={trans('home.userInfo.groupshakes')} onPress={() => navigate('Invite')}>
              <View style={styles.nobody}>
                <Icon name="addfriend" size={24} color={Colors.red} />
              </View>
            </Column>
          )}
        </Card>
      )}
      {template.points && (
        <Card>
          <Touchable onPress={press.onPressMyPoints} style={[styles.row, styles.points]}>
            <SText cls="grow">{trans('home.userInfo.points')}</SText>
            <Image source={Images.key} style={styles.key} />
            <SText cls="size18 semibold">{availableBalance}</SText>
            <Icon name="chevron-right" size={12} color={Colors.darkgray} />
          </Touchable>
        </Card>
      )}
      {template.shortcut && (
        <View style={styles.row}>
          {activity.giving > 0 ? (
            <ButtonActivity
              number={activity.giving}
              text={trans('home.userInfo.present')}
              badge={presents}
              icon="gift"
              color="orange"
              onPress={press.onPressMyProducts}
            />
          ) : (
            <ButtonPlaceHolder
              color="orange"
              text={trans('home.userInfo.btn1')}
              onPress={press.onPressPublishProduct}
              style={styles.tile}
            />
          )}
          {activity.wishing > 0 ? (
            <ButtonActivity
              number={activity.wishing}
              text={trans('home.userInfo.wished')}
              badge={wishes}
              icon="wish"
              color="pink"
              onPress={press.onPressMyWishes}
            />
          ) : (
            <ButtonPlaceHolder
              color="pink"
              text={trans('home.userInfo.btn2')}
              onPress={press.onPressPublishWish}
              style={styles.tile}
            />
          )}
        </View>
      )}
    </View>
  );
}

const Column = ({
  title,
  onPress,
  children,
}: {
  title: string;
  onPress?: () => void;
  children: ReactNode;
}) => (
  <Touchable onPress={onPress} style={styles.column}>
    <SText cls="size13 semibold center" numberOfLines={1}>
      {title}
    </SText>
    {children}
  </Touchable>
);

function Exchanges({ of, giftsFirst = false }: { of: ExchangeCounts; giftsFirst?: boolean }) {
  const { total, byWish, byProduct } = of;
  const shares = [
    { percentage: byWish / total, color: Colors.pink },
    { percentage: byProduct / total, color: Colors.orange },
  ];
  const none = [{ percentage: 1, color: Colors.gray }];
  return (
    <RoundBar radio={34} width={4} data={total ? (giftsFirst ? shares.reverse() : shares) : none}>
      <SText cls="size24 semibold">{total}</SText>
    </RoundBar>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  profile: { paddingVertical: 16, paddingHorizontal: 8 },
  column: { flex: 1, alignItems: 'center', gap: 10 },
  nobody: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.red,
    borderRadius: 36,
  },
  points: { alignItems: 'center', padding: 16 },
  key: { width: 24, height: 24, resizeMode: 'contain' },
  tile: { flex: 1 },
});
