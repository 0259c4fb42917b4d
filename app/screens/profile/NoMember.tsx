import { Loading } from '../../components/basics/Loading';
import { Missing } from '../../components/dialogs/Missing';
import { LoadFailed } from '../../components/lists/LoadFailed';

interface Props {
  isLoading: boolean;
  isGone: boolean;
  load: () => void;
}

/** Stands where the page of a member has nobody to show: not yet, not this time, or no more. */
export function NoMember({ isLoading, isGone, load }: Props) {
  if (isGone) return <Missing type="profile" />;
  return isLoading ? <Loading active opacity={1} /> : <LoadFailed onRetry={load} />;
}
