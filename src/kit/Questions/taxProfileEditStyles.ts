import { StyleSheet } from 'react-native';
import { themeColor } from '../theme';
import { MARGIN_SIDE } from '../VelmorScreen/margin';

/** For everything that shows or edits sections of the tax profile. */
export const taxProfileEditStyles = StyleSheet.create({
  sectionHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** The caller gives it the colour of the section. */
  sectionRectangle: {
    alignSelf: 'stretch',
    width: 6,
    marginRight: 10,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  headerText: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  sectionHeaderText: { flexShrink: 1, fontSize: 20, lineHeight: 28 },
  /** In an editor the last field keeps the distance. */
  block: { marginBottom: 0 },
  /** Of a further block in an editor. */
  blockTitle: { fontSize: 16, lineHeight: 24 },
  sectionEditText: { color: themeColor.velmorGreen },
  sectionFieldTitle: { fontSize: 13, lineHeight: 20, color: themeColor.silver },
  sectionFieldValue: { marginTop: 4, lineHeight: 24 },
  sectionFieldEmptyValue: { color: themeColor.silver },
  subHeaderText: { textAlign: 'right', color: themeColor.silver },
  topInfoText: { marginBottom: 16, color: themeColor.velmorYellow },
  errorInfoContainer: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  errorInfoMsg: { flex: 1, fontSize: 13, lineHeight: 20, color: themeColor.errorRed },
  inputOptionTitleStyle: { fontSize: 13, lineHeight: 20, color: themeColor.silver },
  multiChoiceInputContainer: {
    height: 'auto',
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  /** From edge to edge of a screen. */
  thickHorizontalLine: {
    height: 8,
    marginHorizontal: -MARGIN_SIDE,
    marginBottom: 24,
    backgroundColor: themeColor.black90,
  },
  switchYearCTATapArea: { margin: -30, padding: 30 },
  switchYearCTAViewStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 75,
    height: 32,
    borderRadius: 8,
  },
});
