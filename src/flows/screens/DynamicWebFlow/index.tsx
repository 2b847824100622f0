import type { ComponentType } from 'react';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Template1 } from './Template1';
import { Template2 } from './Template2';
import {
  type DynamicWebFlowProps,
  type TemplateProps,
  useDynamicWebFlow,
} from './useDynamicWebFlow';

const templates: Partial<Record<string, ComponentType<TemplateProps>>> = {
  TEMPLATE_1: Template1,
  TEMPLATE_2: Template2,
};

/** One screen of the flow that the backend describes. */
export const DynamicWebFlow = (props: DynamicWebFlowProps) => {
  const { currentScreenTemplateType, currentScreenViewData, ...shared } = useDynamicWebFlow(props);
  const Template = templates[currentScreenTemplateType ?? ''];
  if (Template && currentScreenViewData)
    return <Template {...shared} templateData={currentScreenViewData} />;
  // Nothing to show; phones without a back button need a way out all the same.
  return <VelmorScreen useNewBackground withoutLogo withBack onBackPress={shared.onBackPress} />;
};
