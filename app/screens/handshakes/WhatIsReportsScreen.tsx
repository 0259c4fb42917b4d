import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Explanation } from '../../components/basics/Explanation';
import { Icon } from '../../components/basics/Icon';
import { reportFace } from '../../components/members/memberFigures';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { Colors } from '../../theme/colors';

const paragraphs = ['one', 'two', 'three', 'four'] as const;
const faces = [0, 1, 2, 3].map((reports) => ({ reports, ...reportFace(reports) }));

/** Explains what members owe each other, and what reports are for. */
export default function WhatIsReportsScreen() {
  const { back } = useNavigation();
  return (
    <Explanation
      title={trans('profileReports.whatIs.title')}
      paragraphs={paragraphs.map((name) => trans(`profileReports.whatIs.description.${name}`))}
      button={trans('profileReports.whatIs.ok')}
      onPress={back}
    >
      <Box types="row-center" style={styles.faces}>
        {faces.map(({ reports, icon, color }) => (
          <Icon key={reports} name={icon} size={35} color={Colors[color]} />
        ))}
      </Box>
    </Explanation>
  );
}

const styles = StyleSheet.create({ faces: { justifyContent: 'center', gap: 16 } });
