// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data

/** Every video clip by its name, as a source for the video player. */
export const videoIndex = {
  get welcomeBack(): number | string { return require('./welcome-back.mp4'); },
  get howItWorksSteps(): number | string { return require('./how-it-works-steps.mp4'); },
  get unlinkedHowItWorks(): number | string { return require('./unlinked-how-it-works.mp4'); },
  get awesome(): number | string { return require('./awesome.mp4'); },
  get qtcLoader(): number | string { return require('./qtc-loader.mp4'); },
  get sendingToCpa(): number | string { return require('./sending-to-cpa.mp4'); },
};
