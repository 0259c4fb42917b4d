import { StyleSheet, View } from 'react-native';

/** Tells screen readers which page this is, where others see it without a title. */
export const SpokenHeading = ({ text }: { text: string }) => (
  <View accessible role="heading" aria-label={text} style={styles.unseen} />
);

// Without a size there would be nothing to stop at.
const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1 } });
