import { type ComponentType, useEffect, useState } from 'react';
import { type SectionEditorProps, TaxProfileGate } from '@/shared/TaxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import type { EditorProps } from './types';

/** The editor as the flows open it: with the answers there, and for one year from then on. */
export const sectionEditor = (Editor: ComponentType<EditorProps>) => {
  const OfOneYear = (props: SectionEditorProps) => {
    const [appYear] = useState(() => getState().appYear);
    useEffect(() => {
      // Another device may have changed them. Meanwhile, or without a connection, the known ones show.
      dispatch(reloadTaxProfileOfYear(appYear)).catch(() => {});
    }, [appYear]);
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
