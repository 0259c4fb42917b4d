import { StyleSheet, View } from 'react-native';
import { Box } from '../../../app/components/basics/Box';
import { LinearGradient } from '../../../app/components/basics/LinearGradient';
import { SText } from '../../../app/components/basics/SText';
import { Colors } from '../../../app/theme/colors';
import { Fonts } from '../../../app/theme/fonts';
import { Sample } from './Sample';

const roles = ['', 'basic', 'title', 'text', 'topBarText'];
const gradients = ['', 'vertical', 'horizontal', 'semi-vertical', 'light', 'gold', 'health'];
const colors = Object.entries(Colors).filter(([, color]) => typeof color === 'string');

export function Theme() {
  return (
    <>
      {roles.map((cls) => (
        <Sample key={cls} name={cls || '(no class)'}>
          <SText cls={cls}>Regala lo que no necesitas</SText>
        </Sample>
      ))}
      {Object.keys(Fonts.type).map((cls) => (
        <SText key={cls} cls={`size18 ${cls}`}>{`${cls}: ¡Qué ilusión, gracias!`}</SText>
      ))}
      {Object.keys(Fonts.size).map((cls) => (
        <SText key={cls} cls={cls} numberOfLines={1}>{`${cls} Un piano`}</SText>
      ))}
      <Sample name="badge">
        <Box types="row-top">
          <SText cls="badge mr10">3</SText>
          <SText cls="badge">128</SText>
        </Box>
      </Sample>
      {gradients.map((types) => (
        <Sample key={types} name={`LinearGradient ${types}`}>
          <LinearGradient types={types} style={styles.gradient} />
        </Sample>
      ))}
      <Box types="row-top wrap">
        {colors.map(([name, color]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.patch, { backgroundColor: String(color) }]} />
            <SText cls="size10 secondary">{name}</SText>
          </View>
        ))}
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  gradient: { height: 50, borderRadius: 5 },
  color: { width: '25%', marginBottom: 10 },
  patch: { height: 40, borderWidth: 1, borderColor: Colors.gray },
});
