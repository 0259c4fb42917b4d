import { trans } from '../../core/texts/trans';
import { NoResults } from './NoResults';

interface Props {
  title?: string;
  text?: string;
  onRetry: () => void;
  onLeave?: () => void;
  /** What the way out is called. */
  leave?: string;
}

/** Stands where something went wrong, with what the member can do about it. */
export const Fault = ({
  title = trans('error.unknown.title'),
  text = trans('error.unknown.text'),
  onRetry,
  onLeave,
  leave = trans('back'),
}: Props) => (
  <NoResults
    transparent
    image="error"
    height={110}
    title={title}
    text={text}
    btnOk={trans('system.unavailable.button')}
    action={onRetry}
    btnDismiss={onLeave && leave}
    dismiss={onLeave}
  />
);
