import { useState } from 'react';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { RadioButtonItem } from '../components/forms/RadioButtonItem';
import type { Id } from '../core/records';
import { trans } from '../core/texts/trans';
import { Colors } from '../theme/colors';

type Props<Choice extends Id> = {
  label: string;
  options: readonly { id: Choice; label: string; helper?: string }[];
  /** The id of the option chosen. */
  value?: Choice;
  onChange?: (id: Choice) => void;
  /** Shows only what is chosen. */
  disabled?: boolean;
  /** The helpers are folded away until they are asked for. */
  withCollapsibleHelpers?: boolean;
};

/** A choice of one among a few options. */
export function RadioButton<Choice extends Id>({
  label,
  options,
  value,
  onChange,
  disabled = false,
  withCollapsibleHelpers = false,
}: Props<Choice>) {
  const [collapsedHelpers, setCollapsed] = useState(withCollapsibleHelpers);
  const chosen = options.find(({ id }) => id === value);
  return (
    <Box types={`pa-spacing ${disabled ? '' : 'pb0'}`}>
      <Box types="row stretch align-center">
        <SText cls="size16 mb5 grow" numberOfLines={1}>
          {label}
        </SText>
        {withCollapsibleHelpers && (
          <Touchable
            aria-label={trans('spoken.help')}
            aria-expanded={!collapsedHelpers}
            hitSlop={10}
            onPress={() => setCollapsed(!collapsedHelpers)}
          >
            <Icon
              name={collapsedHelpers ? 'add-circle' : 'remove-circle-outline'}
              size={25}
              color={Colors.darkgray}
            />
          </Touchable>
        )}
      </Box>
      {disabled ? (
        chosen && <SText cls="size14 secondary">{chosen.label}</SText>
      ) : (
        <Box types="pt-spacing" role="radiogroup" aria-label={label}>
          {options.map((option) => (
            <RadioButtonItem
              key={option.id}
              {...option}
              isSelected={option === chosen}
              collapsedHelper={withCollapsibleHelpers && collapsedHelpers}
              onPress={() => onChange?.(option.id)}
            />
          ))}
        </Box>
      )}
    </Box>
  );
}
