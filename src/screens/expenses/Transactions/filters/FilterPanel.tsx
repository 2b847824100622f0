/*
 * Shows the sort and filter drawer: a column of tabs, the options of the open tab beside it, and
 * two buttons below. The open tab is the one piece of state held here; the choices belong to the
 * owner and come in through the props. Tapping an option changes filterDetails at once, but the
 * list is searched when Apply calls startSearch. The other button empties the choices or, when
 * there are none, closes the drawer.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { TransactionRecord } from '@/contract/records/transactions';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton, Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { AccountOptions, SortOptions, StatusOptions } from './FilterOptions';
import type { FilterDetails } from './filterDetails';
import { CHOSEN_GROUPS, type FilterChange } from './filterRules';

export type FilterPanelProps = {
  showFilterPanel: boolean;
  setShowFilterPanel: (isShown: boolean) => void;
  filterDetails: FilterDetails;
  updateFilterDetails: FilterChange;
  resetFilterDetails: () => void;
  /**
   * Called when the choices are applied, not at each tap on an option.
   */
  startSearch: () => void;
  showSelectMode: () => void;
  /** All that the list could show. */
  transactionData: readonly TransactionRecord[];
  /**
   * Gives the account rows their names and subtypes; the options in filterDetails are matched to
   * them by id.
   */
  accounts: readonly LinkedAccount[];
};

/**
 * Has the same value as the screen that the option rows log, so that events of tabs, buttons and
 * rows stay under one screen.
 */
const SCREEN = 'SortAndFilterDrawer';

/**
 * The place in this array is what the tab state holds, and the name doubles as React key, so names
 * must differ. Each render function receives the props of the whole panel and its component takes
 * what it needs.
 */
const TABS: { name: string; render: (props: FilterPanelProps) => ReactNode }[] = [
  { name: 'Sort by', render: (props) => <SortOptions {...props} /> },
  { name: 'Accounts', render: (props) => <AccountOptions {...props} /> },
  {
    name: 'Classification',
    render: (props) => <StatusOptions {...props} group="classification" />,
  },
  { name: 'IRS category', render: (props) => <StatusOptions {...props} group="irs_categories" /> },
];

const Content = (props: FilterPanelProps) => {
  const { filterDetails, setShowFilterPanel, resetFilterDetails } = props;
  const [tab, setTab] = useState(0);
  // Looks at isSelected alone, so a chosen option that is not valid at the moment still counts as
  // chosen. A sort order counts as well: with nothing but "Oldest" selected, Apply is enabled. The
  // deposit and transaction type groups stay out, since their "All" is selected from the start and
  // would keep this false.
  const isFilterNotSelected = CHOSEN_GROUPS.every((group) =>
    filterDetails[group].every(({ isSelected }) => !isSelected),
  );
  // The test uses the value of the render in which the button was pressed, from before the reset.
  // With two options chosen, the first press empties them and leaves the drawer open; once the
  // button reads "Cancel", the next press closes it.
  const clear = () => {
    resetFilterDetails();
    if (isFilterNotSelected) setShowFilterPanel(false);
  };
  // Apply is disabled while nothing is chosen, so this runs with at least one selected option.
  const apply = () => {
    setShowFilterPanel(false);
    props.startSearch();
    props.showSelectMode();
  };
  return (
    <>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        Sort and Filter
      </Text>
      <View style={panelStyles.area}>
        <View role="tablist" style={panelStyles.tabs}>
          {TABS.map(({ name }, index) => (
            <Touchable
              key={name}
              accessibilityRole="tab"
              aria-selected={index === tab}
              logEvent={{ shortDesc: 'FilterType', screen: SCREEN }}
              title={name}
              variant={CLICK_EVENT_TYPE.TAB}
              onPress={() => setTab(index)}
              style={[panelStyles.tab, index === tab && panelStyles.openTab]}
            >
              <Text
                fontWeight={index === tab ? 'SemiBold' : 'Regular'}
                color={index === tab ? themeColor.white : themeColor.offWhite}
              >
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
        <View style={panelStyles.options}>{TABS[tab].render(props)}</View>
      </View>
      <View style={panelStyles.buttons}>
        <View style={panelStyles.button}>
          <TertiaryButton
            title={isFilterNotSelected ? 'Cancel' : 'Clear All'}
            logEvent={{ shortDesc: 'ClearAllFilters', screen: SCREEN }}
            onPress={clear}
          />
        </View>
        <View style={panelStyles.button}>
          <PrimaryButton
            title="Apply"
            disabled={isFilterNotSelected}
            logEvent={{ shortDesc: 'ApplyFilters', screen: SCREEN }}
            onPress={apply}
          />
        </View>
      </View>
    </>
  );
};

/** The drawer in which a list is sorted and filtered; what is chosen counts once it is applied. */
export const FilterPanel = (props: FilterPanelProps) => (
  <DynamicBottomSheet
    isVisible={props.showFilterPanel}
    accessibilityLabel="Sort and Filter"
    onClose={() => props.setShowFilterPanel(false)}
  >
    <Content {...props} />
  </DynamicBottomSheet>
);

/**
 * Tabs and options share the row at 35 and 65 percent, so a change to one width needs the opposite
 * change to the other. The negative margin lets the row reach 16 further out on both sides than
 * the buttons.
 */
const panelStyles = StyleSheet.create({
  // Lower on a small phone, where the sheet cannot be as high as its content.
  area: { flexDirection: 'row', flexShrink: 1, height: 425, marginTop: 16, marginHorizontal: -16 },
  tabs: { width: '35%' },
  // On a small phone the longest name needs all the rest.
  tab: { minHeight: 56, justifyContent: 'center', paddingLeft: 16 },
  openTab: { backgroundColor: themeColor.black90 },
  options: { width: '65%', backgroundColor: themeColor.black90 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
