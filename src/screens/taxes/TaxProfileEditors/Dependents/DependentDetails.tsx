/*
 * Lists a foldable form for each dependent, with a button to add one and a drawer for the
 * relationship. The dependents live in the editor's values and the open position belongs to the
 * caller, so this component keeps only whether the drawer is wanted. Adding, deleting and choosing
 * a relationship each hand a new array to the editor.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { FIELD_ID as F } from '@/constants/taxProfileVocabulary';
import { SecondaryButton } from '@/kit/Buttons';
import { QuestionTitle, taxProfileEditStyles, UserInput } from '@/kit/Questions';
import { commonStyles } from '@/kit/styles';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { dependentOf } from '@/taxProfile/answerForms';
import { DependentSection } from './DependentSection';
import { type FilingEditor, getDependentInputs, withoutErrorOf } from './fields';
import { RelationshipOverlay } from './RelationshipOverlay';

const RELATIONSHIP = 'Relationship to you';

type Props = {
  editor: FilingEditor;
  openPosition: number | null;
  setOpenPosition: Dispatch<SetStateAction<number | null>>;
};

/** Everybody whom the person supports, one form open at a time. */
export const DependentDetails = ({ editor, openPosition, setOpenPosition }: Props) => {
  const appYear = useSelector((state) => state.appYear);
  const dependents = editor.values.dependentDetails;
  const [isChoosing, setIsChoosing] = useState(false);
  // A position behind the end of the list also gives undefined, as after the last dependent was
  // deleted while open. No form is open then, and the drawer does not render.
  const open = openPosition === null ? undefined : dependents[openPosition];
  const openName = open?.[F.DEP_FIRST_NAME];

  const add = () => {
    logClickEvent({
      short_desc: 'TaxFilingAddAnotherDependent',
      text: 'Add another dependent',
      type: CLICK_EVENT_TYPE.SECONDARY,
    });
    // The constant still holds the list from before the edit, so its length is the index of the
    // new entry: with two dependents the new one stands at position 2.
    editor.edit({ dependentDetails: [...dependents, dependentOf(undefined)] });
    // Whoever describes somebody new must not write over another.
    setOpenPosition(dependents.length);
  };
  // The open position stays as it is, so whoever moves up takes the open form: after position 0 of
  // three is deleted, the former second dependent is open. The errors need the length from before
  // the deletion to shift correctly.
  const remove = (deleted: number) => {
    if (editor.showLoader) return;
    editor.edit({ dependentDetails: dependents.filter((_, position) => position !== deleted) });
    editor.setErrorFields((errors) => withoutErrorOf(errors, deleted, dependents.length));
  };
  // The open dependent is found by identity, so the others keep their objects and an equal entry
  // elsewhere is not touched.
  const setRelationship = (relationship: string) =>
    editor.edit({
      dependentDetails: dependents.map((one) =>
        one === open ? { ...one, [F.DEP_RELATION]: relationship } : one,
      ),
    });

  return (
    <>
      <QuestionTitle
        title="Dependent details"
        subTitle={`If you have supported someone for more than 6 months in tax year ${appYear}, you might be eligible for child/dependent tax credit.`}
        questionTitleTextStyle={taxProfileEditStyles.blockTitle}
      />
      {dependents.map((dependent, position) => {
        const isOpen = position === openPosition;
        const form = getDependentInputs(editor, position, () => setIsChoosing(true));
        // Only a folded form is marked in its header; an open one shows its inputs itself.
        const isBlocking = !isOpen && form.isBlocking;
        return (
          <DependentSection
            key={position}
            title={`Dependent ${position + 1} details`}
            firstName={dependent[F.DEP_FIRST_NAME]}
            isOpen={isOpen}
            isHighlighted={isBlocking}
            isError={isBlocking && form.wrong.length > 0}
            onPressHeader={() => setOpenPosition(isOpen ? null : position)}
            onDelete={dependents.length > 1 ? () => remove(position) : undefined}
          >
            {form.fields.map((field) => (
              <UserInput key={field.id} {...field} />
            ))}
          </DependentSection>
        );
      })}
      <SecondaryButton
        title={dependents.length === 0 ? 'Add dependent' : 'Add another dependent'}
        disabled={editor.showLoader}
        containerStyle={commonStyles.mb24}
        onPress={add}
      />
      {isChoosing && open ? (
        <RelationshipOverlay
          savedAnswer={open[F.DEP_RELATION]}
          middleText={openName ? `${openName}'s ${RELATIONSHIP}` : RELATIONSHIP}
          onOptionPress={setRelationship}
          onClose={() => setIsChoosing(false)}
        />
      ) : null}
    </>
  );
};
