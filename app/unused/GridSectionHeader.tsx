/*
 * Draws a heading cut to one line, with an optional press target at its right. ListProducts puts
 * it above its row and fills the right side from its own handler.
 */
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { Colors } from '../theme/colors';

/**
 * Label and handler come in one object, so a chevron is never drawn without both being given.
 */
type Props = { title: string; rightButton?: { title: string; onPress: () => void } };

/** The title above a part of a grid, and a way to see all of that part. */
export function GridSectionHeader({ title, rightButton }: Props) {
  return (
    <Box types="row pt-spacing pb10 pl-spacing pr-spacing">
      <SText role="heading" cls="grow size16 regular" numberOfLines={1}>
        {title}
      </SText>
      {rightButton && (
        <Touchable hitSlop={12} onPress={rightButton.onPress}>
          <Box types="row pl-spacing">
            <SText cls="size14 secondary mr5">{rightButton.title}</SText>
            <Icon name="chevron-right" size={14} color={Colors.darkgray} />
          </Box>
        </Touchable>
      )}
    </Box>
  );
}
