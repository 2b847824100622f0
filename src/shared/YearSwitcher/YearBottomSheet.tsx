/*
 * Switches the tax year from a sheet with two pages: the choice of a year and, for a filed one, a
 * question. An unfiled year is set in the store at once by `choose`; a filed one goes through
 * `returnToPrevYear`, which is awaited and can be called off. Both ways end in `finish`, which
 * closes the sheet, shows the toast and goes back to the first page.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { BottomSheetStack, DynamicBottomSheetStack } from '@/kit/BottomSheet';
import { ListCard } from '@/kit/FormKit/ListCard';
import { commonStyles } from '@/kit/styles/commonStyles';
import { useToast } from '@/kit/ToastBar';
import { setCurrentYear } from '@/services/actions/session';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { returnToPrevYear } from '@/taxProfile/returnToPrevYear';
import { FiledYearQuestion } from '../AppYearChangeOverlay/FiledYearQuestion';
import { yearSwitched } from './yearSwitched';

export type YearTitles = {
  /** What the sheet says below each year. */
  currentYearTitle?: string;
  prevYearTitle?: string;
};

type Props = YearTitles & { visible: boolean; onClose: () => void; bottomOffset?: number };

/**
 * Positions of the two `BottomSheetStack.Item`s below, so their order has to match.
 */
const CHOOSE = 0;
const CONFIRM = 1;
const LOG = { shortDesc: 'SelectYearMenu' };

/** Asks first when last year's return counts as filed. */
export const YearBottomSheet = (props: Props) => {
  const { visible, onClose, bottomOffset = 0 } = props;
  const appYear = useSelector((state) => state.appYear);
  const isPrevFiled = useSelector(getFiledTaxesAnswerForPrevYear);
  const { showToast } = useToast();
  const [page, setPage] = useState(CHOOSE);

  // `appYear` is the value from the drawing in which the button was pressed, even after the store
  // has changed. The comparison thus still sees the old year and shows the toast; pressing the
  // selected year closes the sheet without one.
  const finish = (year: number) => {
    onClose();
    if (year !== appYear) showToast({ ...yearSwitched(year), bottomOffset });
    // The component stays mounted while the sheet is hidden, so without this the next opening
    // would start at the question.
    setPage(CHOOSE);
  };
  const choose = (year: number) => {
    // Nothing is dispatched yet: the year stays as it is while the question is shown.
    if (isPrevFiled && year === APP_PREV_YEAR) return setPage(CONFIRM);
    if (year !== appYear) dispatch(setCurrentYear(year));
    finish(year);
  };
  /** Who goes back or closes the sheet calls the switch off. */
  const isWanted = useRef(false);
  // The cleanup does the work. It runs when the question page is left, the sheet is hidden or the
  // component unmounts, and withdraws the wish then.
  useEffect(() => {
    const isAsked = visible && page === CONFIRM;
    if (!isAsked) return;
    return () => {
      isWanted.current = false;
    };
  }, [visible, page]);
  const switchToFiledYear = async () => {
    // Set anew on each press, since going back has cleared it. The thunk gets a function and not
    // the value, so it can ask again after the answer to the question has been withdrawn.
    isWanted.current = true;
    // Without success the sheet stays on the question, where the switch can be tried again.
    if (await dispatch(returnToPrevYear(() => isWanted.current))) finish(APP_PREV_YEAR);
  };

  // `isFiled` merely dims a row; it can still be pressed and leads to the question.
  const years = [
    { year: APP_CURR_YEAR, description: props.currentYearTitle, isFiled: false },
    { year: APP_PREV_YEAR, description: props.prevYearTitle, isFiled: isPrevFiled },
  ];
  return (
    <DynamicBottomSheetStack
      isVisible={visible}
      activeStackIndex={page}
      onStackIndexChange={setPage}
      onClose={onClose}
      portalName="yearSheet"
    >
      <BottomSheetStack.Item title="Select Year">
        <View role="radiogroup">
          {years.map(({ year, description, isFiled }) => (
            <View key={year} style={isFiled && commonStyles.opacity60}>
              <ListCard
                role="radio"
                isChecked={year === appYear}
                title={`Year ${year}`}
                description={description}
                logEvent={LOG}
                onPress={() => choose(year)}
              />
            </View>
          ))}
        </View>
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="Confirm">
        <FiledYearQuestion onSwitch={switchToFiledYear} onGoBack={() => setPage(CHOOSE)} />
      </BottomSheetStack.Item>
    </DynamicBottomSheetStack>
  );
};
