import { config } from '../core/config';
import { run } from '../core/kit/runner';
import { navigate } from '../core/navigator/navigator';
import system from '../core/system';
import navigation from '../state/navigation';
import wizard from '../state/wizard';
import { type Phone, withWorkers } from './testing';
import { wizardWorkers } from './wizard';

const { next, signIn } = withWorkers(wizardWorkers);
const path = '/api/wizard/requirements';
const steps = (list: string[], content = {}) => next({ path, body: { list, content } });
const opened = (phone: Phone) => phone.sent(navigate).map(({ routeName }) => routeName);

test('leads through the steps and then home', async () => {
  const member = await signIn('lucia@yorbel.test');
  await steps(['TUTORIAL', 'MOTIVATION', 'PUBLISH_PRODUCT', 'ADDRESS'], { MOTIVATION: [] });
  await member.run(wizard.init('signup'));
  for (let step = 0; step < 4; step += 1) await member.run(wizard.navigateToNextIfNeeded());
  expect(opened(member)).toEqual(['WizardTutorial', 'WizardMotivation', 'WizardUpdateAddress']);
  expect(member.sent(navigation.publishProduct)).toHaveLength(1);
  expect(member.sent(navigation.home)).toHaveLength(1);
  expect(member.sent(system.fireInitialActionsIfIsLogged)).toHaveLength(1);
  expect(member.sent(system.initFirstSession)).toEqual([]);
});

test('a step can lead out of it', async () => {
  const member = await signIn('lucia@yorbel.test');
  await steps(['PUBLISH', 'SUCCESS']);
  await member.run(wizard.init());
  await member.run(wizard.finish({ routeName: 'DiscoverProducts' }));
  expect(opened(member)).toEqual(['WizardPublish', 'DiscoverProducts']);
  expect(member.state().wizard.requirements).toEqual([]);
});

test('without anything to go through the first session starts, once', async () => {
  const member = await signIn('lucia@yorbel.test');
  const started = () => member.sent(system.initFirstSession).length;
  await next({ path, body: {} });
  await member.run(wizard.init());
  await next({ path, status: 500 });
  await member.run(wizard.init());
  expect(started()).toBe(2);

  const { onboarding } = config.settings;
  onboarding.enable = false;
  await member.run(wizard.init());
  onboarding.enable = true;
  expect(started()).toBe(3);

  await next({ path, body: { list: ['SUCCESS'], content: {} }, times: 2 });
  run(member.dispatch, wizard.init());
  await member.run(wizard.init());
  expect(started()).toBe(3);
});
