/*
 * Asks whether a new category should also go to the merchant's other expenses. Both buttons run
 * through one handler factory, which logs the answer and then passes it to the owner as a boolean.
 * The overlay writes no category and does not hide itself; the owner does that by changing the
 * visibility prop.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';

type Props = {
  isVisible: boolean;
  /** Told whether all expenses of the merchant are meant. */
  onClose: (updateAll: boolean) => void;
  /**
   * Put into the sentence exactly as given; the picker passes the category's id.
   */
  selectedCategory: string;
  merchantName: string;
};

/**
 * Each label is both the button title and the logged text, so a change of wording also changes
 * what analytics receives.
 */
const ALL = 'Yes, Update all';
const ONLY_THIS = 'No, Only for this expense';

export const BulkUpdateCategoryOverlay = (props: Props) => {
  // Returns a handler instead of acting, because it is called while rendering: answer(true) logs
  // and closes only once the button is pressed.
  const answer = (updateAll: boolean) => () => {
    logClickEvent({
      short_desc: 'UpdateAllCategoryPopup',
      text: updateAll ? ALL : ONLY_THIS,
      type: updateAll ? CLICK_EVENT_TYPE.SECONDARY : CLICK_EVENT_TYPE.PRIMARY,
    });
    props.onClose(updateAll);
  };
  return (
    <Overlay isOpen={props.isVisible}>
      <View style={offerStyles.place}>
        <View style={offerStyles.card}>
          <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
            Update category
          </Text>
          <Text type="BASE" center color={themeColor.offWhite}>
            {'Do you also want to update category for all '}
            <Text fontWeight="Bold">{`'${props.merchantName}'`}</Text>
            {` expenses to ${props.selectedCategory}?`}
          </Text>
          <View style={offerStyles.buttons}>
            <PrimaryButton title={ALL} onPress={answer(true)} />
            <SecondaryButton title={ONLY_THIS} onPress={answer(false)} />
          </View>
        </View>
      </View>
    </Overlay>
  );
};

const offerStyles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, justifyContent: 'center', padding: 16 },
  card: {
    gap: 16,
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  buttons: { gap: 16, marginTop: 8 },
});
