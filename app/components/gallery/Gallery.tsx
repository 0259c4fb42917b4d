import { ScrollView } from 'react-native';
import { RoundButton } from '../RoundButton';
import { SText } from '../SText';

export function Gallery() {
  return (
    <ScrollView>
      <SText cls="title">Hola</SText>
      <RoundButton text="Publicar regalo" onPress={() => {}} />
    </ScrollView>
  );
}
