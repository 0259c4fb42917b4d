import type { Id, ServerDialog } from '../records';
import { get, post } from './endpoint';

export const home = {
  getParametricModal: get<void, ServerDialog>('/api/cms/modals'),
  notifyShowedModal: post<Id>('/api/cms/modals/:id'),
};
