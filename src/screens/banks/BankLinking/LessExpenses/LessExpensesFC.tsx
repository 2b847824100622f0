/*
 * Tells the user that too few expenses were found and offers the next steps. The hook picks the
 * wording, button layout and handlers, and the view places them: title and advice in the rocking
 * card, buttons in the screen's bottom area. The link to the accounts appears when the hook asks
 * for it, and pressing it leads through the hook to isBottomSheetVisible, which mounts the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TertiaryButton } from '@/kit/Buttons';
import { usePictureHeight } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { LinkedAccountsRevampBottomSheet } from './LinkedAccountsRevampBottomSheet';
import { RockingCard } from './RockingCard';
import { useLessExpenses } from './useLessExpenses';

/**
 * The bottom sheet is mounted only while visible, so each opening starts afresh and its effect on
 * mount runs again.
 */
export const LessExpensesRevamp = (props: ReturnType<typeof useLessExpenses>) => {
  const { lessExpensesData } = props;
  const height = usePictureHeight(96, 380);
  return (
    <>
      <VelmorScreen
        withoutLogo
        withBack={false}
        useNewBackground
        hasExplicitStatusBar
        iOSStatusBarStyle={styles.statusBar}
        scrollableChildren
        childrenWrapperProps={{ bounces: false, overScrollMode: 'never' }}
        wrapperStyles={styles.content}
        buttonCase={lessExpensesData.buttonCase}
        primaryButtonTitle={lessExpensesData.primaryButtonTitle}
        primaryButtonOnPress={props.handlePrimaryButtonOnPress}
        secondaryButtonTitle={lessExpensesData.secondaryButtonTitle}
        secondaryButtonOnPress={props.handleSecondaryButtonOnPress}
      >
        <View style={styles.grid}>
          <assetIndex.W2LessSuitedGrid width="100%" />
        </View>
        <RockingCard>
          <assetIndex.Exclaimation3d height={height} />
          <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
            {lessExpensesData.headerText}
          </Text>
          <TextDecorator center color={themeColor.offWhite} value={lessExpensesData.helperText} />
          {props.showViewLinkedAccountsCTA ? (
            <View style={styles.accounts}>
              <TertiaryButton
                title="View linked accounts"
                onPress={props.viewLinkedAccountsClick}
              />
            </View>
          ) : null}
        </RockingCard>
      </VelmorScreen>
      {props.isBottomSheetVisible ? (
        <LinkedAccountsRevampBottomSheet
          plaidAccounts={props.groupedPlaidAccounts}
          closeBottomSheet={props.closeBottomSheet}
        />
      ) : null}
    </>
  );
};

/** Too few expenses to work with: more can be brought in, or the user goes on anyway. */
export const LessExpensesFC = () => <LessExpensesRevamp {...useLessExpenses()} />;

/**
 * The grid fills the space behind the card and takes no touches, so it cannot block what lies
 * around it. The accounts block stretches because the card centers its children; without that, the
 * line above the button would be no wider than the button.
 */
const styles = StyleSheet.create({
  statusBar: { backgroundColor: themeColor.onbRevampBgColor },
  content: { alignItems: 'center', justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  accounts: {
    alignSelf: 'stretch',
    marginTop: 4,
    paddingTop: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: themeColor.black60,
  },
});
