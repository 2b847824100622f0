/**
 * Describes in the app's own terms what each analytics, attribution and recording service can be
 * told, so that callers need not know the packages behind them. Operations that return void tell
 * the caller neither when they are done nor whether they failed, which suits clients that hold
 * calls back until the tracking answer. Promises stand where a caller may wait for a result, such
 * as an install id.
 */
export type Params = Record<string, unknown>;
/**
 * Whoever subscribes keeps this and calls `remove` to stop listening.
 */
export type Subscription = { remove(): void };

export interface FirebaseAnalytics {
  logEvent(name: string, params: Params): void;
  logScreenView(params: { screen_name: string; screen_class: string }): void;
  logLogin(params: { method: string }): void;
  logSignUp(params: { method: string }): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string): void;
  /** Not every build of the library offers it. */
  initiateOnDeviceConversionMeasurementWithEmailAddress?(email: string): void;
  /**
   * Callers must be ready for null in place of an id.
   */
  getAppInstanceId(): Promise<string | null>;
}

export interface Mixpanel {
  /**
   * A missing token is accepted here; the client passes it on as an empty text.
   */
  init(projectToken: string | undefined): void;
  track(name: string, params?: Params): void;
  identify(id: string): void;
  registerSuperProperties(properties: Params): void;
}

export interface Amplitude {
  init(key: string | undefined): void;
  track(name: string, params: Params): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: unknown): void;
  reset(): void;
}

export interface WebEngage {
  track(name: string, data?: Params): void;
  login(id: string): void;
  logout(): void;
  setEmail(email: string): void;
  setFirstName(name: string): void;
  setLastName(name: string): void;
  setAttribute(name: string, value: unknown): void;
  onUniversalLinkClick(handler: (link: { location: string }) => void): void;
}

/**
 * Either status may be missing, so listeners have to check before relying on one; `data` is there
 * in both cases.
 */
export type AttributionData = {
  status?: string;
  deepLinkStatus?: string;
  data: Record<string, string>;
};
export type AttributionListener = (result: AttributionData) => void;

export type AppsFlyerOptions = {
  /**
   * May be undefined but not left out: the caller has to name it.
   */
  devKey: string | undefined;
  appId: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
};

export interface AppsFlyer {
  initSdk(options: AppsFlyerOptions): Promise<void>;
  logEvent(name: string, values: Params): Promise<void>;
  /** Counts this opening of the app for the link; what the link opens is reported as a deep link. */
  attributeAppOpen(url: string): void;
  /** What the service calls this install of the app, once it has started. */
  getInstallId(): Promise<string | undefined>;
  onDeepLink(listener: AttributionListener): () => void;
  onInstallConversionData(listener: AttributionListener): () => void;
  onAppOpenAttribution(listener: AttributionListener): () => void;
}

type UXCamConfiguration = {
  userAppKey: string | undefined;
  enableAutomaticScreenNameTagging: boolean;
  enableImprovedScreenCapture: boolean;
  enableAdvancedGestureRecognition: boolean;
};

/**
 * The app's own names for the recorder's kinds. The table in `uxCam.ts` is typed by this union, so
 * a name added here does not compile until it has an entry there.
 */
export type OcclusionType = 'occludeAllTextFields' | 'overlay' | 'blur';

export interface UXCam {
  optIntoSchematicRecordings(): void;
  startWithConfiguration(configuration: UXCamConfiguration): void;
  /**
   * Answers at once, and with false until the queued start has really run.
   */
  isRecording(): boolean;
  logEvent(name: string, params: Params): void;
  tagScreenName(screen: string): void;
  applyOcclusion(rule: { type: OcclusionType; screens: string[] }): void;
  allowShortBreakForAnotherApp(allowed: boolean): void;
  pauseScreenRecording(): void;
  resumeScreenRecording(): void;
  setUserIdentity(id: string): void;
  setUserProperty(name: string, value: string): void;
  /**
   * Hears of successful verifications only; a failed one is not passed on.
   */
  onVerification(listener: () => void): Subscription;
  /**
   * Resolves to an empty text when the recorder has no address to give.
   */
  urlForCurrentSession(): Promise<string>;
}

export interface FacebookEvents {
  initialize(): void;
  logEvent(name: string, valueToSum: number, params: Params): void;
  logAggregatedEvent(name: string, currency: string, valueToSum: number, params: Params): void;
}

export interface TrackingPermission {
  request(): Promise<string>;
  read(): Promise<string>;
}
