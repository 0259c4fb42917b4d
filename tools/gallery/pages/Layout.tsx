/*
 * Shows the style words that Box understands: first row arrangements, each with three badges, then
 * borders, shadows and tints, and last the fixed and the flexible Spacer. The lists hold the very
 * strings passed as types, which also serve as visible labels and React keys, so an entry must not
 * occur twice.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../../../app/components/basics/Box';
import { Spacer } from '../../../app/components/basics/Spacer';
import { SText } from '../../../app/components/basics/SText';
import { Sample } from './Sample';

const rows = ['row', 'row-center', 'row-top', 'row push-right', 'row space-around'];
/**
 * Order matters: Layout gives the white background to the entries at index 0 to 2, the three
 * shadows. A new shadow has to go among them and the limit of 3 be raised; putting another style
 * first would push the last shadow out.
 */
const cards = [
  'shadow rounded',
  'shadow-bold rounded',
  'shadow-extra-bold rounded',
  'bordered rounded',
  'bordered-red circle',
  'outline-dash rounded',
  'hr-t hr-b',
  'orange-faded',
  'pink-faded',
  'red-faded',
];

export function Layout() {
  return (
    <>
      {rows.map((types) => (
        <Sample key={types} name={types}>
          <Box types={`${types} gray`}>
            {['uno', 'dos', 'tres'].map((text) => (
              <SText key={text} cls="badge m5">
                {text}
              </SText>
            ))}
          </Box>
        </Sample>
      ))}
      {cards.map((types) => (
        <Box
          key={types}
          types={`${types} pa-spacing`}
          style={cards.indexOf(types) < 3 && styles.card}
        >
          <SText>{types}</SText>
        </Box>
      ))}
      <Sample name="Spacer width={40}, Spacer">
        <Box types="row-top gray">
          <SText cls="badge">a</SText>
          <Spacer width={40} />
          <SText cls="badge">b</SText>
          <Spacer />
          <SText cls="badge">c</SText>
        </Box>
      </Sample>
    </>
  );
}

/**
 * React Native needs a background on a view to draw the shadow around the box itself. For the
 * other cards the style expression gives false, which React Native ignores.
 */
const styles = StyleSheet.create({ card: { backgroundColor: 'white' } });
