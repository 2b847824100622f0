import { type AudioSource, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Sounds follow the phone's silent switch and never stop the music that plays. */
export const prepareSounds = () =>
  setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(
    () => {},
  );

/** Plays once. A browser refuses before the first touch: then there is no sound. */
export const playSound = (source: AudioSource, { volume = 1 } = {}) => {
  try {
    const player = createAudioPlayer(source);
    const subscription = player.addListener('playbackStatusUpdate', (status) => {
      if (!status.didJustFinish) return;
      subscription.remove();
      player.remove();
    });
    player.volume = volume;
    player.play();
  } catch {
    // A missing sound is no reason to disturb anybody.
  }
};
