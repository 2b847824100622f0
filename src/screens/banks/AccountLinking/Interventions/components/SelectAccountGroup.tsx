import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getOrdinalSuffix, pluralizeWord } from '@/constants/helpers/texts';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { logClickEvent } from '@/services/analytics/events';
import { getMultipleItemAccountsGroup } from '../data/bankAccounts';
import { DRAWER, getCredentialCopy } from '../data/sheetPages';
import { RadioCheckBoxLocal } from './RadioCheckBoxLocal';
import { CONTINUE, SheetPage } from './SheetPage';

type AccountGroupOption = {
  title: string;
  eventName: string;
  value: string;
  subAccounts: LinkedAccount[];
};

const getOptions = (accounts: LinkedAccount[], word: string, state: string): AccountGroupOption[] =>
  Object.entries(getMultipleItemAccountsGroup(accounts)).map(([value, subAccounts], index) => {
    const count = subAccounts.length;
    const noun = pluralizeWord({ singularWord: 'account', pluralWord: 'accounts', count });
    const eventName = `Group with ${getOrdinalSuffix(index + 1)} ${word}:`;
    return { title: `${eventName}\n${count} ${noun} ${state}`, eventName, value, subAccounts };
  });

type Props = {
  isUnlinkedCase?: boolean;
  institutionId: string;
  accounts: LinkedAccount[];
  onContinue: (itemId: number) => unknown;
};

/** The accounts of a bank by the login they came from. */
export const SelectAccountGroup = (props: Props) => {
  const { isUnlinkedCase = false, institutionId, accounts, onContinue } = props;
  const [selected, setSelected] = useState('');
  const state = isUnlinkedCase ? 'unlinked' : 'linked';
  const options = getOptions(accounts, getCredentialCopy(institutionId), state);
  const option = options.find(({ value }) => value === selected);

  return (
    <SheetPage
      isChosen={option !== undefined}
      onContinue={() => {
        logClickEvent({
          short_desc: `${DRAWER}_${isUnlinkedCase ? 'relink' : 'existing'}_continue`,
          text: CONTINUE,
          type: CLICK_EVENT_TYPE.PRIMARY,
          extraParams: { selectedOption: option?.eventName },
        });
        return onContinue(Number(selected));
      }}
    >
      <Text style={styles.heading}>
        {isUnlinkedCase
          ? 'Select the group of accounts you want to relink'
          : 'Select the group to which you want to connect new accounts'}
      </Text>
      <ScrollView role="radiogroup" showsVerticalScrollIndicator={false} style={styles.list}>
        {options.map(({ value, title, subAccounts }) => (
          <RadioCheckBoxLocal
            key={value}
            isChecked={value === selected}
            title={title}
            value={value}
            subAccounts={subAccounts}
            onPress={setSelected}
          />
        ))}
      </ScrollView>
    </SheetPage>
  );
};

const styles = StyleSheet.create({
  heading: { marginBottom: 16, lineHeight: 24 },
  list: { flex: 1, marginBottom: 12 },
});
