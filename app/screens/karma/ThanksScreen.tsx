/*
 * Lists the thanks badges in two columns, each a picture with its text, inside the frame of
 * TextPage.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { BadgeThanks } from '../../components/members/BadgeThanks';
import { trans } from '../../core/texts/trans';
import { TextPage } from './TextPage';

/**
 * The order here is the order on the page. Each name picks both picture and text, and as const
 * keeps the names literal so that the text keys can be checked.
 */
const badges = ['target', 'lightning', 'fire', 'diamond', 'glasses', 'lifeguard'] as const;

/** What members thank each other with. */
export default function ThanksScreen() {
  return (
    <TextPage text="levelsAndBadges.thanks.text">
      <Box types="row-top wrap" style={styles.badges}>
        {badges.map((name) => (
          <Box key={name} types="row" style={styles.badge}>
            <BadgeThanks name={name} style={styles.picture} />
            <SText aria-hidden cls="grow size14">
              {trans(`levelsAndBadges.thanks.${name}`)}
            </SText>
          </Box>
        ))}
      </Box>
    </TextPage>
  );
}

/**
 * Two halves fill a row exactly, so the space between columns is padding inside the badge: a
 * column gap would push the second one onto the next row.
 */
const styles = StyleSheet.create({
  badges: { rowGap: 10 },
  badge: { width: '50%', paddingRight: 5 },
  picture: { marginLeft: -10 },
});
