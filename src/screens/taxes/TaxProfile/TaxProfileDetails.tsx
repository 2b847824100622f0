/*
 * Lays out the selected year's tax profile as one scrolling screen: an optional header, progress
 * bar and preview cards on top, then one card for each requested section. The profile and its
 * rules are read from the store here and handed down, together with a flag that locks editing.
 * Cards do not navigate; they report an edit through onPressEdit, so each flow decides where it
 * leads.
 */
import type { ReactNode } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';
import {
  getCurrentAppYearTaxProfileDetails,
  selectTaxProfileRules,
} from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { REANALYSING_EXPENSE_STATUS, TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';
import { type SectionEditTarget, sectionCards } from './cards';
import { ReanalyseExpenseStatus } from './components/ReanalyseExpenseStatus';
import { TaxProfilePreviewCards } from './components/TaxProfilePreviewCards';
import { TaxProfileProgressBar } from './components/TaxProfileProgressBar';
import { YearControl } from './components/YearControl';

type Props = {
  navigation: Pick<AppNavigation, 'goBack'>;
  onPressEdit: (target: SectionEditTarget) => void;
  reanalysingExpenseStatus?: REANALYSING_EXPENSE_STATUS;
  renderHeaderComponent?: () => ReactNode;
  showProgressBar?: boolean;
  showPreviewCards?: boolean;
  showSwitchYear?: boolean;
  middleTitle?: string;
  taxProfileFlow?: TaxProfileFlow;
  /** In this order; by default all. */
  taxProfileSectionList?: readonly TaxProfileSection[] | null;
  /** The bottom buttons, or whatever else the frame takes. */
  buttonProperties?: Partial<VelmorScreenProps>;
};

/**
 * Object.keys returns string keys in the order they were written, so the order in sectionCards is
 * the order on screen. This list stands in when taxProfileSectionList is null or left out; an
 * empty list shows no section card.
 */
const ALL_SECTIONS = Object.keys(sectionCards) as TaxProfileSection[];

/** The selected year's tax profile, a card for each section. */
export const TaxProfileDetails = (props: Props) => {
  const { navigation, onPressEdit, taxProfileFlow, middleTitle = TAX_PROFILE_NAV_TITLE } = props;
  const { reanalysingExpenseStatus: status = REANALYSING_EXPENSE_STATUS.IDLE } = props;
  const taxProfile = useSelector(getCurrentAppYearTaxProfileDetails);
  const taxProfileRules = useSelector(selectTaxProfileRules);
  // Spread into the preview cards and the section cards alike, so both lock together while the
  // analysis runs. The other statuses leave them usable.
  const answers = {
    taxProfile,
    taxProfileRules,
    disabled: status === REANALYSING_EXPENSE_STATUS.IN_PROGRESS,
  };
  // buttonProperties is spread last, so it can replace the title, the back handling or any other
  // prop set before it.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildrenWithButton
      middleTitle={middleTitle}
      onBackPress={() => navigation.goBack()}
      rightCta={props.showSwitchYear ? <YearControl /> : undefined}
      underHeader={
        // As long as the cards wait for it, it has to be in sight.
        status === REANALYSING_EXPENSE_STATUS.IDLE ? null : (
          <ReanalyseExpenseStatus status={status} />
        )
      }
      {...props.buttonProperties}
    >
      {props.renderHeaderComponent?.()}
      {props.showProgressBar ? <TaxProfileProgressBar /> : null}
      {props.showPreviewCards ? <TaxProfilePreviewCards {...answers} /> : null}
      {(props.taxProfileSectionList ?? ALL_SECTIONS).map((section) => {
        // The capital letter matters: JSX takes a lowercase tag for a built-in element. A section
        // without a card is skipped.
        const Card = sectionCards[section];
        return Card ? (
          <Card key={section} {...answers} {...{ onPressEdit, taxProfileFlow }} />
        ) : null;
      })}
    </VelmorScreen>
  );
};
