/*
 * Draws the page on which a category is confirmed: a heading, one or several category boxes, an
 * optional "apply to all" box and the two buttons. The choices live with the owner, which passes
 * values and setters through the props; this code keeps only scroll bookkeeping in refs. The
 * categoryCase decides between a single fixed box and a radio list of suggestions. The same
 * details, second-level choices and deduction note, go into whichever box is selected.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import type { FormattedCategory } from '@/services/transactions/categories';
import { AdditionalDetails } from './AdditionalDetails';
import { MerchantBox } from './MerchantBox';
import { SelectedCategoryInfo } from './SelectedCategoryInfo';
import {
  CATEGORY_CASE,
  type Categories,
  type CategoryCase,
  getShortMerchantName,
  TAXANOMY_BOTTOMSHEET_VALID_HEADINGS,
} from './suggestionRules';

/**
 * These props are controlled by the owner: a tap calls a setter or handler, and the page changes
 * once new values come back. deductionCategories is looked up by selectedCategory, whereas
 * selectedSuggestedCategory is compared with the ids of suggestedCategoriesList. An empty string
 * in selectedCategory or selectedL2 stands for no choice yet and holds back Confirm where that
 * choice is needed.
 */
export type TaxonomyBottomSheetProps = {
  categoryCase: CategoryCase;
  heading: string;
  deductionCategories: Categories;
  selectedCategory: string;
  openTaxTip: (category: IrsCategoryEntry) => void;
  selectedCategoryL2List: string[];
  l2AnimatedValue: SharedValue<number>;
  selectedL2: string;
  setSelectedL2: (l2: string) => void;
  suggestedCategoriesList: FormattedCategory[];
  selectedSuggestedCategory: string;
  setSelectedSuggestedCategory: (id: string) => void;
  canApplyToAll: boolean;
  applicableForAll: boolean;
  handleApplicableForAll: () => void;
  merchantName: string;
  handleConfirm: () => unknown;
  handleAnotherCategory: () => unknown;
};

/**
 * The star marks a non-empty heading other than the one for an already selected category. An empty
 * text keeps the row, whose minimum height of 16 stops the boxes below from moving up.
 */
const Heading = ({ text }: { text: string }) => (
  <View style={sheetStyles.heading}>
    {text && text !== TAXANOMY_BOTTOMSHEET_VALID_HEADINGS.SELECTED_CATEGORY ? (
      <Animation source={animationIndex.aiStarAnimation} style={sheetStyles.star} />
    ) : null}
    <Text type="XS" color={themeColor.silver}>
      {text}
    </Text>
  </View>
);

/**
 * A radio list in which the selected suggestion alone receives the children, so the details open
 * inside its box and close in the one selected before.
 */
const SuggestedCategories = (props: TaxonomyBottomSheetProps & { children: ReactNode }) => {
  const list = useRef<ScrollView>(null);
  // The top of each row by category id, filled in by onLayout and read when scrolling. It is a ref
  // because a new position needs no further render.
  const tops = useRef(new Map<string, number>());
  const choose = ({ id, name }: FormattedCategory) => {
    props.setSelectedSuggestedCategory(id);
    logClickEvent({
      short_desc: 'ExpenseSuggestedIrsCategory',
      text: name,
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      extraParams: { irs_category: id },
    });
    // Selecting a row moves the details from one box to another, which can shift the rows below.
    // The position is therefore looked up inside the callback, a frame later, and not at the
    // moment of the tap. A row without a measured position scrolls the list to the top.
    requestAnimationFrame(() =>
      list.current?.scrollTo({ y: tops.current.get(id) ?? 0, animated: true }),
    );
  };
  return (
    <ScrollView
      ref={list}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={sheetStyles.list}
      role="radiogroup"
      aria-label={props.heading}
    >
      {props.suggestedCategoriesList.map((category) => {
        const isSelected = category.id === props.selectedSuggestedCategory;
        return (
          <View
            key={category.id}
            style={sheetStyles.suggestion}
            onLayout={({ nativeEvent }) => tops.current.set(category.id, nativeEvent.layout.y)}
          >
            <MerchantBox
              category={category}
              openTaxTip={props.openTaxTip}
              onCheck={() => choose(category)}
              isSelected={isSelected}
            >
              {isSelected ? props.children : null}
            </MerchantBox>
          </View>
        );
      })}
    </ScrollView>
  );
};

