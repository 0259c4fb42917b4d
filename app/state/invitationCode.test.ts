import invitationCode, { initialState, reducer } from './invitationCode';

const banned = [
  invitationCode.increment(),
  invitationCode.increment(),
  invitationCode.setBanned(1000),
].reduce(reducer, { ...initialState, code: 'OLD' });

test('forgetting the code keeps the count and the ban', () => {
  expect(reducer(banned, invitationCode.clean())).toEqual({
    ...initialState,
    tries: 2,
    bannedUntil: 1000,
  });
});

test('a confirmed code lifts both', () => {
  expect(reducer(banned, invitationCode.save('NEW'))).toEqual({ ...initialState, code: 'NEW' });
});
