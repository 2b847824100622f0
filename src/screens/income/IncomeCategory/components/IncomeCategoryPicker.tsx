/*
 * Lays out a category picker: a search field, the matching categories and an optional save button.
 * It decides nothing itself: typed text goes out through `picker.onSearchTextChange`, and the hook
 * behind `picker` answers with a new `categories` list on the next render. Selection and saving
 * take the same way round.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { FormattedCategory } from '@/services/transactions/categories';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { EditCategorySection } from './EditCategorySection';

type Props = {
  texts: { title: string; placeholder: string; heading: string; button: string };
  /** What the hook of the screen offers. */
  picker: {
    categories: FormattedCategory[];
    /**
     * The id of the marked row. While it is null, undefined or empty, the save button is disabled.
     */
    selectedCategory?: string | null;
    /**
     * When false, the button and the margin above it both go, so a tap on a row has to finish the
     * choice.
     */
    showSaveButton: boolean;
    onBackPress: () => void;
    onSearchTextChange: (text: string) => void;
    onSelectCategory: (category: FormattedCategory) => void;
    onSave: () => void;
    /**
     * Left out by a picker without tips; the rows then get no handler for them.
     */
    openTaxTip?: (category: FormattedCategory) => void;
  };
  children?: ReactNode;
};

export const IncomeCategoryPicker = ({ texts, picker, children }: Props) => (
  <VelmorScreen
    withBack
    withoutLogo
    middleTitle={texts.title}
    onBackPress={picker.onBackPress}
    containerStyle={picker.showSaveButton && styles.aboveButton}
    runsToLowerEdge
    buttonCase={picker.showSaveButton ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
    primaryButtonTitle={texts.button}
    primaryButtonDisabled={!picker.selectedCategory}
    primaryButtonOnPress={picker.onSave}
  >
    <TransactionSearchInput
      placeholder={texts.placeholder}
      onChangeText={picker.onSearchTextChange}
      returnKeyType="done"
      returnKeyLabel="Done"
      onSubmitEditing={Keyboard.dismiss}
    />
    <EditCategorySection
      heading={texts.heading}
      categories={picker.categories}
      selectedCategory={picker.selectedCategory}
      onSelectCategory={picker.onSelectCategory}
      onOpenTip={picker.openTaxTip}
    />
    {children}
  </VelmorScreen>
);

const styles = StyleSheet.create({
  aboveButton: { marginBottom: 16 },
});
