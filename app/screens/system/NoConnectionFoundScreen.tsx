/*
 * Tells the member that there is no connection, and leaves it to withConnectivity to navigate once
 * there is one again.
 */
import { withConnectivity } from '../../components/basics/withConnectivity';
import { trans } from '../../core/texts/trans';
import { SystemPage } from './SystemPage';

const NoConnection = () => (
  <SystemPage
    title={trans('system.noConnectionFound.title')}
    subTitle={trans('system.noConnectionFound.subTitle')}
  />
);
export default withConnectivity({ excludeFooter: true, navigateOnConnect: true })(NoConnection);
