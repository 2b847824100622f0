/*
 * Shows a legal text in a scrolling panel under a large title. What differs between documents
 * comes in through the props, while the way back is decided here from the route params and the
 * onboarding state. The header button and the back handler share that decision.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLevelsSubscriber } from '@/flows/levels';
import { useBackHandler } from '@/kit/hooks';
import { Icon, SIZES, TYPE } from '@/kit/Icon';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { Text, type TextProps } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { getPrevScreenEvent } from '@/services/actions/levelsNavigation';
import { isOnboardingCompleteSelector } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';

type Props = { title: string; titleWeight: TextProps['fontWeight']; text: string };

/** A long text to read. Opened by the levels machine, it goes back through the machine. */
export const LegalScreen = ({ title, titleWeight, text }: Props) => {
  const navigation = useNavigation();
  const { params } = useAppRoute<'TOS' | 'PrivacyPolicy'>();
  const { send } = useLevelsSubscriber();
  const isOnboardingComplete = useSelector(isOnboardingCompleteSelector);

  const goBack = () => {
    // A params.screen names where the machine was, for example 'LoginComp', and is turned into the
    // event that takes it back there. Without one, as from a menu, or once onboarding is complete,
    // the screen is simply popped. Popping during onboarding would leave the machine in its old
    // state, and its next events would not fit the screen shown.
    if (params?.screen && !isOnboardingComplete) send(getPrevScreenEvent(params.screen));
    else navigation.goBack();
    // By React Native's convention, true marks the back press as handled, so the default action
    // does not follow.
    return true;
  };
  useBackHandler(goBack);

  return (
    <VelmorScreen withBack onBackPress={goBack} useNewBackground>
      <Text fontWeight={titleWeight} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.panel}>
        <ScreenScroll>
          <Text>{text}</Text>
        </ScreenScroll>
        <View style={styles.caret}>
          <Icon type={TYPE.CARET_DOWN} size={SIZES.XXS} color={themeColor.silver} />
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * With flex 1 the panel takes the height left under the title, so the text scrolls inside it. The
 * caret stands outside the scroll view and stays at the bottom.
 */
const styles = StyleSheet.create({
  title: { fontSize: 32, lineHeight: 40, marginTop: 10 },
  panel: {
    flex: 1,
    marginVertical: 16,
    padding: 16,
    gap: 16,
    borderRadius: 8,
    backgroundColor: themeColor.cardBlack,
  },
  caret: { alignItems: 'center' },
});
