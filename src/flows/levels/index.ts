export { LevelsMachineContext, useLevelsSubscriber } from './context';
