import { TextDecorator } from '@/kit/TextDecorator';
import { ButtonsIntro } from './ButtonsIntro';
import type { IntroVariantProps } from './ConnectStatementsIntroVariant';

/** For users who were promised automated taxes on the website. */
export const ConnectStatementsIntroWeb = (props: IntroVariantProps) => (
  <ButtonsIntro
    {...props}
    screenView="AutomateTaxesPF2SelectScreenView"
    heading={
      <>
        <TextDecorator
          type="H6"
          fontWeight="SemiBold"
          center
          value="Add your expenses for A.I. to find all deductions"
        />
        <TextDecorator center value="{{Let’s automate your deduction tracking!|color|silver}}" />
      </>
    }
  />
);
