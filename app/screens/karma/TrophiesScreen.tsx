import { Image, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { titled } from '../../core/texts/titled';
import { Metrics } from '../../theme/metrics';
import { TextPage } from './TextPage';

const families = [
  { name: 'generosity', picture: Images.badgesGenerosity },
  { name: 'sustainability', picture: Images.badgesSustainability },
  { name: 'impact', picture: Images.badgesImpact },
] as const;

/** What members get for what they have done in all. */
export default function TrophiesScreen() {
  return (
    <TextPage text="levelsAndBadges.trophies.text">
      {families.map(({ name, picture }) => {
        const { title, text } = titled(`levelsAndBadges.trophies.${name}`);
        return (
          <Box key={name} types="hr-t align-center" style={styles.family}>
            <SText role="heading" cls="size14 semibold self-left">
              {title}
            </SText>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            <SText>{text}</SText>
          </Box>
        );
      })}
    </TextPage>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  family: { gap: 10, paddingTop: Metrics.grid.baseSpacing },
  picture: { width: horizontal(300), height: horizontal(90) },
});
