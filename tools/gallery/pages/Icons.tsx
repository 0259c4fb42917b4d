/*
 * Shows a few icons with special props, then a grid with each glyph above its name. The grid is
 * built from the keys of glyphs, so a new glyph appears without a change here.
 */
import { StyleSheet } from 'react-native';
import { glyphs, type IconName } from '../../../app/assets/glyphs';
import { Box } from '../../../app/components/basics/Box';
import { Icon } from '../../../app/components/basics/Icon';
import { SText } from '../../../app/components/basics/SText';
import { Sample } from './Sample';

/**
 * Object.keys is typed as string[], so the cast is needed before a key can serve as an icon name.
 */
export function Icons() {
  return (
    <>
      <Sample name="width={25} size={22}, with alert; color; size={40}">
        <Box types="row-top">
          <Icon name="chat" width={25} size={22} alert />
          <Icon name="heart_select" color="red" />
          <Icon name="logo" size={40} />
        </Box>
      </Sample>
      <Box types="row-top wrap">
        {(Object.keys(glyphs) as IconName[]).map((name) => (
          <Box key={name} types="align-center mb15" style={styles.cell}>
            <Icon name={name} size={26} />
            <SText cls="size10 secondary center mt5">{name}</SText>
          </Box>
        ))}
      </Box>
    </>
  );
}

/**
 * At 25% a line of the wrapping box holds four cells; a sideways margin on a cell would push the
 * fourth onto the next line.
 */
const styles = StyleSheet.create({ cell: { width: '25%' } });
