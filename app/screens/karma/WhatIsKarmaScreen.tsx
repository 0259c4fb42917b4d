import { Image, StyleSheet } from 'react-native';
import { rankPicture } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { BasicStyles } from '../../theme/basicStyles';
import { TextPage } from './TextPage';

const levels = Array.from({ length: 11 }, (_, level) => level as 0);

export default function WhatIsKarmaScreen() {
  const { navigate } = useNavigation();
  function readMore() {
    analytics.trackEvent(analytics.events.karmaBlog);
    navigate('Webview', {
      title: trans('levelsAndBadges.ranking.karma'),
      url: getFullUrl('blog/karma', true),
    });
  }
  return (
    <TextPage text="levelsAndBadges.ranking.text">
      <LinkButton
        cls="accent semibold center"
        text={trans('levelsAndBadges.ranking.blog')}
        onPress={readMore}
      />
      {levels.map((level) => {
        const { title, text } = titled(`levelsAndBadges.ranking.rank.${level}`);
        return (
          <Box key={level} types="row" style={styles.level}>
            <Image source={rankPicture(level)} style={styles.picture} />
            <Box types="grow">
              <SText cls="semibold">{title}</SText>
              <SText>{text}</SText>
            </Box>
          </Box>
        );
      })}
    </TextPage>
  );
}

const styles = StyleSheet.create({
  level: { gap: 15 },
  picture: BasicStyles.sizeRounded(50),
});
