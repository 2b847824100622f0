import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CARD_SCREENS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { getUncategorizedDeductionIds } from '@/services/transactions/categories';
import { useSelector } from '@/store/useSelector';
import { Taxonomy } from '../Taxonomy';

export type ConfirmCategoryTaxonomyProps = {
  /** Every deduction has its category: the flow goes on. */
  onDone: () => void;
  /** What the user resumes afterwards. */
  featureTitle?: string;
  /** Takes the place of going back. */
  onBackPress?: () => void;
  /** Chooses the picture. */
  flow?: 'ExportData' | 'QtcFlow';
};

/** The screen that a flow opens while the year has deductions without an IRS category. */
export const ConfirmCategoryTaxonomy = (props: ConfirmCategoryTaxonomyProps) => {
  const { onDone, featureTitle = '', flow = 'ExportData' } = props;
  const ids = useSelector(({ transactionsData, appYear }) =>
    getUncategorizedDeductionIds(transactionsData.allYearsExpenses[appYear]),
  );
  // The picker takes out what gets its category, so it keeps the list with which it was opened.
  const [listedIds, setListedIds] = useState<TransactionId[]>();
  const closeTaxonomy = () => setListedIds(undefined);
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={props.onBackPress}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Categorize expenses"
      primaryButtonOnPress={() => (ids.length > 0 ? setListedIds(ids) : onDone())}
    >
      <View style={confirmStyles.content}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          Let's categorize remaining deductions into IRS business categories
        </Text>
        {flow === 'ExportData' ? (
          <assetIndex.ConfirmCategoryIcon width={160} height={160} />
        ) : (
          <Image source={assetIndex.categoryChanging} style={confirmStyles.picture} />
        )}
        <Text fontWeight="SemiBold" center>
          {`Expenses to categorize: ${ids.length}`}
        </Text>
        <Text center color={themeColor.silver}>
          {`Resume ${featureTitle} after categorizing`}
        </Text>
      </View>
      {listedIds ? (
        <Taxonomy
          screen={CARD_SCREENS.MultipleMerchantListView}
          expenseIds={listedIds}
          hideSkip
          appScreen={featureTitle}
          close={closeTaxonomy}
          onBackPressFromQTCAndExport={closeTaxonomy}
          onDone={() => onDone()}
        />
      ) : null}
    </VelmorScreen>
  );
};

const confirmStyles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 80, height: 80 },
});
