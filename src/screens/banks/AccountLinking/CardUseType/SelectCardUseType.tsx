import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CARD_USE } from '@/constants/categories';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { NavBar } from '@/kit/NavBar';
import { BottomNavigationContainer, OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { AccountCardCarousel } from './AccountCardCarousel';
import { UseTypeBottomSheet } from './UseTypeBottomSheet';
import { useIsShortWindow } from './useIsShortWindow';
import { useSelectCardUseType } from './useSelectCardUseType';

export const radioOptions = [
  { title: 'Business and personal expenses', useType: CARD_USE.BUSINESS_AND_PERSONAL },
  { title: 'Business expenses only', useType: CARD_USE.BUSINESS_ONLY },
  { title: 'Personal expenses only', useType: CARD_USE.PERSONAL_ONLY },
];

const QUESTION = 'This account is used for';

type Props = ReturnType<typeof useSelectCardUseType>;

const Options = (props: Props) => {
  const { bottomContainerOpacity: opacity } = props;
  const faded = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: 50 * (1 - opacity.value) }],
  }));
  return (
    <Animated.View style={[styles.options, faded]}>
      <View style={styles.question}>
        <Text accessibilityRole="header">{QUESTION}</Text>
        <Touchable
          accessibilityLabel="What the options mean"
          hitSlop={10}
          onPress={props.onBottomSheetOpen}
        >
          <Icon type={Icon.TYPE.INFORMATION} size={Icon.SIZES.XS} color={themeColor.silver} />
        </Touchable>
      </View>
      <View role="radiogroup" aria-label={QUESTION}>
        {radioOptions.map(({ title, useType }) => (
          <OnboardingRevampCheckBox
            key={useType}
            isRadio
            isChecked={useType === props.currentCardUsageType}
            title={title}
            value={useType}
            onPress={() => props.onRadioButtonPress(title, useType)}
          />
        ))}
      </View>
    </Animated.View>
  );
};

const Grid = () => {
  const { width, height } = useWindowDimensions();
  const isShort = useIsShortWindow();
  return (
    <View style={[styles.grid, { height: height * (isShort ? 0.27 : 0.32) }]} aria-hidden>
      <assetIndex.CardTypeGrid width={width} height={width * 0.8} />
    </View>
  );
};

export const SelectCardUseTypeRevamp = (props: Props) => {
  const { buttonDisabled, currentCardNumber, totalAccounts } = props;
  return (
    <>
      <VelmorScreen useNewBackground withoutHeader containerStyle={styles.fullWidth}>
        <Grid />
        <NavBar
          withoutLogo
          withBack
          middleTitle="Classify your accounts"
          onBackPress={props.goToPrevScreen}
          mainContainerStyles={styles.navBar}
        />
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={buttonDisabled && styles.untouchable}
          contentContainerStyle={styles.content}
        >
          <AccountCardCarousel
            accounts={props.selectedNewAccounts}
            institution={props.institution}
            index={props.carouselIndex}
          />
          <Options {...props} />
        </ScrollView>
        <View style={styles.footer}>
          <Text fontSize={themefonts.font12} color={themeColor.silver} style={styles.counter}>
            {`Account: ${currentCardNumber}/${totalAccounts}`}
          </Text>
          <BottomNavigationContainer
            numberOfProgressBar={totalAccounts}
            currentIndex={currentCardNumber - 1}
            onBack={props.goToPrevCard}
            onNext={props.onPrimaryButtonPress}
            disableBack={currentCardNumber === 1}
            disableNext={!props.isCardUsageTypeValid || buttonDisabled}
            isLoading={buttonDisabled}
          />
        </View>
      </VelmorScreen>
      {props.showBottomSheet ? <UseTypeBottomSheet onClose={props.onBottomSheetClose} /> : null}
    </>
  );
};

export const SelectCardUseTypeFC = () => <SelectCardUseTypeRevamp {...useSelectCardUseType()} />;

const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: 0 },
  grid: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  navBar: { backgroundColor: 'transparent' },
  untouchable: { pointerEvents: 'none' },
  content: { paddingTop: 16, paddingBottom: 8 },
  options: { paddingHorizontal: 16, paddingTop: 28 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 14 },
  footer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  counter: { textAlign: 'right', marginBottom: 8 },
});
