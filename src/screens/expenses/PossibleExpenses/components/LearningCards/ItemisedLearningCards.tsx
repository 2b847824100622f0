/*
 * Leads through two steps in one page: first the category with a note on itemized deductions, then
 * its tax tip and examples. The local flag showsTips picks the step, the title and the button
 * together. The first Next only sets that flag; the second logs the end and calls onClose. Back
 * goes to the parent's onBackPress on either step and does not return to the first one.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import {
  Examples,
  hasExamples,
  IntroPage,
  type IntroProps,
  LetsLearn,
  Name,
  Picture,
  Tip,
  TopBar,
} from './parts';
import { useIntroLogs } from './useIntroLogs';

/**
 * The content grows to the full height so that it can be centred, yet still scrolls when it is
 * taller than the window.
 */
const Itemised = ({ cardDetails }: Pick<IntroProps, 'cardDetails'>) => (
  <ScrollView contentContainerStyle={introStyles.itemised}>
    <View style={introStyles.raised}>
      <LetsLearn />
    </View>
    <Picture image={cardDetails.image} />
    <Name name={cardDetails.name} />
    <Text center color={themeColor.silver} style={introStyles.note}>
      {'(Categorized as itemized\ndeductions by the IRS)'}
    </Text>
    <View style={introStyles.box}>
      <Image source={assetIndex.invoice} resizeMode="contain" style={introStyles.invoice} />
      <Text color={themeColor.silver} style={[introStyles.note, introStyles.boxText]}>
        A.I. will tell you whether you can save more with itemized deductions or the standard
        deduction.
      </Text>
    </View>
  </ScrollView>
);

/**
 * Examples are left out when both lists are empty, so the tip then ends the page.
 */
const Tips = ({ cardDetails }: Pick<IntroProps, 'cardDetails'>) => (
  <ScrollView contentContainerStyle={introStyles.tips}>
    <Picture image={cardDetails.image} />
    <Name name={cardDetails.name} />
    <Tip text={cardDetails.tax_tip} />
    {hasExamples(cardDetails) ? <Examples cardDetails={cardDetails} /> : null}
  </ScrollView>
);

/** Explains a kind of expense that belongs to the person, and not to the business. */
export const ItemisedLearningCards = ({ cardDetails, onClose, onBackPress }: IntroProps) => {
  // Nothing sets this back to false. React keeps it while the component stays mounted, so another
  // card starts at the first step only after a remount.
  const [showsTips, setShowsTips] = useState(false);
  // The returned function is called on the last Next alone; leaving by Back does not call it.
  const logEnd = useIntroLogs(cardDetails.name);
  return (
    <IntroPage>
      <TopBar title={showsTips ? 'Tax Tips' : undefined} onBackPress={onBackPress} />
      <View style={introStyles.content}>
        {showsTips ? <Tips cardDetails={cardDetails} /> : <Itemised cardDetails={cardDetails} />}
      </View>
      <View style={introStyles.button}>
        {showsTips ? (
          <PrimaryButton
            title="Next"
            onPress={() => {
              // Comes before onClose, which hands control back to the parent.
              logEnd();
              onClose();
            }}
          />
        ) : (
          <TertiaryButton title="Next" onPress={() => setShowsTips(true)} />
        )}
      </View>
    </IntroPage>
  );
};

/**
 * In the box, boxText has to follow note in the style array so that its zero top margin overrides
 * the 8 from note. Its flex fills the width beside the invoice picture.
 */
const introStyles = StyleSheet.create({
  content: { flex: 1, marginBottom: 20 },
  itemised: { flexGrow: 1, justifyContent: 'center' },
  tips: { flexGrow: 1 },
  raised: { marginBottom: 20 },
  note: { fontSize: themefonts.font13, lineHeight: 18, marginTop: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '95%',
    alignSelf: 'center',
    marginTop: 55,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  boxText: { flex: 1, marginTop: 0 },
  invoice: { width: 48, height: 48 },
  button: { width: '90%', alignSelf: 'center' },
});
