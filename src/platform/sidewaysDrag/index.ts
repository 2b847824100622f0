import type { ScrollView } from 'react-native';

/** A phone's scroll view tells of this itself, by `onScrollEndDrag`. */
export const watchSidewaysDrag = (_view: ScrollView | null, _onEnd: () => void) => () => {};
