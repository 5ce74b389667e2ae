/*
 * Checks what the vendors' kits hear when a member is identified and then forgotten in the
 * programme's own app. `DIST` set to "app" selects that case; both kits are replaced by functions
 * that record their calls.
 */
import { readBuildEnvironment } from '../../../../environment';
import { lendTestPlatform } from '../testing/programme';
import { Analytics } from './Analytics';

test("the own app's kits know whose visit it is, until the member signs out", async () => {
  const identifyCrashReports = jest.fn();
  lendTestPlatform({ settings: { ...readBuildEnvironment({}), DIST: 'app' }, identifyCrashReports });
  const [setUserId, done] = [jest.fn(async () => {}), async () => {}];
  const analytics = new Analytics();
  analytics.source = {
    partner: 'ZL',
    analytics: { setUserId, setUserProperty: done, logEvent: done, logScreenView: done },
  };
  await analytics.identify('300001004', 12_480, 'ORA_MEM_STATUS_ACTIVE');
  await analytics.forget();
  // Signing out is told differently to each: analytics gets null, while crash reports get an empty
  // string, as `tellKits` turns null into one.
  expect(setUserId.mock.calls).toEqual([['300001004'], [null]]);
  expect(identifyCrashReports.mock.calls).toEqual([['300001004'], ['']]);

  // Signed out before anybody knew who it was, such as by a session that had ended since the last start
  await new Analytics().forget();
  expect(identifyCrashReports).toHaveBeenLastCalledWith('');
  // Two calls come from the first instance and one from the new one, which has no analytics kit
  // but still clears the crash reports.
  expect(identifyCrashReports).toHaveBeenCalledTimes(3);
});
