/*
 * Runs the whole app against a practice office that can demand a face check, and follows what
 * happens to the screens behind it. `startApp` brings a signed-in broker to the home tabs, and
 * `openChecked` adds a list that is still loading when the demand comes. The tests then send
 * requests to bring up the check and end it by success, by failure or by the limit.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { PermissionsAndroid } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { practicePhone } from '../../../phone/practicePhone';
import { APIS } from '../../core/http/apis';
import { httpSetup } from '../../core/http/client';
import { get, post } from '../../core/http/request';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { navigationRef, push } from '../../core/navigation/navigation';
import { queryClient } from '../../core/queryClient';
import { storage } from '../../core/storage/storage';
import { ThemeProvider } from '../../core/theme/ThemeContext';
import { md5Encryption } from '../../core/tool/md5Encryption';
import { setConfigParams } from '../../start-up/environment';
import { NavigatorHost } from '../../start-up/NavigatorHost';
import { moveClock } from '../../testing/moveClock';
import { practiceOffice } from '../../testing/practiceOffice';
import '../../testing/screens';

const LIST = '/security/room/room/pageRoom';
const CUT_OFF = '加载已中断，点击重试';
/**
 * From the bottom of the stack to the top, so a check opened twice would show up as a second
 * entry.
 */
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** Starts the whole app with a broker who is signed in. */
async function startApp() {
  const office = practiceOffice();
  // The client is shared by all tests in here, so answers of an earlier one would otherwise still
  // be cached.
  queryClient.clear();
  setConfigParams();
  httpSetup.initInterceptors();
  const credentials = { userName: '13800000001', password: md5Encryption('Velmora1') };
  // Stored before rendering, so that the app starts with a session and not at the sign-in.
  await storage.save({ key: 'managerSid', data: await post('/login/login', credentials) });
  await storage.save({ key: 'isPrivacyRemind', data: 'READ' });
  await render(
    <QueryClientProvider client={queryClient}>
      <ThemeProvider>
        <GestureHandlerRootView>
          <NavigatorHost isOpen />
        </GestureHandlerRootView>
      </ThemeProvider>
    </QueryClientProvider>,
  );
  await screen.findByText('房源管理');
  return office;
}

/** The office demands the check once he has his houses open, whose list is still on its way. */
async function openChecked() {
  const office = await startApp();
  // Held before the screen opens, as the list would otherwise be loaded before the demand.
  await office.force({ path: LIST, isHeld: true });
  await act(() => push('MyHouse'));
  // The request has to reach the office first. Only then is it one that the demand interrupts.
  await waitFor(async () => expect(await office.asked(LIST)).toHaveLength(1));
  // Keeps the check at `pendingVerify` until the test calls `release`, so the state in between can
  // be looked at.
  await office.force({ path: APIS.faceVerifyResult, isHeld: true });
  await office.act('demandFace', { status: 'E0080' });
  return office;
}

// A check that is over closes by itself after three seconds, which never pass here.
beforeAll(() => moveClock(new Date()));
// Answers the query for a permission with yes, so the check doesn't stop at `noPermission`.
beforeEach(() => jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true));

it('opens once for many refused requests, and then lets their screens load', async () => {
  practicePhone.answer('tencentFace', { isSuccess: true, orderNo: '1' });
  const office = await openChecked();
  // What becomes of the two requests doesn't matter here, so `allSettled` lets them fail without
  // ending the test.
  await act(() => Promise.allSettled([get('/security/personal/pickPersonInfo'), get(LIST)]));
  // The list now lies under the check, where the query would skip it without
  // `includeHiddenElements`.
  expect(await screen.findByText(CUT_OFF, { includeHiddenElements: true })).toBeOnTheScreen();
  expect(openScreens()).toEqual(['TabHome', 'MyHouse', 'FaceVerification']);

  await office.release();
  expect(await screen.findByText('认证通过')).toBeOnTheScreen();
  // `success` is final, so the back key runs the same `leave` as the countdown: it closes the
  // check and continues the session, after which the list recovers.
  await act(() => pressBackKey());
  expect(openScreens()).toEqual(['TabHome', 'MyHouse']);
  await waitFor(() => expect(screen.queryByText(CUT_OFF)).toBeNull());
});

it('lets him leave the check, and does not demand it again before he asks for the list behind it', async () => {
  practicePhone.answer('tencentFace', { isSuccess: false });
  const office = await openChecked();
  await office.release();
  expect(await screen.findByText('认证未通过')).toBeOnTheScreen();

  // Counted before leaving, so the comparison below shows that going back sends no further request
  // for the list.
  const asked = await office.asked(LIST);
  // `failure` isn't final, so the back key merely closes the check and the session isn't ended.
  await act(() => pressBackKey());
  expect(screen.getByText(CUT_OFF)).toBeOnTheScreen();
  expect(await office.asked(LIST)).toHaveLength(asked.length);
});

it('ends the session after too many failures, also by the back key', async () => {
  const office = await startApp();
  // This answer leads straight to `limitAmountReached`, without a face check being started.
  await office.act('demandFace', { status: 'E0081' });
  await act(() => get(LIST).catch(() => {}));
  expect(await screen.findByText('认证次数过多')).toBeOnTheScreen();

  // Here `leave` emits `Logout`, so the back key can't be used to get round the limit and return
  // to the app.
  await act(() => pressBackKey());
  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
});
