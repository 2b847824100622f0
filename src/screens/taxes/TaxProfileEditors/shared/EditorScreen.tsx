import type { ReactNode } from 'react';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { taxProfileEditStyles } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { EditorForm } from './getInputFields';
import { TaxProfileScrollView } from './TaxProfileScrollView';
import { UserConfirmationPopUp } from './UserConfirmationPopUp';
import type { TaxProfileEditScreenState } from './useTaxProfileEditScreen';

type Form = Pick<EditorForm, 'isBlocking' | 'wrong'> & {
  /** Unfolds it. */
  open?: () => void;
};

type Props<Values extends object> = {
  editor: TaxProfileEditScreenState<Values>;
  /** All that is saved together, in the order in which it stands on the screen. */
  forms?: readonly Form[];
  /** By default the section is saved without a question. */
  onSave?: () => void;
  children: ReactNode;
  /** Pickers and sheets, which stand beside the form. */
  overlays?: ReactNode;
};

/** The frame of every section editor: title, form, Save, and the question before leaving. */
export const EditorScreen = <Values extends object>(props: Props<Values>) => {
  const { editor, forms = [], onSave, children, overlays } = props;
  const { topInfoText, userConfirmationPopup, showLoader } = editor;

  const save = () => {
    const faulty = forms.find(({ wrong }) => wrong.length > 0);
    if (!faulty) return onSave ? onSave() : editor.handleOnPressSave();
    faulty.open?.();
    editor.showErrors(forms.flatMap(({ wrong }) => wrong));
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={editor.middleTitle}
      onBackPress={editor.handleNavigationBack}
      showLoader={showLoader}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={editor.primaryButtonTitle}
      primaryButtonDisabled={showLoader || forms.some(({ isBlocking }) => isBlocking)}
      primaryButtonOnPress={save}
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
