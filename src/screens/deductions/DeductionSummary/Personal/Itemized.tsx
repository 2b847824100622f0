/*
 * Shows the parts of the itemized deduction for the summary's year and adds an info button about
 * state and local taxes. The button looks up the rule of that year, logs the press and opens an
 * overlay with the rule's title and text.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { tappableArea } from '@/kit/theme';
import { ItemizedParts } from '@/shared/PersonalDeduction';
import { InfoOverlay } from '../components/InfoOverlay';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { getStateTaxRule } from '../data/taxRules';
import { logPress } from './logPress';

/** Explains the limit of state and local taxes. */
const TaxInfo = ({ appYear }: { appYear: number }) => {
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Looked up by year, so the label of the button and the text of the overlay change together with
  // it.
  const rule = getStateTaxRule(appYear);
  const openInfo = () => {
    logPress('info_icon', '');
    setIsInfoOpen(true);
  };
  // The overlay is mounted only while open, and its change handler is the state setter itself, so
  // a reported false removes it.
  return (
    <>
      <Touchable
        accessibilityLabel={`About ${rule.title.toLowerCase()}`}
        hitSlop={tappableArea.imgIcon}
        onPress={openInfo}
      >
        <Image source={assetIndex.whiteIIcon} style={styles.icon} />
      </Touchable>
      {isInfoOpen ? (
        <InfoOverlay title={rule.title} infoText={rule.text} onChange={setIsInfoOpen} />
      ) : null}
    </>
  );
};

/**
 * Takes the year from the summary, so that the rule explained belongs to the figures shown. The
 * press handler here only logs the category.
 */
export const Itemized = () => {
  const summary = useDeductionSummaryContext();
  return (
    <ItemizedParts
      summary={summary}
      onPressCategory={(row) =>
        logPress('categoryl2_selection_personal', row.category_display_name)
      }
      taxInfo={<TaxInfo appYear={summary.appYear} />}
    />
  );
};

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
