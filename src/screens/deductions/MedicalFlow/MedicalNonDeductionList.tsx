/*
 * Moves the undecided medical expenses to Non-Deduction as soon as it is mounted and shows how
 * that went. The stage runs from saving to saved or refused, and it picks the texts, the button's
 * title and what the button does. The promise of the running move is kept in a ref, so that Next
 * can wait for it. Leaving backwards undoes the move through the shared flow context, while
 * leaving forwards first needs an accepted move.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { MerchantList } from './components/MerchantList';
import { useMedicalFlowContext } from './MedicalFlowContext';

/**
 * The keys double as the type of the stage, so a new stage needs its texts here before it
 * compiles.
 */
const TEXTS = {
  saving: {
    title: 'Moving medical expenses to Non-Deduction',
    hint: 'You can always change it later',
  },
  saved: {
    title: 'Following Medical expenses moved to Non-Deduction:',
    hint: 'You can always change it later',
  },
  refused: {
    title: 'Following Medical expenses could not be moved:',
    hint: 'They still wait for your decision',
  },
};

/** Opening it decides all medical expenses at once; going back undoes that. */
export const MedicalNonDeductionList = () => {
  const navigation = useAppNavigation();
  const flow = useMedicalFlowContext();
  const ifInFront = useIfInFront();
  const [stage, setStage] = useState<keyof typeof TEXTS>('saving');
  // Holds the latest move, not the first one: a retry replaces it, and goOn then waits for the new
  // answer. As a ref it can change without another render.
  const move = useRef<Promise<boolean>>(undefined);
  const startMove = () => {
    // Matters for a retry, where it takes the title and the button back from their refused form
    // while the new request runs.
    setStage('saving');
    move.current = flow.changeTxnsStatus(CLASSIFICATION_STATUS.NON_DEDUCTION);
    return move.current.then((isSaved) => setStage(isSaved ? 'saved' : 'refused'));
  };
  const begin = useEffectEvent(() => void startMove());
  // The empty list starts the move once per mount; later renders, such as those caused by
  // setStage, must not send it again.
  useEffect(() => begin(), []);
  // Serves both the header's back button and the system's, so either way out treats the move
  // alike.
  const goBack = () => {
    // A refused move has been taken back already.
    if (stage !== 'refused') flow.undoClassification();
    navigation.goBack();
  };
  useBackHandler(goBack);
  const goOn = async () => {
    // Next can be pressed while the move is still being saved. If the answer is a refusal, the
    // person stays here and finds the button turned into Try again.
    if (!(await move.current)) return;
    ifInFront(() => {
      flow.disableMedicalLearningCard();
      flow.navigateToCardScreen(true);
    });
  };
  const { title, hint } = TEXTS[stage];
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={stage === 'refused' ? 'Try again' : 'Next'}
      primaryButtonOnPress={stage === 'refused' ? startMove : goOn}
      containerStyle={listStyles.content}
    >
      <View>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          {title}
        </Text>
        <Text color={themeColor.silver} style={listStyles.hint}>
          {hint}
        </Text>
      </View>
      <MerchantList {...flow.getMerchantWiseMedicalList()} icon={assetIndex.learnSolidReject} />
      <Text type="S" color={themeColor.silver}>
        {`We will let you know during tax time if your potential medical expenses cross $${flow.formattedMedicalIncome} from all your linked statements.`}
      </Text>
    </VelmorScreen>
  );
};

const listStyles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  hint: { marginTop: 4 },
});
