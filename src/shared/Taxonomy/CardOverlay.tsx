/*
 * Puts together the sheets in which an expense's category is confirmed. The state and handlers
 * come from useCardOverlay, and this component distributes them over a stack of two pages, choice
 * and intervention, and two further sheets beside it. Only the open tax tip is kept here.
 */
import { useState } from 'react';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import { BottomSheetStack } from '@/kit/BottomSheet';
import type { CardOverlayProps } from './cardOverlayProps';
import { IRSCategoryTip } from './IRSCategoryTip';
import { IRSCategoryUpdatedBS } from './IRSCategoryUpdatedBS';
import { InterventionPage } from './interventions/InterventionPage';
import { RenderMedicalSheet } from './RenderMedicalSheet';
import { TaxonomyBottomSheet } from './TaxonomyBottomSheet';
import { useCardOverlay } from './useCardOverlay';

/** Confirms the IRS category of expenses before they become deductions. */
export const CardOverlay = (props: CardOverlayProps) => {
  // What remains in overlay is used for the stack's position and its changes. onBack is taken out
  // because it serves as the medical sheet's undo.
  const { sheet, notice, isMedicalSheetShown, interventions, onBack, ...overlay } =
    useCardOverlay(props);
  // The entry is both the tip's content and its switch: setting one opens the tip, undefined
  // closes it and leaves the texts to their empty fallbacks.
  const [tip, setTip] = useState<IrsCategoryEntry>();
  // The first page shows either the medical sheet or the category list. Continuing from the
  // medical sheet calls the same handleConfirm that the list receives with the rest of sheet.
  return (
    <>
      <BottomSheetStack
        index={overlay.sheetIndex}
        onChange={overlay.onSheetChange}
        activeStackIndex={interventions.activeStackIndex}
        onStackIndexChange={interventions.onPageBack}
        mountOnlyOnVisible
        enableContentPanningGesture={false}
      >
        <BottomSheetStack.Item title={isMedicalSheetShown ? '' : 'Select IRS category'}>
          {isMedicalSheetShown ? (
            <RenderMedicalSheet
              appScreen={props.appScreen}
              onContinue={sheet.handleConfirm}
              onUndo={onBack}
            />
          ) : (
            <TaxonomyBottomSheet {...sheet} openTaxTip={setTip} />
          )}
        </BottomSheetStack.Item>
        <BottomSheetStack.Item title={interventions.title}>
          <InterventionPage
            interventions={interventions}
            merchantName={sheet.merchantName}
            handleAnotherCategory={sheet.handleAnotherCategory}
          />
        </BottomSheetStack.Item>
      </BottomSheetStack>
      <IRSCategoryTip
        isVisible={tip !== undefined}
        title={tip?.name ?? ''}
        description={tip?.tax_tip ?? ''}
        examples={tip?.included}
        onClose={() => setTip(undefined)}
      />
      <IRSCategoryUpdatedBS
        isVisible={notice.isIRSCategoryBSVisible}
        onClose={notice.onCloseIRSCategoryUpdatedBS}
      />
    </>
  );
};
