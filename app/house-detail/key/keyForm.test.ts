/*
 * Checks a changed key form against the stored key "DCFB001" and expects the message of the first
 * rule that fails, or none.
 */
import { firstFault } from '../../widgets/forms/checks';
import { checksFor, type KeyForm, keyFormOf } from './keyForm';

it('refuses a remark that hasn’t changed', () => {
  const start = keyFormOf('KEY', 'DCFB001');
  const faultOf = (part: Partial<KeyForm>) => firstFault(checksFor(start), { ...start, ...part });
  expect(faultOf({ keyTypeEnum: 'PASSWORD' })).toBe('钥匙备注信息不能为空');
  expect(faultOf({})).toBe('内容没有改动，不可提交');
  expect(faultOf({ keyTypeEnum: 'PASSWORD', KEY: '', PASSWORD: 'DCFB001' })).toBe('内容没有改动，不可提交');
  // Two spaces aren't empty and differ from the stored remark, so the trimming rule has to catch
  // them.
  expect(faultOf({ KEY: '  ', PASSWORD: '' })).toBe('不可为空');
  expect(faultOf({ KEY: ' DCFB002', PASSWORD: '' })).toBeUndefined();
});
