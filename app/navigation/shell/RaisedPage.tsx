import { type ElementType, Suspense } from 'react';
import { useSelector, useStore } from 'react-redux';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { Loading } from '../../components/Loading';
import { RoundButton } from '../../components/RoundButton';
import { useEscape } from '../../components/useEscape';
import type { InteractionContents, InteractionPage } from '../../core/dialogs/dialog';
import { trans } from '../../core/texts/trans';
import type { RootState } from '../../state/root';
import { dismissal, isPage } from './dismissal';

/** What fills a raised page is given the page itself, and `dismiss` to end it. */
export type ContentProps<Name extends keyof InteractionContents> = Extract<
  InteractionPage,
  { contentComponent: Name }
> & { dismiss: () => void };

/** The content of each raised page. */
export type DialogContents = {
  [Name in keyof InteractionContents]?: ElementType<ContentProps<Name>>;
};

/** The full-screen page that was raised as a dialog, if there is one. */
export function RaisedPage({ contents }: { contents: DialogContents }) {
  const store = useStore<RootState>();
  const request = useSelector(({ global }: RootState) => global.modalRequest);
  const page = isPage(request) ? request : undefined;
  const dismiss = dismissal(store, 'modalRequest', request);
  // A page without a cross is ended by its content only.
  useEscape(Boolean(page), () => page?.closable && dismiss());
  if (!page) return null;

  const { contentComponent, ...layout } = page;
  const Content: ElementType = (contentComponent && contents[contentComponent]) || Unbuilt;
  return (
    <InteractionContainer
      {...layout}
      dismiss={dismiss}
      contentComponent={
        contentComponent && (
          <Suspense fallback={<Loading active />}>
            <Content {...page} dismiss={dismiss} />
          </Suspense>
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
