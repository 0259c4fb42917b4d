import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '../../components/basics/Card';
import { SText } from '../../components/basics/SText';
import { MapProduct } from '../../components/maps/MapProduct';
import { trans } from '../../core/texts/trans';
import type { ScreenProps } from '../../navigation/screen';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { NoMember } from './NoMember';
import { useMember } from './useMember';

/** What professional members tell of their work, and where to find them. */
export default function ProfessionalInfoScreen({ params }: ScreenProps<'ProfessionalInfo'>) {
  const found = useMember({ id: params.profileId });
  const { member } = found;
  if (!member) return <NoMember {...found} />;
  const { metadata, address } = member;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
      {metadata.map(({ title, description }) => (
        <Card key={title} style={styles.card}>
          <SText role="heading" cls="size18 semibold">
            {title}
          </SText>
          <SText cls="secondary">{description}</SText>
        </Card>
      ))}
      {address && (
        <Card style={styles.card}>
          <SText role="heading" cls="size18 semibold">
            {trans('profile.addressLabel')}
          </SText>
          <SText cls="secondary">{address.name}</SText>
          <MapProduct
            coords={{ latitude: address.lat, longitude: address.lng, address: '', exact: true }}
            width={mapWidth}
            height={Metrics.scale.vertical(200)}
            style={styles.map}
          />
        </Card>
      )}
    </ScrollView>
  );
}

const { baseSpacing } = Metrics.grid;
const mapWidth = Metrics.screenWidth - 4 * baseSpacing;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  cards: { gap: 12, padding: baseSpacing },
  card: { gap: 6, padding: baseSpacing },
  map: { marginTop: 6, borderRadius: 10, overflow: 'hidden' },
});
