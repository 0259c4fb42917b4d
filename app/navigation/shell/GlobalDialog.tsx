/*
 * Draws one dialog at a time from the store's `global` slots, passing over full-screen pages. The
 * slot is the only state: closing a dialog empties it, and the selector then finds the next one
 * that waits. A `modalRequest` gets the answers of `Answers`; the other sources get a single
 * closing button.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { Modal } from '../../components/dialogs/Modal';
import { type Confirmation, type ModalContent, perform } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { useSelector, useStore } from '../../state/hooks';
import { toScreen } from '../../theme/designStyle';
import { dismissal, isPage, type Source, sources } from './dismissal';

/**
 * `info` and `modalRequest` have no entry, so without a title of their own they show none.
 */
const titles: { [Name in Source]?: string } = {
  error: trans('modal.title.error'),
  success: trans('modal.title.success'),
};

/** Shows the most urgent message or question; the others wait until it is closed. */
export function GlobalDialog() {
  const store = useStore();
  // `sources` is in order of urgency. With both `error` and `info` set this gives 'error', and
  // 'info' once the error has been cleaned.
  const source = useSelector(({ global: dialogs }) =>
    sources.find((name) => dialogs[name] && !isPage(dialogs[name])),
  );
  const dialog = useSelector((state) => source && state.global[source]);
  // Pages were already passed over above; the repeated test narrows the type for the fields read
  // below.
  if (!source || !dialog || isPage(dialog)) return null;

  const dismiss = dismissal(store, source, dialog);
  const { resizeMode, ...imageStyle } = toScreen(dialog.imageStyle);
  // `hideClose` only keeps `dismiss` from the Modal itself; the buttons inside still close the
  // dialog. An empty title falls back to the one of its source too.
  return (
    <Modal
      visible
      dismiss={dialog.hideClose ? undefined : dismiss}
      image={dialog.image}
      imageStyle={imageStyle}
      resizeMode={resizeMode}
      title={dialog.title || titles[source]}
      titleStyle={dialog.titleStyle}
      text={dialog.text}
      textStyle={dialog.textStyle}
      subText={dialog.subText}
      subTextStyle={dialog.subTextStyle}
    >
      {source === 'modalRequest' ? (
        <Answers request={dialog} dismiss={dismiss} />
      ) : (
        <RoundButton
          types="pb0"
          text={(dialog as ModalContent).button ?? trans('modal.closeBtn')}
          onPress={dismiss}
        />
      )}
    </Modal>
  );
}

/** Yes and no side by side, or a button over a link that declines. */
function Answers({ request, dismiss }: { request: Confirmation; dismiss: () => void }) {
  const { dispatch } = useStore();
  const { okText, cancelText, hideCancel, secondary, action, cancel } = request;
  function confirm() {
    // The slot is emptied before the action runs, so a new request that the action raises isn't
    // wiped. This goes around `dismiss`, so the request's `callback` isn't performed here.
    dispatch(global.cleanModalRequest());
    perform(dispatch, action);
  }
  // If `cancel` puts another request in the slot, `dismiss` finds a different object there and
  // leaves it standing.
  function decline() {
    perform(dispatch, cancel);
    dismiss();
  }
  if (secondary) {
    return (
      <>
        <RoundButton text={okText ?? ''} onPress={confirm} />
        <LinkButton cls="text" text={cancelText ?? ''} onPress={decline} style={styles.link} />
      </>
    );
  }
  return (
    <Box types="row" style={styles.answers}>
      {!hideCancel && (
        <Box types="grow">
          <RoundButton
            types="stretch outline pb0"
            text={cancelText ?? trans('no').toUpperCase()}
            onPress={dismiss}
          />
        </Box>
      )}
      <Box types="grow">
        <RoundButton
          types="stretch pb0"
          text={okText ?? trans('yes').toUpperCase()}
          onPress={confirm}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  answers: { alignSelf: 'stretch', gap: 10 },
  link: { marginBottom: 0 },
});
