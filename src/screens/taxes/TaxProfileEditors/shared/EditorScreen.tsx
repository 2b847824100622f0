import type { ReactNode } from 'react';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { taxProfileEditStyles } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { TaxProfileScrollView } from './TaxProfileScrollView';
import { UserConfirmationPopUp } from './UserConfirmationPopUp';
import type { TaxProfileEditScreenState } from './useTaxProfileEditScreen';

type Props<Values extends object> = {
  editor: TaxProfileEditScreenState<Values>;
  /** Something in the form is missing or wrong. */
  isBlocked?: boolean;
  /** By default the section is saved without a question. */
  onSave?: () => void;
  children: ReactNode;
  /** Pickers and sheets, which stand beside the form. */
  overlays?: ReactNode;
};

/** The frame of every section editor: title, form, Save, and the question before leaving. */
export const EditorScreen = <Values extends object>(props: Props<Values>) => {
  const { editor, isBlocked = false, onSave, children, overlays } = props;
  const { topInfoText, userConfirmationPopup, showLoader } = editor;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={editor.middleTitle}
      onBackPress={editor.handleNavigationBack}
      showLoader={showLoader}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={editor.primaryButtonTitle}
      primaryButtonDisabled={showLoader || isBlocked}
      primaryButtonOnPress={onSave ?? (() => editor.handleOnPressSave())}
    >
      <TaxProfileScrollView>
        {topInfoText ? (
          <Text type="S" fontWeight="SemiBold" style={taxProfileEditStyles.topInfoText}>
            {topInfoText}
          </Text>
        ) : null}
        {children}
      </TaxProfileScrollView>
      {overlays}
      {userConfirmationPopup ? <UserConfirmationPopUp {...userConfirmationPopup} /> : null}
    </VelmorScreen>
  );
};
