/*
 * Shows what represents a member: avatars with and without rank, karma levels, thanks badges, chat
 * balloons, ratings and score rings. Most samples come from mapping short lists of values, so a
 * case is added by extending a list. The one piece of state is mark, shared by the editable rating
 * and the points input, so changing either also changes the other.
 */
import { useState } from 'react';
import Images from '../../../app/assets/images';
import { Box } from '../../../app/components/basics/Box';
import { Avatar } from '../../../app/components/members/Avatar';
import { BadgeSmallThanks, BadgeThanks } from '../../../app/components/members/BadgeThanks';
import { Balloon } from '../../../app/components/members/Balloon';
import { KarmaLevel } from '../../../app/components/members/KarmaLevel';
import { Rating } from '../../../app/components/members/Rating';
import { RatingEditable } from '../../../app/components/members/RatingEditable';
import { Colors } from '../../../app/theme/colors';
import { Metrics } from '../../../app/theme/metrics';
import { Badge } from '../../../app/unused/Badge';
import { InputPoints } from '../../../app/unused/InputPoints';
import { DimensionRing, ImpactRing, ScoreRing } from '../../../app/unused/Rings';
import { faces } from './photos';
import { Sample } from './Sample';

/**
 * The first face serves for all the avatars, so that they differ only in their types.
 */
const [face] = faces;
/**
 * The empty string is a case too: the avatar with no type words. The entries are also React keys
 * and are joined into the sample's title, where the empty one leaves two commas in a row.
 */
const avatars = ['product-glance', '', 'wish', 'big', 'home', 'user-glance', 'user', 'profile'];
/**
 * Read from the enabled thanks images, so a badge added there appears here by itself. Object.keys
 * returns plain strings, hence the cast. The position sets the quantity, at * 5, so the badges
 * show 0, 5, 10 and so on, and the first one covers a quantity of zero.
 */
const names = Object.keys(Images.thanks.enabled) as (keyof typeof Images.thanks.enabled)[];
/**
 * Long enough to need several lines in a balloon, with an emoji and accents among the letters.
 */
const long =
  '¡Hola! 😀 Me vendría genial para el piso nuevo, que está vacío del todo. Puedo pasar a por ella cuando quieras.';
const nothing = () => {};

export function Members() {
  // The points input hands over text, which Number turns into this value: "12" becomes 12, and
  // clearing the field gives 0. The rating passes its number straight to setMark.
  const [mark, setMark] = useState(3);
  // Each karma row repeats the same ten levels at another size. The size goes through
  // Metrics.scale.horizontal first, so 22, 26 and 34 are design sizes and not the final widths.
  // The levels skip some numbers, and they are the keys, so each may stand only once in the list.
  return (
    <>
      <Sample name={avatars.join(', ')}>
        <Box types="row-top wrap" style={{ gap: 5 }}>
          {avatars.map((types) => (
            <Avatar key={types} types={types} image={face} />
          ))}
        </Box>
      </Sample>
      <Sample name="rank; profile bottom, withItem, home bottom-small; disabled; no image">
        <Box types="row-top wrap" style={{ gap: 10 }}>
          <Avatar types="user-glance" image={face} rank={3} />
          <Avatar types="profile bottom" image={face} rank={10} onPressBadge={nothing} />
          <Avatar types="withItem" image={face} rank={0} />
          <Avatar types="home bottom-small" image={face} rank={7} />
          <Avatar types="big" image={face} rank={4} disabled />
          <Avatar types="big" />
        </Box>
      </Sample>
      <Sample name="KarmaLevel across={22}, {26}, {34}">
        {[22, 26, 34].map((across) => (
          <Box key={across} types="row-top gray">
            {[0, 1, 3, 4, 6, 7, 8, 9, 10, 14].map((level) => (
              <KarmaLevel key={level} level={level} across={Metrics.scale.horizontal(across)} />
            ))}
          </Box>
        ))}
      </Sample>
      <Sample name="BadgeThanks quantity; selected; small; BadgeSmallThanks">
        <Box types="row-top wrap">
          {names.map((name, at) => (
            <BadgeThanks key={name} name={name} quantity={at * 5} />
          ))}
          <BadgeThanks name="fire" selected />
          <BadgeThanks name="fire" small types="mr5" />
          <BadgeSmallThanks name="target" quantity={2} types="mr20" />
          <BadgeSmallThanks name="diamond" small types="mr5" />
          <BadgeSmallThanks name="glasses" verySmall />
        </Box>
      </Sample>
      <Box types="gray pt10 pb10 mh-minus-spacing">
        <Balloon direction text={long} />
        <Balloon text="¡Claro! Es tuya." />
      </Box>
      {[0, 3.5, 4.2, 5].map((value) => (
        <Rating key={value} value={value} />
      ))}
      <Rating value={2.5} iconWidth={30} iconMargin={2} />
      <RatingEditable value={mark} onValueChange={setMark} />
      <Sample name="For screens to come: Badge, InputPoints, rings">
        <Box types="row-top wrap" style={{ gap: 15 }}>
          <Badge name="generosity" level={3} />
          <Badge name="impact" level={0} />
          <InputPoints
            aria-label="Llaves"
            value={mark}
            onChange={(text) => setMark(Number(text))}
          />
          <DimensionRing value={0.75} color={Colors.orange} />
          <ImpactRing impact={12} total={40} />
          <ScoreRing score={82} caption="puntos" impact={0.8} discount={0.5} complexity={1} />
          <ScoreRing score={40} caption="puntos" impact={0.3} complexity={0} />
        </Box>
      </Sample>
    </>
  );
}
