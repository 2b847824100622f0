/*
 * Lets the user pick one of two tax years in a bottom sheet. The chosen year lives in the store,
 * not here: a tap dispatches it, and the marked option follows from appYear at the next render.
 * Visibility belongs to the parent, which has to react to onClose.
 */
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/common/BottomSheet';
import { Touchable } from '@/common/Buttons';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { useToast } from '@/common/ToastBar';
import { themeColor } from '@/common/theme';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

type Props = {
  visible: boolean;
  onClose: () => void;
  currentYearTitle: string;
  prevYearTitle: string;
  /**
   * Used only for the toast, to lift it above whatever the parent has at the bottom; 0 when left
   * out.
   */
  bottomOffset?: number;
};

export const YearBottomSheet = (props: Props) => {
  const { visible, onClose, bottomOffset = 0 } = props;
  const appYear = useSelector((state) => state.appYear);
  const { showToast } = useToast();

  // With 2023 as appYear, a tap on 2023 just closes the sheet, while a tap on 2022 closes it,
  // stores 2022 and shows "Year switched to 2022".
  const choose = (year: number) => {
    onClose();
    // Comes after onClose, so that choosing the current year still closes the sheet, but causes no
    // dispatch and no toast.
    if (year === appYear) return;
    dispatch(setCurrentYear(year));
    showToast({ message: `Year switched to ${year}`, icon: Icon.TYPE.TICK, bottomOffset });
  };

  // The year is the React key and the value to compare, so both entries need different years. The
  // current year stands first.
  const options = [
    { year: APP_CURR_YEAR, description: props.currentYearTitle },
    { year: APP_PREV_YEAR, description: props.prevYearTitle },
  ];
  return (
    <DynamicBottomSheet isVisible={visible} title="Select Year" onClose={onClose}>
      <View role="radiogroup" style={styles.options}>
        {options.map(({ year, description }) => {
          // One comparison drives the checked state for screen readers, the border and the radio
          // icon, which keeps them in agreement.
          const isChosen = year === appYear;
          return (
            <Touchable
              key={year}
              accessibilityRole="radio"
              accessibilityLabel={`Year ${year}, ${description}`}
              aria-checked={isChosen}
              onPress={() => choose(year)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <View style={styles.texts}>
                <Text fontWeight="SemiBold">{`Year ${year}`}</Text>
                <Text type="S" color={themeColor.silver}>
                  {description}
                </Text>
              </View>
              <Icon
                type={isChosen ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
                color={isChosen ? themeColor.velmorGreen : themeColor.silver}
              />
            </Touchable>
          );
        })}
      </View>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  options: { gap: 12, paddingBottom: 16 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  chosen: { borderColor: themeColor.velmorGreen },
  texts: { flex: 1, gap: 2 },
});
