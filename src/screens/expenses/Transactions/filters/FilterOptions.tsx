/*
 * Draws the rows of choices shown under the drawer's tabs. Each list turns the options of one
 * filter group into rows that read their check mark and dimming from filterDetails, so no choice
 * is kept here. A press first logs the choice and then hands group and key to updateFilterDetails;
 * the row looks different once the owner passes the changed filterDetails back down. The account
 * list starts from the linked accounts and looks up the option that belongs to each, whereas the
 * other lists walk the options themselves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { TransactionRecord } from '@/contract/records/transactions';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { labelOfStatus } from './FilterBar';
import { type FilterDetails, type FilterOption, getAccountsList } from './filterDetails';
import type { FilterChange } from './filterRules';

type Props = { filterDetails: FilterDetails; updateFilterDetails: FilterChange };

/**
 * Holds what the events of the three lists have in common; the callers differ in text, type and
 * extra parameters.
 */
const logChoice = (text: string, type: ClickEventType, extraParams: Record<string, string>) =>
  logClickEvent({
    short_desc: 'SortAndFilters',
    text,
    type,
    screen: 'SortAndFilterDrawer',
    extraParams,
  });

type RowProps = {
  title: string;
  subtitle?: string;
  /**
   * May be undefined, because the account list looks its option up by id and may find none.
   */
  option?: FilterOption;
  isRadio?: boolean;
  onPress: () => void;
};

const Option = ({ title, subtitle, option, isRadio, onPress }: RowProps) => {
  // A row without an option counts as disabled too: `!undefined` is true, just as for an option
  // whose isValid is false.
  const isDisabled = !option?.isValid;
  return (
    <CheckBoxWithTitle
      isRadio={isRadio}
      isBordered={false}
      checked={option?.isSelected ?? false}
      disabled={isDisabled}
      onPress={onPress}
      accessibilityLabel={subtitle ? `${title}, ${subtitle}` : title}
      title={
        <View style={optionStyles.texts}>
          <Text numberOfLines={subtitle ? 1 : undefined}>{title}</Text>
          {subtitle ? (
            <Text type="S" color={themeColor.silver}>
              {subtitle}
            </Text>
          ) : null}
        </View>
      }
      containerStyle={[optionStyles.option, isDisabled && optionStyles.disabled]}
    />
  );
};

/**
 * The sort list passes the radio group role because its rows are radios. The other lists pass
 * none, as several of their rows can be checked together.
 */
const Options = ({ role, children }: { role?: 'radiogroup'; children: ReactNode }) => (
  <ScrollView role={role} contentContainerStyle={optionStyles.list}>
    {children}
  </ScrollView>
);

/**
 * A second press on the chosen order takes it back, since updateFilterDetails flips the tapped
 * sort option and unselects the rest. Unlike usual radios, these can therefore all be off.
 */
export const SortOptions = ({ filterDetails, updateFilterDetails }: Props) => (
  <Options role="radiogroup">
    {filterDetails.sort.map((option) => {
      // Turning the key into text is harmless here because the sort keys are strings;
      // updateFilterDetails compares keys with ===.
      const title = String(option.key);
      return (
        <Option
          key={title}
          isRadio
          title={title}
          option={option}
          onPress={() => {
            logChoice(title, CLICK_EVENT_TYPE.RADIO, { case: 'sort', sortCriterion: title });
            updateFilterDetails('sort', title);
          }}
        />
      );
    })}
  </Options>
);

/**
 * Raises the first character of the text and of each word after white space, and leaves the others
 * as they are: "credit card, 1234" becomes "Credit Card, 1234".
 */
const capitalised = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

export const AccountOptions = (
  props: Props & {
    accounts: readonly LinkedAccount[];
    transactionData: readonly TransactionRecord[];
  },
) => {
  // Accounts without a transaction in transactionData get no row. This differs from an account
  // whose option is not valid at the moment: that one stays, dimmed and disabled.
  const used = new Set(getAccountsList(props.transactionData));
  return (
    <Options>
      {props.accounts
        .filter(({ id }) => used.has(id))
        .map(({ id, mask, subtype, plaid_institution: { name } }) => (
          <Option
            key={id}
            title={name}
            subtitle={capitalised(mask ? `${subtype}, ${mask}` : subtype)}
            option={props.filterDetails.accounts.find(({ key }) => key === id)}
            onPress={() => {
              logChoice(name, CLICK_EVENT_TYPE.LIST_ITEM, {
                case: 'accounts',
                sortCriterion: name,
                accountSubtype: subtype,
              });
              // The id goes on unconverted, because keys are compared with === and a number turned
              // into text would match no option. The third argument, such as "Bank,checking", is
              // stored on the tapped option as its accountName.
              props.updateFilterDetails('accounts', id, `${name},${subtype}`);
            }}
          />
        ))}
    </Options>
  );
};

/**
 * Ties each group to the name under which it is logged and to the way its keys become titles. The
 * logged name can differ from the group: irs_categories is logged as "category". Categories are
 * shown by their own key.
 */
const GROUPS = {
  classification: { case: 'classification', labelOf: labelOfStatus },
  irs_categories: { case: 'category', labelOf: String },
};

export const StatusOptions = (props: Props & { group: keyof typeof GROUPS }) => {
  const { group, filterDetails, updateFilterDetails } = props;
  const { case: name, labelOf } = GROUPS[group];
  return (
    <Options>
      {filterDetails[group].map((option) => {
        // The same text serves as React key, logged criterion and argument of updateFilterDetails.
        // This relies on the keys of both groups being strings, since a number would no longer
        // equal its option's key after the conversion.
        const key = String(option.key);
        const title = labelOf(option.key);
        return (
          <Option
            key={key}
            title={title}
            option={option}
            onPress={() => {
              logChoice(title, CLICK_EVENT_TYPE.LIST_ITEM, { case: name, sortCriterion: key });
              updateFilterDetails(group, key);
            }}
          />
        );
      })}
    </Options>
  );
};

const optionStyles = StyleSheet.create({
  list: { paddingVertical: 8, paddingHorizontal: 6 },
  option: { marginBottom: 0 },
  disabled: { opacity: 0.2 },
  texts: { flex: 1, marginLeft: 10 },
});
