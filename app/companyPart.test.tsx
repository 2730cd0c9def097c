import { companyPart } from './testing/companyPart';

import { waitFor } from '@testing-library/react-native';

import { httpSetup } from './core/http/client';
import { resumeSession } from './core/session/session';
import { setConfigParams } from './start-up/environment';
import { practiceOffice } from './testing/practiceOffice';

it('signs the phone in after a restart, although push messages never get their id', async () => {
  const office = practiceOffice();
  setConfigParams();
  httpSetup.initInterceptors();
  const managerSid = await office.sessionOf('13800000001');
  httpSetup.setup({ managerSid });

  await resumeSession();
  await waitFor(() => expect(companyPart.lastParam('login')).toBeDefined());
  expect(companyPart.lastParam('login')).toMatchObject({
    userInfo: { id: '1001', imeiCode: 'PHONE-1', managerSid, userId: expect.stringMatching(/./) },
  });
});
