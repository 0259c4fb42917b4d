import type { WizardContent } from '../records';
import { get } from './endpoint';

export const wizard = {
  requirements: get<
    { appVersion: string; from?: string },
    { list: string[]; content: WizardContent }
  >('/api/wizard/requirements'),
};
