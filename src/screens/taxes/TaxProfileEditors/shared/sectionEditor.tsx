import { type ComponentType, useState } from 'react';
import { type SectionEditorProps, TaxProfileGate } from '@/shared/TaxProfile';
import { getState } from '@/store/storeRef';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import type { EditorProps } from './types';

/** The editor as the flows open it: with the answers there, and for one year from then on. */
export const sectionEditor = (Editor: ComponentType<EditorProps>) => {
  const OfOneYear = (props: SectionEditorProps) => {
    const [appYear] = useState(() => getState().appYear);
    return <Editor {...props} appYear={appYear} />;
  };
  return (props: SectionEditorProps) => (
    <TaxProfileGate
      navigation={props.navigation}
      middleTitle={props.middleTitle ?? TAX_PROFILE_NAV_TITLE}
    >
      <OfOneYear {...props} />
    </TaxProfileGate>
  );
};
