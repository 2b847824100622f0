/*
 * Introduces the extension: it shows how many days are left to file, explains the advice of the
 * accountants and leads to the question about the business type. Nothing is requested or saved
 * here, so leaving this step has no effect on the extension. The payment note stays in the sticky
 * footer, outside the scrolling content.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getDaysToFile } from '@/constants/helpers/taxDeadlines';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { FILE_TAX_NAV_HEADER_TEXT } from '../data/vocabulary';
import type { StepProps } from '../flow';
import { logExtensionClick } from './extension';
import { PaymentNote } from './PaymentNote';

/**
 * Both the label of the button and the text in the click event, so the two stay equal.
 */
const BUTTON = 'File for extension';

/**
 * Zero and one need their own wording: 0 gives 'LAST DAY', 1 gives '1 DAY LEFT' and 5 gives '5
 * DAYS LEFT'.
 */
const textOf = (daysLeft: number) => {
  if (daysLeft === 0) return 'LAST DAY';
  return daysLeft === 1 ? '1 DAY LEFT' : `${daysLeft} DAYS LEFT`;
};

/** Shortly before the deadline the accountants may need more time. */
export const FileTaxExtensionIntro = ({ navigation }: StepProps<'FileTaxExtensionIntro'>) => {
  // Counted from the present moment on each render. It can be undefined, and then the line with
  // the days is left out. The test below compares with undefined because 0 is a valid count, the
  // last day, and a plain truth check would hide it.
  const daysLeft = getDaysToFile(new Date());
  // The click is logged before the navigation, and without a screen name, unlike in the later
  // steps.
  const goOn = () => {
    logExtensionClick('PRIMARY', BUTTON);
    navigation.navigate('FileTaxBusinessType');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      stickyfooter={<PaymentNote />}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={BUTTON}
      primaryButtonOnPress={goOn}
    >
      <View style={styles.content}>
        <View style={styles.texts}>
          {daysLeft === undefined ? null : (
            <Text type="S" fontWeight="Bold" center color={themeColor.velmorOrange}>
              {textOf(daysLeft)}
            </Text>
          )}
          <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
            The tax filing deadline is very close
          </Text>
        </View>
        <Image accessible={false} source={assetIndex.taxExtension} style={styles.picture} />
        <View style={commonStyles.card}>
          <Text center>
            Our CPA team will do its best to file your returns, but they{' '}
            <Text fontWeight="SemiBold">
              advise you to file for an extension to avoid IRS late fees.
            </Text>
          </Text>
        </View>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingVertical: 16 },
  texts: { gap: 8 },
  picture: { alignSelf: 'center', width: 140, height: 140 },
});
