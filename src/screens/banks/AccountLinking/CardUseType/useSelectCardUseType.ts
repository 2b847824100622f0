import { useState } from 'react';
import { CARD_USE } from '@/constants/categories';
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { CardUsageType } from '@/contract/records/linkedAccount';
import { PREV } from '@/flows/levels/events';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goBack } from '@/kit/NavBar/goBack';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException, webengageTrackEvent } from '@/services/analytics/sinks';
import { dispatch } from '@/store/storeRef';
import { setCardUsageTypeInPendingAccountInfo } from '../pending';
import { isMortgage, notifyLinked, saveChosenAccounts } from '../saveAccounts';
import { useLinkSteps } from '../useLinkSteps';
import { usePendingAccountInfo } from '../usePendingAccountInfo';
import { useCardSteps } from './useCardSteps';

const USE_TYPES: readonly unknown[] = Object.values(CARD_USE);
const { SelectAccount, SelectCardUseType } = APP_ROUTE_NAMES.Levels;
const SCREENS_OF_THE_CHOICE: readonly string[] = [SelectAccount, SelectCardUseType];

export const useSelectCardUseType = () => {
  const steps = useLinkSteps();
  const whenInFront = useWhenInFront();
  const { info } = usePendingAccountInfo();
  const { currentCardIndex, isMoving, moveBy, ...motion } = useCardSteps();
  const [showBottomSheet, setShowBottomSheet] = useState(false);

  const { institution } = info;
  const selectedAccounts = info.new_accounts.filter(({ isSelected }) => isSelected);
  const selectedNewAccounts = selectedAccounts.filter((account) => !isMortgage(account));
  const selectedMortgageAccounts = selectedAccounts.filter(isMortgage);
  const selectedUnlinkedAccounts = info.unlinked_accounts.filter(({ isSelected }) => isSelected);
  const totalAccounts = selectedNewAccounts.length;
  const currentCard = selectedNewAccounts[currentCardIndex];
  const currentCardUsageType = currentCard?.card_usage_type ?? '';

  const reportNext = (short_desc: string, marketingFields: object) => {
    const { balance, subtype } = currentCard ?? {};
    const bank = institution.name;
    logClickEvent({
      short_desc,
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: {
        currentCardIndex,
        totalCards: totalAccounts,
        bank,
        balance,
        account_name: subtype,
        selectedOption: currentCardUsageType,
      },
    });
    webengageTrackEvent(short_desc, {
      ...marketingFields,
      totalCards: totalAccounts,
      eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS,
      bank,
      accountType: subtype,
      balance,
    });
  };

  /** Who has only gone a step back meanwhile finds nothing left to choose there. */
  const goOnFromElsewhere = () => {
    const { routes } = steps.navigation.getState();
    if (SCREENS_OF_THE_CHOICE.includes(routes.at(-1)!.name)) steps.toLinkedAccounts();
    else notifyLinked();
  };

  const save = async () => {
    reportNext('CardUseTypeOnClickNext', { currentCardIndex });
    const accounts = [
      ...selectedNewAccounts,
      ...selectedMortgageAccounts,
      ...selectedUnlinkedAccounts,
    ];
    await dispatch(
      saveChosenAccounts(accounts, () => whenInFront(steps.toLinkedAccounts, goOnFromElsewhere)),
    );
  };

  const onPrimaryButtonPress = () => {
    if (isMoving.current) return;
    if (totalAccounts === 0) {
      captureSentryException(
        new Error('SelectCardUseType no linked account '),
        'SelectCardUseTypeNoLinkedAccount',
        { totalCards: 0 },
      );
      return;
    }
    if (currentCardIndex === totalAccounts - 1) return save();
    reportNext('CardUseTypeOnClickNextSlide', { screen: 'CardUseType' });
    moveBy(1);
  };

  const goToPrevCard = () => {
    if (!isMoving.current && currentCardIndex > 0) moveBy(-1);
  };

  const onRadioButtonPress = (title: string, useType: CardUsageType) => {
    if (isMoving.current || !currentCard) return;
    logClickEvent({
      short_desc: 'CardUsageTypeOnClickCheckbox',
      text: title,
      type: CLICK_EVENT_TYPE.RADIO,
    });
    dispatch(setCardUsageTypeInPendingAccountInfo(currentCard.id, useType));
  };

  const goToPrevScreen = () => {
    logClickEvent({
      short_desc: 'CardUseTypeOnClickBack',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
      extraParams: { bank: institution.name, currentCardIndex },
    });
    steps.choose(
      () => steps.send(PREV),
      () => goBack(steps.navigation, SelectCardUseType),
    );
  };
  useBackHandler(() => {
    goToPrevScreen();
    return true;
  });

  return {
    ...motion,
    institution,
    selectedNewAccounts,
    buttonDisabled: info.isSaving,
    showBottomSheet,
    isCardUsageTypeValid: USE_TYPES.includes(currentCardUsageType),
    currentCardUsageType,
    currentCardNumber: currentCardIndex + 1,
    totalAccounts,
    goToPrevScreen,
    goToPrevCard,
    onPrimaryButtonPress,
    onRadioButtonPress,
    onBottomSheetOpen: () => setShowBottomSheet(true),
    onBottomSheetClose: () => setShowBottomSheet(false),
  };
};
