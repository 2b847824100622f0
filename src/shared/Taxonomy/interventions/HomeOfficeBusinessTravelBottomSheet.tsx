/*
 * Asks for a total and its business part, either miles driven or home area, and shows the
 * resulting share while the user types. Both numbers live here as typed, possibly as empty text,
 * and go to onSave together. The rules isPartOf and getShare decide which input is taken, what
 * share is shown and when Save is enabled.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { soFarIn } from '@/constants/years';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { INPUT_TYPE, TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { getShare, isPartOf, type Typed } from './interventionRules';
import { BUSINESS_USAGE_TYPES, type BusinessUsageType } from './interventionTypes';

type Props = {
  type: BusinessUsageType;
  /** What the tax profile has already; 0 where it has nothing. */
  answered: { total: number; forBusiness: number };
  onSave: (total: Typed, forBusiness: Typed) => unknown;
  onAddLater: () => void;
};

/**
 * Any type other than business travel gets the home-area texts.
 */
const getTexts = (type: BusinessUsageType, appYear: number) =>
  type === BUSINESS_USAGE_TYPES.BUSINESS_TRAVEL
    ? {
        heading: 'How much of your personal vehicle miles were used for work?',
        total: { title: `Miles driven ${soFarIn(appYear)}`, placeholder: 'Ex: 300 miles' },
        business: {
          title: `Business miles driven ${soFarIn(appYear)}`,
          placeholder: 'Ex: 150 miles',
        },
        share: '% of miles driven for work:',
      }
    : {
        heading: 'How much of your home area was used for work?',
        total: { title: 'Total area of your home (sq. ft.)', placeholder: '0 sq.ft.' },
        business: {
          title: 'Area of your home office space (sq. ft.)',
          placeholder: '0 sq.ft.',
        },
        share: '% home area used for work:',
      };

/**
 * Returns a logger that sends its event for the first value only. The flag belongs to the single
 * call of the hook, so the two fields below are counted apart, and a new mount starts afresh.
 */
const useOnce = (short_desc: string) => {
  const isLogged = useRef(false);
  return (newValue: Typed) => {
    if (!isLogged.current) logInfoEvent({ short_desc, extraParams: { newValue } });
    isLogged.current = true;
  };
};

export const HomeOfficeBusinessTravelBottomSheet = ({ type, answered, ...props }: Props) => {
  // The year is read for both types although only the miles texts use it, because a hook has to
  // run on each render.
  const texts = getTexts(
    type,
    useSelector((state) => state.appYear),
  );
  // Both fields start from the profile's answers and do not follow later changes of them.
  const [total, setTotal] = useState<Typed>(answered.total);
  const [forBusiness, setForBusiness] = useState<Typed>(answered.forBusiness);
  const logTotal = useOnce('UpdatedTotalBusinessUsageOnce');
  const logBusiness = useOnce('UpdatedBusinessUsageOnce');

  // The total is taken without a check against the business part, as it passes through small
  // values while being typed. Going from 300 to 100 with 150 for business leaves 150 in place, and
  // Save is disabled until the two fit again.
  const changeTotal = (value: Typed) => {
    logTotal(value);
    setTotal(value);
  };
  // A part greater than the total is dropped before it is logged or stored: with a total of 300,
  // typing 400 keeps the former value. With an empty total only 0 or empty text gets through, so
  // the total has to be filled in first.
  const changeBusiness = (value: Typed) => {
    if (!isPartOf(total, value)) return;
    logBusiness(value);
    setForBusiness(value);
  };

  // Save needs a business part that fits the total and is not zero; empty text counts as zero
  // through Number.
  return (
    <View style={formStyles.page}>
      <Text type="L" fontWeight="SemiBold">
        {texts.heading}
      </Text>
      <TextInputBox
        {...texts.total}
        type={INPUT_TYPE.NUMBER}
        value={total}
        onChangeText={changeTotal}
        selectTextOnFocus
      />
      <TextInputBox
        {...texts.business}
        type={INPUT_TYPE.NUMBER}
        value={forBusiness}
        onChangeText={changeBusiness}
        selectTextOnFocus
      />
      <Text color={themeColor.silver}>
        {texts.share}
        <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
          {` ${getShare(total, forBusiness)}%`}
        </Text>
      </Text>
      <View style={formStyles.buttons}>
        <PrimaryButton
          title="Save"
          disabled={!isPartOf(total, forBusiness) || !Number(forBusiness)}
          onPress={() => props.onSave(total, forBusiness)}
        />
        <TertiaryButton title="I'll add later to tax profile" onPress={props.onAddLater} />
      </View>
    </View>
  );
};

const formStyles = StyleSheet.create({
  page: { gap: 20 },
  buttons: { gap: 16 },
});
