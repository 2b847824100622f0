/*
 * Holds the fixed look of overlays, error views, message boxes and the update pop-up in one style
 * sheet, and passes on the neighbouring sheets so that callers import from one place. Everything
 * is worked out once, when the module loads: window size and font names first, then the sheet that
 * reads them. `transparentOverlayStyle` makes its background by adding `00` as alpha digits, which
 * needs `themeColor.defaultBGColor` to be a six-digit hex colour; a named or `rgb()` colour would
 * give an invalid string there.
 */
import { Dimensions, StyleSheet } from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';
import { themeColor, themefonts } from '../theme';

export { commonStyles, SIZES } from './commonStyles';
export { possibleSummaryStyles } from './possibleSummaryStyles';

/**
 * Read once, so a later rotation or window resize leaves the message box as it was. With a 400 by
 * 800 window the box is 340 wide, with 24 of padding at each side and 16 above and below, which
 * leaves 292 for its texts. The side padding comes from the height, so a taller window of the same
 * width narrows the text.
 */
const { width, height } = Dimensions.get('window');
/**
 * Both fonts must be set before `StyleSheet.create` runs, since the sheet takes their values at
 * that moment.
 */
const regular = fontFamilyDeterminer('Regular');
const semiBold = fontFamilyDeterminer('SemiBold');

/** The sheet of the full-screen overlays and centred pop-ups. */
export const styles = StyleSheet.create({
  overlayStyle: {
    height: '100%',
    backgroundColor: themeColor.black120,
    alignItems: 'center',
    justifyContent: 'center',
  },
  errorView: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  errorImageStyle: { width: 100, height: 100 },
  errorTitle: {
    fontFamily: regular,
    fontSize: themefonts.fontL,
    color: themeColor.velmorOrange,
    marginVertical: 15,
  },
  errorSubTitle: {
    fontFamily: regular,
    fontSize: themefonts.fontM,
    color: themeColor.offWhite,
    textAlign: 'center',
  },
  errorCardButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    padding: 10,
    marginTop: 30,
    backgroundColor: themeColor.velmorOrange,
  },
  errorButtonTitle: {
    color: themeColor.white,
    fontSize: 16,
    fontFamily: regular,
    padding: 4,
  },
  messageOverlayStyle: {
    flex: 1,
    backgroundColor: themeColor.defaultBGColor,
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
  },
  messageOverlayContainer: {
    width: width * 0.85,
    borderRadius: 12,
    backgroundColor: '#313131',
    flexDirection: 'column',
    justifyContent: 'space-between',
    paddingHorizontal: height * 0.03,
    paddingVertical: height * 0.02,
  },
  messageTitleCont: { alignItems: 'center', justifyContent: 'center' },
  messageTitle: {
    fontFamily: semiBold,
    fontSize: 24,
    lineHeight: 29,
    color: themeColor.white,
    textAlign: 'center',
    marginBottom: 20,
  },
  messageSubTitle: {
    fontFamily: regular,
    fontSize: 16,
    lineHeight: 22,
    color: themeColor.offWhite,
    textAlign: 'center',
    marginBottom: 20,
  },
  closeContainer: {
    position: 'absolute',
    top: -25,
    right: -32,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
    alignItems: 'center',
    justifyContent: 'center',
  },
  continueButtonContainer: { alignItems: 'center' },
  continueButton: {
    backgroundColor: themeColor.velmorGreen,
    borderRadius: 8,
    paddingVertical: 15,
  },
  continueTitle: { fontFamily: semiBold, fontSize: 16, color: '#2B2D30' },
  resumeExportContinueContainer: { width: '100%' },
  transparent: { backgroundColor: 'transparent' },
  updatePopupContainer: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 9,
    paddingBottom: 50,
  },
  updatePopupImage: { width: 64, height: 64 },
  updatePopupHeading: { fontSize: 28, lineHeight: 40, marginTop: 28, marginBottom: 24 },
  updatePopupSubHeading: { color: themeColor.silver, lineHeight: 22 },
  transparentOverlayStyle: {
    flex: 1,
    backgroundColor: `${themeColor.defaultBGColor}00`,
    flexDirection: 'column',
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
});
