import type { Confirmation } from '../../core/dialogs/dialog';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';

/** Raised with `global.modalRequest`: its button is the only way out. */
const limit = (group: 'bid.errors.availableBalance' | 'givePoints.errors.availableBalance') =>
  ({
    ...titled(group),
    titleStyle: 'size22',
    okText: trans(`${group}.okText`),
    hideCancel: true,
    hideClose: true,
  }) satisfies Confirmation;

/** What was done or is good to know, raised with `global.info`. */
export const infoModals = {
  PRODUCT_REPORTED: { ...titled('product.showReportSuccessModal'), textStyle: 'black' },
  WISH_REPORTED: { ...titled('wish.showReportSuccessModal'), textStyle: 'black' },
  PRODUCT_FLAG_AS_INCOMPLETE: titled('product.showFlagAsIncompleteSuccessModal'),
  BID_LIMIT_POINTS: limit('bid.errors.availableBalance'),
  GIVE_LIMIT_POINTS: limit('givePoints.errors.availableBalance'),
  HELP_PUBLISH_WISH: {
    ...titled('publish.helpWish'),
    titleStyle: 'size22',
    button: trans('publish.helpWish.btnOk'),
  },
  REPORT_USER: titled('profile.actions.showReportSuccessModal'),
  SERVER_PRO: titled('modal.server'),
};
