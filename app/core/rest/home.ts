import type { Id, ServerDialog } from '../records';
import { getRecord, post } from './endpoint';

export const home = {
  /** Mostly there is none. */
  getParametricModal: getRecord<void, ServerDialog>('/api/cms/modals'),
  notifyShowedModal: post<Id>('/api/cms/modals/:id'),
};
