/*
 * Draws a view's title and, when `h2` is present, a smaller line below it; only the title is given
 * the deduction count to fill into its text.
 */
import { View } from 'react-native';
import { TextDecorator } from '@/kit/TextDecorator';
import type { TemplateProps } from './useDynamicWebFlow';

type Props = Pick<TemplateProps, 'templateData' | 'totalDeductionCategories'> & { gap: number };

export const Headings = ({ templateData, totalDeductionCategories, gap }: Props) => (
  <View accessibilityRole="header" style={{ gap }}>
    <TextDecorator
      value={templateData.h1}
      variables={{ totalDeductionCategories }}
      type="H6"
      fontWeight="SemiBold"
      center
    />
    {templateData.h2 ? <TextDecorator value={templateData.h2} type="BASE" center /> : null}
  </View>
);
