import { StyleSheet, View } from 'react-native';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { figuresOf } from './memberFigures';

const sides = [
  {
    of: 'gifts',
    icon: 'gift',
    color: Colors.orange,
    none: 'userGlance.userResume.noGifts',
    now: 'userGlance.userResume.giving',
    done: 'userGlance.userResume.giftsCompleted',
  },
  {
    of: 'wishes',
    icon: 'wish',
    color: Colors.pink,
    none: 'userGlance.userResume.noWishes',
    now: 'userGlance.userResume.wishing',
    done: 'userGlance.userResume.wishesCompleted',
  },
] as const;

/** The gifts and wishes of a member, side by side. */
export function Figures({ member }: { member: Partial<UserSummary> }) {
  const figures = figuresOf(member);
  return (
    <Box types="row align-top">
      {sides.map((side) => {
        const { now, done } = figures[side.of];
        const hasAny = now + done > 0;
        return (
          <Box key={side.of} types="grow row push-left" style={styles.side}>
            <Icon name={side.icon} size={22} color={hasAny ? side.color : Colors.disabled} />
            <View>
              <SText cls={`size14 bold ${hasAny ? '' : 'secondary'}`}>
                {hasAny ? trans(side.now, { count: now }) : trans(side.none)}
              </SText>
              {hasAny ? (
                <SText cls="size14 secondary">{trans(side.done, { count: done })}</SText>
              ) : (
                <View style={styles.nothing} />
              )}
            </View>
          </Box>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  side: { gap: 10 },
  nothing: {
    width: 70,
    height: 10,
    marginTop: 4,
    borderRadius: 5,
    backgroundColor: Colors.gray,
  },
});
