import { StyleSheet, View } from 'react-native';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { figuresOf } from './memberFigures';

const sides = {
  gifts: {
    icon: 'gift',
    color: Colors.orange,
    none: 'userGlance.userResume.noGifts',
    now: 'userGlance.userResume.giving',
    done: 'userGlance.userResume.giftsCompleted',
  },
  wishes: {
    icon: 'wish',
    color: Colors.pink,
    none: 'userGlance.userResume.noWishes',
    now: 'userGlance.userResume.wishing',
    done: 'userGlance.userResume.wishesCompleted',
  },
} as const;

interface FigureProps {
  of: keyof typeof sides;
  /** Open at present. */
  now: number;
  /** Ended with a handshake. */
  done: number;
  /** All in black: where it fades, grey could not be read. */
  dark?: boolean;
}

/** How many gifts or wishes a member has. */
export function Figure({ of, now, done, dark = false }: FigureProps) {
  const side = sides[of];
  const hasAny = now + done > 0;
  return (
    <Box types="row push-left" style={styles.figure}>
      <Icon name={side.icon} size={22} color={hasAny ? side.color : Colors.disabled} />
      <View>
        <SText cls={`size14 bold ${hasAny || dark ? '' : 'secondary'}`} numberOfLines={1}>
          {hasAny ? trans(side.now, { count: now }) : trans(side.none)}
        </SText>
        {hasAny ? (
          <SText cls={`size14 ${dark ? '' : 'secondary'}`} numberOfLines={1}>
            {trans(side.done, { count: done })}
          </SText>
        ) : (
          <View style={styles.nothing} />
        )}
      </View>
    </Box>
  );
}

/** The gifts and wishes of a member, side by side. */
export function Figures({ member }: { member: Partial<UserSummary> }) {
  const { gifts, wishes } = figuresOf(member);
  return (
    <Box types="row align-top">
      <Box types="grow">
        <Figure of="gifts" {...gifts} />
      </Box>
      <Box types="grow">
        <Figure of="wishes" {...wishes} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  figure: { gap: 10 },
  nothing: {
    width: 70,
    height: 10,
    marginTop: 4,
    borderRadius: 5,
    backgroundColor: Colors.gray,
  },
});
