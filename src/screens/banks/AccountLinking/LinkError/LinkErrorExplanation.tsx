/*
 * Lays out a failed link from the copy that getMetaInformation picks for its error code: picture,
 * texts, retry button and, where the copy asks for them, an alternative button or a link to the
 * set-up steps. The copy has to be fetched first, because its screenName names the reports of
 * useLinkErrorMoves. The only state is whether the set-up steps are open, shared by the link that
 * opens them and the overlay that closes them.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { getMetaInformation } from './errorCopy';
import { HOW_TO_SET_UP, SetUpSteps } from './SetUpSteps';
import { useLinkErrorMoves } from './useLinkErrorMoves';

const { TERTIARY } = CLICK_EVENT_TYPE;

/** Why the link failed, another try, and for some errors a way around. */
export const LinkErrorExplanation = ({ failure }: { failure: PlaidDropErrorParams }) => {
  const copy = getMetaInformation(failure);
  // The reported text is the button's title unless the copy says otherwise. For
  // USER_SETUP_REQUIRED the button reads "Connect your statements" while "Connect another bank" is
  // reported.
  const { retryTitle, retryReport = retryTitle, alternativeType } = copy;
  const moves = useLinkErrorMoves(failure, copy.screenName);
  const [isOpen, setIsOpen] = useState(false);

  // Worked out for every error, but alternativeType decides below whether the button group has a
  // place for it.
  const alternative = shouldShowUploadStatementsFlow()
    ? { title: 'Upload statements instead', onPress: moves.onPressUploadStatements }
    : { title: 'Email your statements', onPress: moves.onPressEmailStatement };

  const toggleSetUpSteps = () => setIsOpen((wasOpen) => !wasOpen);
  // Only opening is reported, here as accountnotsetup_how; the overlay gets the bare toggle, so
  // closing logs nothing.
  const onPressHowToCompleteAccountSetup = () => {
    moves.report('how', HOW_TO_SET_UP, TERTIARY);
    toggleSetUpSteps();
  };

  // The alternative sits in the tertiary place even when its copy says SECONDARY; that value only
  // changes the kind of press reported. The fallback to TERTIARY is there because alternativeType
  // may be undefined. The overlay stays mounted next to the screen and is shown through isOpen.
  return (
    <>
      <VelmorScreen
        withoutLogo
        withBack
        onBackPress={moves.onPressBack}
        scrollableChildren
        wrapperStyles={styles.content}
        buttonCase={alternativeType ? BUTTON_GROUP.PRIMARY_TERTIARY : BUTTON_GROUP.ONLY_PRIMARY}
        primaryButtonTitle={retryTitle}
        primaryButtonOnPress={() => moves.onPressConnectAnotherBank(retryReport)}
        tertiaryButtonTitle={alternative.title}
        tertiaryButtonOnPress={() =>
          alternative.onPress(alternative.title, alternativeType ?? TERTIARY)
        }
      >
        <Image source={copy.image} resizeMode="contain" style={styles.image} />
        <Text
          center
          fontWeight="SemiBold"
          fontSize={24}
          accessibilityRole="header"
          style={styles.title}
        >
          {copy.title}
        </Text>
        <Text center color={themeColor.silver} style={styles.text}>
          {copy.subTitle}
        </Text>
        {copy.hasSetUpSteps ? (
          <Touchable onPress={onPressHowToCompleteAccountSetup} style={styles.action}>
            <Text center fontWeight="SemiBold" color={themeColor.velmorGreen}>
              {HOW_TO_SET_UP}
            </Text>
          </Touchable>
        ) : null}
      </VelmorScreen>
      <SetUpSteps isOpen={isOpen} toggle={toggleSetUpSteps} />
    </>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  image: { width: 80, height: 80, marginVertical: 20 },
  title: { marginVertical: 20, lineHeight: 32 },
  text: { lineHeight: 24 },
  action: { marginVertical: 20 },
});
