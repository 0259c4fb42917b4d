import { Image } from 'react-native';
import { Box } from '../components/basics/Box';

/** An empty page for a menu that has none of its own yet. No route shows it. */
export const MenuFakeScreen = () => (
  <Box types="grow center">
    <Image />
  </Box>
);
