import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { Icon } from '../../components/basics/Icon';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { reportFace } from '../../components/members/memberFigures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { NoMember } from '../profile/NoMember';
import { useMember } from '../profile/useMember';

const kinds = ['NOTSHOWEDUP', 'FRAUD', 'BADEXPERIENCE'] as const;

/** How often others have reported a member, and why. */
export default function ReportsScreen({ params }: ScreenProps<'ProfileReports'>) {
  const { push } = useNavigation();
  const found = useMember(params);
  const { member, isMine } = found;
  if (!member) return <NoMember {...found} />;
  const { name, reports } = member;
  const { count, flags = {} } = reports ?? { count: 0 };
  const { icon, color } = reportFace(count);
  const texts = `profileReports.${count > 0 ? 'results' : 'noResults'}` as const;
  return (
    <ScrollView bounces={false} style={styles.page}>
      <HeaderBand>
        <Card style={styles.head}>
          <Box types="row-center" style={styles.result}>
            <Icon name={icon} size={35} color={Colors[color]} />
            <SText cls="size18 semibold" style={styles.text}>
              {trans(`${texts}.${isMine ? 'me' : 'other'}`, { count, name })}
            </SText>
          </Box>
          <RoundButton
            types="small outline pb0"
            text={trans('profileReports.whatIs.title')}
            onPress={() => push('WhatIsReports')}
          />
        </Card>
      </HeaderBand>
      <Box style={styles.kinds}>
        {kinds.map((kind) => (
          <Card key={kind} style={styles.kind}>
            <Box types="center-all gray" style={styles.count}>
              <SText cls="size18 bold">{flags[kind]}</SText>
            </Box>
            <SText cls="bold">{trans(`profileReports.flags.${kind}`)}</SText>
          </Card>
        ))}
      </Box>
    </ScrollView>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  head: { alignItems: 'center', gap: 16, padding: 18 },
  result: { gap: 12 },
  text: { flexShrink: 1 },
  kinds: { gap: 12, padding: baseSpacing },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  count: BasicStyles.sizeRounded(44),
});
