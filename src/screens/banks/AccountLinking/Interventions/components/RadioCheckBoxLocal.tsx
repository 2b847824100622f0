import { StyleSheet, View } from 'react-native';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { ExpandableCheckbox } from './ExpandableCheckbox';

type DetailProps = { showDots?: boolean; account: LinkedAccount };

const AccountDetailBox = ({ showDots = false, account }: DetailProps) => (
  <View style={styles.account}>
    <Text fontSize={themefonts.font14} numberOfLines={1} style={styles.name}>
      {`${account.subtype}, ${account.mask}`}
    </Text>
    {showDots ? <Text fontSize={themefonts.font14}>....</Text> : null}
  </View>
);

type Props = {
  isChecked: boolean;
  title: string;
  value: string;
  subAccounts: LinkedAccount[];
  onPress: (value: string) => void;
};

/** One login with its accounts; the first stands for all until the group is opened. */
export const RadioCheckBoxLocal = ({ subAccounts, ...option }: Props) => {
  const hasMore = subAccounts.length > 1;
  return (
    <ExpandableCheckbox
      {...option}
      isRadio
      disableExpansion={!hasMore}
      getCollapsableElement={({ isExpanded }) =>
        (isExpanded ? subAccounts : subAccounts.slice(0, 1)).map((account) => (
          <AccountDetailBox key={account.id} account={account} showDots={hasMore && !isExpanded} />
        ))
      }
    />
  );
};

const styles = StyleSheet.create({
  account: {
    marginTop: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: themeColor.black,
  },
  name: { textTransform: 'capitalize' },
});
