import { StyleSheet } from 'react-native';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { risen } from '@/kit/styles/risen';
import { themeColor } from '@/kit/theme';

/** Of the picker of states, and of the panel in which a relationship is chosen. */
export const stateSelectionStyles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingTop: 8 },
  listContainer: { flex: 1, width: '100%' },
  itemContainer: {
    marginHorizontal: 0,
    marginBottom: 0,
    paddingVertical: 7,
    backgroundColor: themeColor.defaultBGColor,
  },
  activeItemContainer: { backgroundColor: 'rgba(219, 255, 249, 0.1)' },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 40,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },

  bottomOverlayContainer: {
    position: 'absolute',
    bottom: 0,
    zIndex: 100,
    width: '100%',
    height: '90%',
    ...risen,
  },
  overlayHeaderContainer: {
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: 56,
    borderTopLeftRadius: risen.borderTopLeftRadius,
    borderTopRightRadius: risen.borderTopRightRadius,
    backgroundColor: themeColor.black80,
  },
  overlayIconContainer: { position: 'absolute', left: 16 },
  overlayHeaderText: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  overlayContentContainer: { padding: 16, paddingBottom: BUTTON_TO_EDGE },
  overlayItemContainer: { marginBottom: 0, backgroundColor: themeColor.black90 },
});
