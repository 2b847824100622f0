import type { ComponentType } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';
import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';

/** What a flow gives the editor of a section. */
export type SectionEditorProps = {
  navigation: AppNavigation;
  /** Runs once the section has been saved. */
  onPressPrimaryButton: (
    section: TaxProfileSection,
    from: { navigation: AppNavigation; taxProfileFlow: TaxProfileFlow },
  ) => void;
  /** Decides which answers are mandatory. */
  appFlow?: string;
  taxProfileFlow?: TaxProfileFlow;
  /** An empty text shows no title. */
  middleTitle?: string;
  topInfoText?: string;
  /** Runs when the backend analyses the expenses anew because of what was saved. */
  onReanalysingExpense?: () => void;
};

/** What opens an editor as one of its own screens: a flow of the tax profile. */
export type EditorHostProps<Params = unknown> = {
  navigation: AppNavigation;
  route: { name: string; params?: Params };
  section: TaxProfileSection;
  Editor: ComponentType<SectionEditorProps>;
};