/** The page on which the user confirms a category or takes another one. */
export const TaxonomyBottomSheet = (props: TaxonomyBottomSheetProps) => {
  const { categoryCase, deductionCategories, selectedCategory, selectedL2 } = props;
  const { selectedCategoryL2List } = props;
  // Built once here so that both cases show the same details. In the suggested case they travel as
  // children to SuggestedCategories, which places them in the selected row.
  const details = (
    <>
      <AdditionalDetails
        selectedCategoryL2List={selectedCategoryL2List}
        selectedL2={selectedL2}
        setSelectedL2={props.setSelectedL2}
        l2AnimatedValue={props.l2AnimatedValue}
      />
      <SelectedCategoryInfo selectedCategory={selectedCategory} selectedL2={selectedL2} />
    </>
  );
  // A selected category that is not an own key of deductionCategories still gets a box, made from
  // its name alone; Object.hasOwn keeps inherited object keys from matching. Confirm needs a
  // category, and a second-level choice only where there is something to choose: with a list of
  // one entry it is enabled without selectedL2, with two entries it waits for one.
  return (
    <View style={sheetStyles.page}>
      <Heading text={props.heading} />
      {categoryCase === CATEGORY_CASE.SELECTED ? (
        <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={sheetStyles.list}>
          <View style={sheetStyles.suggestion}>
            <MerchantBox
              category={
                Object.hasOwn(deductionCategories, selectedCategory)
                  ? deductionCategories[selectedCategory]
                  : { name: selectedCategory }
              }
              openTaxTip={props.openTaxTip}
              isSelected
            >
              {details}
            </MerchantBox>
          </View>
        </ScrollView>
      ) : null}
      {categoryCase === CATEGORY_CASE.SUGGESTED ? (
        <SuggestedCategories {...props}>{details}</SuggestedCategories>
      ) : null}
      <View style={sheetStyles.line} />
      {props.canApplyToAll ? (
        <CheckBoxWithTitle
          checked={props.applicableForAll}
          onPress={props.handleApplicableForAll}
          isBordered={false}
          title={`Apply to all deductions of ${getShortMerchantName(props.merchantName)}`}
          titleProps={{ numberOfLines: 1 }}
          textStyle={sheetStyles.forAllText}
          containerStyle={sheetStyles.forAll}
        />
      ) : null}
      <View style={sheetStyles.buttons}>
        <PrimaryButton
          title="Confirm"
          disabled={!selectedCategory || (selectedCategoryL2List.length > 1 && !selectedL2)}
          onPress={props.handleConfirm}
        />
        <SecondaryButton title="Select another category" onPress={props.handleAnotherCategory} />
      </View>
    </View>
  );
};

/**
 * The list may shrink but not grow: a short one takes just its own height, and a long one scrolls
 * and leaves room for the buttons. The line's negative margins stretch it 16 beyond the page on
 * both sides.
 */
const sheetStyles = StyleSheet.create({
  page: { flexShrink: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 16, marginBottom: 12 },
  star: { width: 16, height: 16 },
  list: { flexGrow: 0, flexShrink: 1 },
  suggestion: { marginBottom: 16 },
  line: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: -16,
    backgroundColor: themeColor.black60,
  },
  forAll: { marginTop: 8, marginBottom: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
  forAllText: { fontSize: 16, lineHeight: 24, marginVertical: 0 },
  buttons: { gap: 16, marginTop: 16 },
});
