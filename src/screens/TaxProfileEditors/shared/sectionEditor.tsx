import { type ComponentType, useState } from 'react';
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { type SectionEditorProps, TaxProfileGate } from '@/common/TaxProfile';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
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

/** Stands for an editor to come. */
export const plannedEditor =
  (promise: string) =>
  ({ navigation }: SectionEditorProps) => (
    <ComingSoonFrame onBack={() => navigation.goBack()}>
      <Text center color={themeColor.silver}>
        {promise}
      </Text>
    </ComingSoonFrame>
  );
