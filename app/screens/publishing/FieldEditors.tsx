import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EditorSheet } from '../../components/dialogs/EditorSheet';
import { ModalFullScreen } from '../../components/dialogs/ModalFullScreen';
import { CategorySelector, ConditionSelector } from '../../components/dialogs/Selectors';
import { Writing } from '../../components/forms/Writing';
import { AddressPicker } from '../../components/maps/AddressPicker';
import type { Address, ConditionId } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import type { PublishDraft } from '../../state/publish';
import { Colors } from '../../theme/colors';
import { ofCategory } from './draftRules';
import type { DraftProps } from './useDraft';

export type Field = 'title' | 'description' | 'category' | 'condition' | 'price' | 'location';

interface Props extends DraftProps {
  /** The one that is open. */
  field?: Field;
  dismiss: () => void;
}

/** The pages on which the fields of an item are filled in, one at a time. */
export function FieldEditors({ field, draft, isWish, update, dismiss }: Props) {
  const sheet = (name: Field, title: TextKey) => ({
    visible: field === name,
    dismiss,
    title: trans(title),
    button: trans('publish.ready'),
    onPress: dismiss,
  });
  return (
    <>
      <EditorSheet {...sheet('title', 'publish.menu.nameField')}>
        <Writing
          aria-label={trans('publish.menu.nameField')}
          lines={5}
          maxLength={250}
          value={draft.title}
          onChangeText={(title) => update({ title })}
          // A name has one line, however long.
          blurOnSubmit
          returnKeyType="done"
          onSubmitEditing={dismiss}
        />
      </EditorSheet>
      <EditorSheet {...sheet('description', 'publish.menu.descriptionField')}>
        <Writing
          aria-label={trans('publish.menu.descriptionField')}
          lines={10}
          maxLength={350}
          value={draft.description}
          onChangeText={(description) => update({ description })}
        />
      </EditorSheet>
      <EditorSheet {...sheet('price', 'publish.menu.priceField')}>
        <Writing
          aria-label={trans('publish.menu.priceField')}
          keyboardType="decimal-pad"
          selectTextOnFocus
          maxLength={6}
          value={draft.price}
          onChangeText={(price) => update({ price })}
        />
        <Writing
          autoFocus={false}
          placeholder={trans('publish.menu.priceReasonField')}
          maxLength={30}
          value={draft.priceReason ?? ''}
          onChangeText={(priceReason) => update({ priceReason })}
        />
      </EditorSheet>
      <CategorySelector
        isOne
        visible={field === 'category'}
        selected={{ id: draft.category as number }}
        onSelect={({ id }) => update(ofCategory(id, isWish))}
        onDismiss={dismiss}
      />
      <ConditionSelector
        isOne
        visible={field === 'condition'}
        selected={{ id: draft.condition }}
        onSelect={({ id }) => update({ condition: id as ConditionId })}
        onDismiss={dismiss}
      />
      <PlaceEditor
        visible={field === 'location'}
        dismiss={dismiss}
        address={draft.address}
        onSelect={(address) => update({ address })}
      />
    </>
  );
}

interface PlaceProps {
  visible: boolean;
  dismiss: () => void;
  address: PublishDraft['address'];
  onSelect: (address: Partial<Address>) => void;
}

function PlaceEditor({ visible, dismiss, address, onSelect }: PlaceProps) {
  // The search covers the map, and has a way back of its own.
  const [isSearching, setSearching] = useState(false);
  return (
    <ModalFullScreen
      visible={visible}
      dismiss={isSearching ? undefined : dismiss}
      style={styles.map}
    >
      <AddressPicker
        initialAddress={address}
        onToggleSearchInputLayer={setSearching}
        onSelect={(chosen) => {
          onSelect(chosen);
          dismiss();
        }}
      />
    </ModalFullScreen>
  );
}

const styles = StyleSheet.create({ map: { backgroundColor: Colors.white } });
