import { Image, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';

/** Fills the tab under the round button: nobody gets there by a touch. */
export default function PublishFakeScreen() {
  return (
    <View style={styles.page}>
      <Image source={Images.tutorials.publish} resizeMode="contain" style={styles.image} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  image: { width: '60%', height: '40%' },
});
