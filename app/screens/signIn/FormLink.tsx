import type { ComponentProps } from 'react';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';

/** A link at the right, under the field it belongs to. A touch beside its text does nothing. */
export const FormLink = (props: Omit<ComponentProps<typeof LinkButton>, 'cls'>) => (
  <Box types="row push-right">
    <LinkButton cls="size14 accent" {...props} />
  </Box>
);
