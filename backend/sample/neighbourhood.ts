import { newMember } from '../signIn';
import { State } from '../state';

export function neighbourhood(): State {
  const state = new State();
  newMember(state, { fullname: 'Lucía Romero', email: 'lucia@yorbel.test', password: 'yorbel123' });
  return state;
}
