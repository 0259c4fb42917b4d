import { RoundButton } from '../../components/basics/RoundButton';
import { useEscape } from '../../components/basics/useEscape';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import type { InteractionContents, InteractionPage } from '../../core/dialogs/dialog';
import { trans } from '../../core/texts/trans';
import { useSelector, useStore } from '../../state/hooks';
import { Lazily, type LazyScreen } from '../lazy';
import { dismissal, isPage } from './dismissal';

/** What fills a raised page is given the page itself, and `dismiss` to end it. */
export type ContentProps<Name extends keyof InteractionContents> = Extract<
  InteractionPage,
  { contentComponent: Name }
> & { dismiss: () => void };

/** The content of each raised page. */
export type DialogContents = {
  [Name in keyof InteractionContents]?: LazyScreen<ContentProps<Name>>;
};

/** The full-screen page that was raised as a dialog, if there is one. */
export function RaisedPage({ contents }: { contents: DialogContents }) {
  const store = useStore();
  const request = useSelector(({ global }) => global.modalRequest);
  const page = isPage(request) ? request : undefined;
  const dismiss = dismissal(store, 'modalRequest', request);
  // A page without a cross is ended by its content only.
  useEscape(Boolean(page), () => page?.closable && dismiss());
  if (!page) return null;

  const { contentComponent, ...layout } = page;
  const props = { ...page, dismiss };
  const content = contentComponent && (contents[contentComponent] as LazyScreen<typeof props>);
  return (
    <InteractionContainer
      {...layout}
      dismiss={dismiss}
      contentComponent={
        content ? (
          <Lazily screen={content} {...props} />
        ) : (
          contentComponent && <Unbuilt {...props} />
        )
      }
    />
  );
}

/** Stands for a content that isn't there yet, and leads on all the same. */
function Unbuilt({ dismiss, endCallback }: InteractionPage & { dismiss: () => void }) {
  function end() {
    dismiss();
    endCallback?.();
  }
  return <RoundButton text={trans('continue')} onPress={end} />;
}
