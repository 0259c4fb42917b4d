/*
 * Shows the request in the `modalRequest` slot when it is a full-screen page, and nothing
 * otherwise. Its content is loaded lazily inside a boundary, which offers a retry or a way out on
 * failure. Container, content and fault view share one `dismiss`, which empties the slot.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Boundary } from '../../components/basics/Boundary';
import { Box } from '../../components/basics/Box';
import { useEscape } from '../../components/basics/useEscape';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { Fault } from '../../components/lists/Fault';
import { useSelector, useStore } from '../../state/hooks';
import { Lazily, lazy } from '../lazy';
import { dismissal, isPage } from './dismissal';

/** The full-screen page that was raised as a dialog, if there is one. */
export function RaisedPage() {
  const store = useStore();
  const request = useSelector(({ global }) => global.modalRequest);
  const page = isPage(request) ? request : undefined;
  // Made even without a request, because the hook below needs it; for null it does nothing.
  const dismiss = dismissal(store, 'modalRequest', request);
  const load = page?.contentComponent;
  // A new lazy component on each render would remount the content and lose its state, so it is
  // kept until the loader changes.
  const content = useMemo(() => load && lazy(load), [load]);
  // A page without a cross is ended by its content only.
  useEscape(Boolean(page), () => page?.closable && dismiss());
  if (!page) return null;
  return (
    <Boundary
      of={page}
      instead={(retry) => (
        <Box types="white center" style={StyleSheet.absoluteFill}>
          <Fault onRetry={retry} onLeave={dismiss} />
        </Box>
      )}
    >
      <InteractionContainer
        {...page}
        dismiss={dismiss}
        contentComponent={
          content && <Lazily screen={content} {...page.contentProps} dismiss={dismiss} />
        }
      />
    </Boundary>
  );
}
