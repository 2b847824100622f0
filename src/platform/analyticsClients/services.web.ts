const none = () => undefined;

/** None of these packages runs in a browser. */
export const services = {
  firebaseAnalytics: none,
  amplitude: none,
  mixpanel: none,
  appsFlyer: none,
  uxCam: none,
  facebookEvents: none,
};
