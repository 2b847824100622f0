// Checks which platform a browser plays for each setting. The module reads the setting while it
// loads, so each row loads it anew.
afterEach(() => {
  delete process.env.EXPO_PUBLIC_PLATFORM;
});

test.each([
  [undefined, 'android'],
  ['ios', 'ios'],
  ['web', 'android'],
])('the setting %s makes a browser play %s', (setting, expected) => {
  jest.resetModules();
  if (setting) process.env.EXPO_PUBLIC_PLATFORM = setting;
  expect(require('./index.web').device).toMatchObject({
    platformName: expected,
    isIOS: expected === 'ios',
    appVersion: expect.stringMatching(/^\d+\.\d+\.\d+$/),
  });
});
