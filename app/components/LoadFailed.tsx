import { trans } from '../core/texts/trans';
import { NoResults } from './NoResults';

/** Stands where something could not be loaded. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <NoResults
    transparent
    image="error"
    title={trans('error.unknown.title')}
    text={trans('error.unknown.text')}
    textStyle="center"
    btnOk={trans('system.unavailable.button')}
    action={onRetry}
  />
);
