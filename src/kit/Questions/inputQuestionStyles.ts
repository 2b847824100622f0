/*
 * Holds the spacing, text and box styles for a question and for an option that carries a free-text
 * box. The option's parts are shaped to join: its check box row has no border or vertical margin,
 * and the text box rounds only its lower corners, by the same 8 points as the column container
 * around them. `activeContainerBorder` brings a border and nothing else, so it goes on top of a
 * container style.
 */
import { StyleSheet } from 'react-native';
import { themeColor } from '../theme';

/** Also for question screens that build an option with a free-text box of their own. */
const inputQuestionStyles = StyleSheet.create({
  container: { marginBottom: 24 },
  questionContainer: { marginBottom: 24 },
  questionTitle: { fontSize: 24, lineHeight: 32, fontWeight: '600' },
  subTitleContainer: { marginTop: 16 },
  subTitle: { color: themeColor.silver, lineHeight: 24 },
  imageContainer: { alignItems: 'center' },
  checkBox: { marginLeft: 0, marginRight: 0 },
  otherOptionCheckBoxContainer: {
    marginBottom: 0,
    marginTop: 0,
    borderWidth: 0,
    justifyContent: 'center',
  },
  hairLineOther: { marginHorizontal: 10, borderWidth: 1, borderColor: themeColor.black80 },
  otherInputStyle: {
    height: 108,
    borderWidth: 0,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    paddingHorizontal: 16,
    marginTop: 2,
    textAlignVertical: 'top',
    lineHeight: 20,
  },
  otherCheckboxContainer: {
    flexDirection: 'column',
    alignItems: 'flex-start',
    borderRadius: 8,
    backgroundColor: themeColor.black90,
    padding: 0,
    margin: 0,
    marginTop: 6,
  },
  activeContainerBorder: { borderWidth: 1, borderColor: themeColor.velmorGreen },
});

export default inputQuestionStyles;
