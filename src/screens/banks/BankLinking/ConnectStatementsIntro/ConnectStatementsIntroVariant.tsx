/*
 * Shows the introduction as a group of radio options with a single Next button. The selected id is
 * the one piece of state kept here; Next passes it to goOnWith, which logs the choice and then
 * links, opens the sheet or adds the demo bank. The illustration calls the same function with the
 * demo bank's id, leaving the selection as it is.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { isInternalUser } from '@/constants/helpers/formats';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { usePictureHeight } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { EmailOrUploadBottomSheet } from './EmailOrUploadBottomSheet';
import { ILLUSTRATION_HEIGHT, Illustration } from './Illustration';
import { DEMO_BANK_OPTION, getNonPlaidOptionConfig, LINK_OPTION, OPTION_ID } from './options';
import { RadioButtonLocal } from './RadioButtonLocal';
import type { IntroMoves } from './useIntroMoves';
import { useIntroScreen } from './useIntroScreen';

export type IntroVariantProps = { email?: string | null; moves: IntroMoves };

/**
 * Read once when the module loads: a window 799 points high gives 200, one of 800 the full
 * illustration height.
 */
const FULL_HEIGHT = Dimensions.get('window').height < 800 ? 200 : ILLUSTRATION_HEIGHT;

export const ConnectStatementsIntroVariant = ({ email, moves }: IntroVariantProps) => {
  const illustrationHeight = usePictureHeight(FULL_HEIGHT, 400);
  // Linking is selected from the start, so Next has an option to go on with before anything is
  // pressed.
  const [selectedId, setSelectedId] = useState<number>(OPTION_ID.LINK);
  const { goBack, isSheetShown, showSheet, hideSheet } = useIntroScreen('PF2SelectScreenView');
  // A new array in each render, so the push below does not pile up entries.
  const options = [LINK_OPTION, getNonPlaidOptionConfig()];
  if (isInternalUser(email)) options.push(DEMO_BANK_OPTION);

  const goOnWith = (id: number) => {
    // The demo bank is added for the lookup because the illustration can ask for it when the list
    // lacks it. For internal users it occurs twice, and find takes the first.
    const option = [...options, DEMO_BANK_OPTION].find((one) => one.id === id);
    // The text is 'Next' even when the illustration led here; selectedOption shows what was really
    // chosen.
    logClickEvent({
      short_desc: 'PF2SelectScreenNextClick',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { selectedOption: option?.title },
    });
    if (id === OPTION_ID.LINK) moves.linkAccounts();
    else if (id === OPTION_ID.STATEMENTS) showSheet();
    else void moves.handleVMDummyAccount();
  };

  return (
    <>
      <VelmorScreen
        withoutLogo
        withBack={Boolean(goBack)}
        onBackPress={goBack}
        useNewBackground
        scrollableChildren
        childrenWrapperProps={{ bounces: false, overScrollMode: 'never' }}
        wrapperStyles={styles.content}
        buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
        primaryButtonTitle="Next"
        primaryButtonOnPress={() => goOnWith(selectedId)}
      >
        <Text center fontWeight="SemiBold" accessibilityRole="header" style={styles.heading}>
          {"Let's fetch your expenses\nfor A.I. to find deductions"}
        </Text>
        <Illustration
          fillsSpace
          height={illustrationHeight}
          handleDummyAccount={() => goOnWith(OPTION_ID.DEMO_BANK)}
        />
        <View role="radiogroup" aria-label="How to add your expenses" style={styles.options}>
          {options.map((option) => (
            <RadioButtonLocal
              key={option.id}
              option={option}
              isSelected={option.id === selectedId}
              isRecommended={option.id === OPTION_ID.LINK}
              onPress={setSelectedId}
            />
          ))}
        </View>
      </VelmorScreen>
      {isSheetShown ? <EmailOrUploadBottomSheet onClose={hideSheet} moves={moves} /> : null}
    </>
  );
};

const styles = StyleSheet.create({
  content: { justifyContent: 'flex-end' },
  heading: { fontSize: 24, lineHeight: 29 },
  options: { gap: 12, paddingTop: 10 },
});
