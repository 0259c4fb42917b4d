/*
 * Shows a group's picture, name, description and, for a new group, the choice between private and
 * public. No edit is kept here: a change goes up through onChange as a partial body and comes back
 * merged in draft. The one state of the form is which text is open, and that mounts a sheet with
 * its own typed copy, which reaches the draft when the sheet's button is pressed. Whoever isn't
 * the administrator gets the same sheet to read only.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../components/basics/Card';
import { SText } from '../../components/basics/SText';
import { EditorSheet } from '../../components/dialogs/EditorSheet';
import { ImageUploader } from '../../components/forms/ImageUploader';
import { RadioButtonItem } from '../../components/forms/RadioButtonItem';
import { Writing } from '../../components/forms/Writing';
import { CardRows } from '../../components/lists/CardRows';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import type { GroupBody } from '../../core/records';
import { trans } from '../../core/texts/trans';
import type { OpenGroup } from '../../state/group';
import { Metrics } from '../../theme/metrics';

/**
 * The values also make up the translation keys, such as groups.group.type.private.label, and their
 * order is that of the radio buttons.
 */
const GROUP_TYPE = { PRIVATE: 'private', PUBLIC: 'public' } as const;

/**
 * A key is at once a field of the draft, the end of a translation key and, by its order, the place
 * of its row. What stands beside placeholder goes to Writing as props.
 */
const texts = {
  name: { placeholder: 'groups.group.namePlaceholder', maxLength: 250, lines: 5 },
  description: { placeholder: 'groups.group.descriptionPlaceholder', maxLength: 350, lines: 10 },
} as const;
type TextName = keyof typeof texts;

interface Props {
  group: OpenGroup;
  /** The group as it is after the member's changes. */
  draft: GroupBody;
  /**
   * Gets just the fields that changed, such as { private: true }, so the caller has to merge them
   * into what it holds.
   */
  onChange: (change: Partial<GroupBody>) => void;
  /** Whether it is private can't be changed later. */
  isNew: boolean;
  /**
   * Used when the picture is tapped, and passed on only while the member's status is accepted.
   */
  onSeeItems: () => void;
}

/** What a group tells of itself. Only its administrator changes that. */
export function GroupForm({ group, draft, onChange, isNew, onSeeItems }: Props) {
  // Undefined while no sheet is open. It holds the name and not the text, so the sheet takes its
  // text from the current draft.
  const [open, setOpen] = useState<TextName>();
  const { isMine } = group;
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <ImageUploader
          image={draft.photo ?? group.image}
          onChange={isMine ? (photo) => onChange({ photo }) : undefined}
          onClick={group.status === 'accepted' ? onSeeItems : undefined}
          uploadText={isMine ? undefined : trans('groups.group.uploadText')}
        />
        <CardRows inset={baseSpacing}>
          {(Object.keys(texts) as TextName[]).map((name) => (
            <ListItemV2
              key={name}
              noWrapperStyle
              title={trans(`groups.group.${name}`)}
              text={draft[name]}
              onPress={() => setOpen(name)}
            />
          ))}
        </CardRows>
        {isNew && (
          <View role="radiogroup" aria-label={trans('groups.group.type.label')}>
            <SText cls="semibold" style={styles.title}>
              {trans('groups.group.type.label')}
            </SText>
            <Card style={styles.types}>
              {Object.values(GROUP_TYPE).map((type) => (
                <RadioButtonItem
                  key={type}
                  label={trans(`groups.group.type.${type}.label`)}
                  helper={trans(`groups.group.type.${type}.helper`)}
                  isSelected={draft.private === (type === GROUP_TYPE.PRIVATE)}
                  onPress={() => onChange({ private: type === GROUP_TYPE.PRIVATE })}
                />
              ))}
            </Card>
            <SText cls="size12 secondary" style={styles.comment}>
              {trans('groups.group.type.helper')}
            </SText>
          </View>
        )}
      </ScrollView>
      {open && (
        <TextSheet
          name={open}
          text={draft[open]}
          onReady={isMine ? (text) => onChange({ [open]: text }) : undefined}
          dismiss={() => setOpen(undefined)}
        />
      )}
    </>
  );
}

interface TextSheetProps {
  name: TextName;
  text: string;
  /** Is given the new text; without it the old one can only be read. */
  onReady?: (text: string) => void;
  dismiss: () => void;
}
function TextSheet({ name, text, onReady, dismiss }: TextSheetProps) {
  // Takes the text once, on mounting. That is enough because closing unmounts the sheet, and it
  // also means that dismissing without the button drops what was typed.
  const [typed, setTyped] = useState(text);
  // The placeholder serves as the sheet's title, so it is kept from Writing. For the name, the
  // rest is a maxLength of 250 and 5 lines.
  const { placeholder, ...field } = texts[name];
  // Passes the text on as it was typed, even if blank. A blank name is refused later, when
  // GroupScreen confirms the draft.
  function end() {
    onReady?.(typed);
    dismiss();
  }
  return (
    <EditorSheet
      visible
      dismiss={dismiss}
      title={trans(onReady ? placeholder : `groups.group.${name}`)}
      button={onReady && trans('groups.group.ready')}
      onPress={end}
    >
      <Writing
        {...field}
        aria-label={trans(`groups.group.${name}`)}
        readOnly={!onReady}
        value={typed}
        onChangeText={setTyped}
      />
    </EditorSheet>
  );
}

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has run.
 */
const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { padding: baseSpacing },
  title: { marginTop: 20, marginBottom: 10 },
  types: { padding: baseSpacing, paddingBottom: 0 },
  comment: { marginTop: 12 },
});
