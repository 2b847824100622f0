/*
 * Lets a user search for and pick the IRS category of an expense. The outer component holds back
 * the picker until the category taxonomy has arrived, then mounts it. From there one hook owns the
 * state: typed text goes up to it and comes back as filtered groups, while a tapped row comes back
 * as the selected category. The tip, the CPA card and the bulk offer are drawn from that same
 * state, so the components here decide layout and not outcome.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, StyleSheet, type TextInput } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { IRSCategoryTip } from '@/shared/Taxonomy/IRSCategoryTip';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';
import { AskCpaIllustration } from './components/AskCpaIllustration';
import { BulkUpdateCategoryOverlay } from './components/BulkUpdateCategoryOverlay';
import { EditCategorySectionList } from './components/EditCategorySectionList';
import { type PickerProps, useEditExpenseIrsCategory } from './hooks/useEditExpenseIrsCategory';

/**
 * Keeps its own copy of the text so that typing shows at once, while the picker's hook waits for a
 * pause before it filters. Feeding the delayed search value back into the box would make the
 * letters lag behind the keys.
 */
const SearchField = ({ onChangeText }: { onChangeText: (text: string) => void }) => {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  return (
    <TextInputBox
      ref={field}
      value={text}
      placeholder="Search IRS category"
      returnKeyType="done"
      onChangeText={(typed) => {
        setText(String(typed));
        onChangeText(String(typed));
      }}
      isLeftIcon
      leftIcon={
        <Touchable accessibilityLabel="Search" tabIndex={-1} onPress={() => field.current?.focus()}>
          <Image source={assetIndex.search} resizeMode="contain" style={pickerStyles.searchIcon} />
        </Touchable>
      }
    />
  );
};

/**
 * Turns the hook's state into the screen. Without a save button the bottom area is empty, and a
 * choice leaves through the row tap or the bulk offer instead. The list gets a scroll callback
 * only while the CPA card may be shown and is not yet visible, so scroll tracking ends once the
 * card is there.
 */
const Picker = (props: PickerProps) => {
  const picker = useEditExpenseIrsCategory(props);
  const { expense, selectedCategory, tip } = picker;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Select IRS Category"
      onBackPress={picker.onBackPress}
      containerStyle={picker.showSaveButton && pickerStyles.aboveButton}
      runsToLowerEdge
      buttonCase={picker.showSaveButton ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle={picker.isTaxonomy ? 'Continue' : 'Confirm category'}
      primaryButtonDisabled={!selectedCategory}
      primaryButtonOnPress={picker.onSave}
    >
      <SearchField onChangeText={picker.onSearchTextChange} />
      {picker.isAskCpaVisible && expense ? (
        <AskCpaIllustration
          expenseIds={[expense.id]}
          continueCPAAction={picker.goBack}
          screen="EditExpenseIrsCategory"
        />
      ) : null}
      <EditCategorySectionList
        groups={picker.groups}
        searchValue={picker.searchValue}
        selectedCategory={selectedCategory}
        onSelectCategory={picker.onSelectCategory}
        onOpenTip={picker.onOpenTip}
        onScrollUp={picker.canAskCpa && !picker.isAskCpaVisible ? picker.showAskCpa : undefined}
      />
      <IRSCategoryTip
        isVisible={tip !== undefined}
        title={tip?.name ?? ''}
        description={tip?.tax_tip ?? ''}
        examples={tip?.included}
        onClose={picker.onCloseTip}
      />
      {picker.askForBulkUpdate ? (
        <BulkUpdateCategoryOverlay
          isVisible={picker.isBulkOfferVisible}
          onClose={picker.onCloseBulkOffer}
          selectedCategory={selectedCategory ?? ''}
          merchantName={expense?.merchant_name ?? ''}
        />
      ) : null}
    </VelmorScreen>
  );
};

/** The picker keeps the list with which it opens, so the categories have to be there by then. */
const EditExpenseIrsCategory = (props: PickerProps) => {
  const isFocused = useIsFocused();
  // A version of -1 counts as a taxonomy that has not arrived; other values let the picker open.
  const hasArrived = useSelector(({ categoryTaxonomy }) => categoryTaxonomy.version !== -1);
  if (!hasArrived)
    return <WaitForTransactions isFocused={isFocused} screen="EditExpenseIrsCategory" />;
  // The picker is a component of its own so that its state initializers run at this point and not
  // during the wait.
  return <Picker {...props} />;
};

export default EditExpenseIrsCategory;

const pickerStyles = StyleSheet.create({
  aboveButton: { marginBottom: 16 },
  searchIcon: { width: 20, height: 20, tintColor: themeColor.silver },
});
