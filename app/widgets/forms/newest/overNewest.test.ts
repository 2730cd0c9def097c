/*
 * Checks that a broker's changes go into a newer record as whole steps, and that an undone value
 * replaces only his own unanswered one.
 */
import { overNewest } from './overNewest';

const given = { agentId: '1', company: '启明', remark: '' };

it('keeps a person together with his company, even if the company is the same as before', () => {
  const own = { agentId: '2', company: '启明' };
  const entered = { form: { ...given, ...own }, given, entered: [own] };
  expect(overNewest({ ...given, agentId: '3', company: '远汀' }, entered)).toMatchObject(own);
});

it('undoes what an unanswered save has stored, but nothing that somebody else has written', () => {
  const entered = { form: given, given, entered: [{ remark: '' }], sent: { ...given, remark: '急' } };
  // The stored 急 equals what was sent, so emptying it counts as a change; 月底前入驻 doesn't.
  expect(overNewest({ ...given, remark: '急' }, entered).remark).toBe('');
  expect(overNewest({ ...given, remark: '月底前入驻' }, entered).remark).toBe('月底前入驻');
});
