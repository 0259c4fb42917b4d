import system from '../core/system';
import type { RootState } from '../state/root';
import { systemWorkers } from './system';
import { withWorkers } from './testing';

const { startPhone } = withWorkers(systemWorkers);

test("the next member finds nothing but the phone's own", async () => {
  const fresh = Object.entries((await startPhone()).state());
  const used = fresh.map(([name, slice]) => [name, { ...slice, street: 'Calle del Olmo, 7' }]);
  const phone = await startPhone(Object.fromEntries(used) as Partial<RootState>);
  await phone.run(system.cleanStore());
  const kept = Object.entries(phone.state()).filter(([, slice]) => 'street' in slice);
  expect(kept.map(([name]) => name).sort()).toEqual([
    'codePush',
    'events',
    'flags',
    'global',
    'invitationCode',
    'loading',
    'navigation',
    'navigator',
    'routeName',
    'system',
  ]);
});
