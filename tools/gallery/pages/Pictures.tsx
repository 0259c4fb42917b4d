import { Image, StyleSheet } from 'react-native';
import Images, { type ImageName, imageNamed } from '../../../app/assets/images';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';

/** The names of all pictures below a place in the catalogue. */
const namesIn = (group: object, path = ''): string[] =>
  Object.entries(group).flatMap(([key, value]) => {
    const name = path + key;
    return imageNamed(name) ? name : namesIn(value, `${name}.`);
  });

export function Pictures() {
  return (
    <Box types="row-top wrap">
      {(namesIn(Images) as ImageName[]).map((name) => (
        <Box key={name} types="align-center mb15" style={styles.cell}>
          <Image source={imageNamed(name)} resizeMode="contain" style={styles.picture} />
          <SText cls="size10 secondary center mt5">{name}</SText>
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  cell: { width: '33.3%' },
  picture: { width: 100, height: 80, backgroundColor: '#F4F5F7' },
});
