import { Box } from '../components/basics/Box';
import { SText } from '../components/basics/SText';

/** A note under the fields of a form. */
export function FormComment({ text }: { text: string }) {
  return (
    <Box types="pa-spacing">
      <SText cls="size12 secondary">{text}</SText>
    </Box>
  );
}
