import { useState } from 'react';
import { View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { logClickEvent } from '@/services/analytics/events';
import { DRAWER, getCredentialCopy } from '../data/sheetPages';
import { CONTINUE, SheetPage } from './SheetPage';

const USERNAME_TYPE = { EXISTING: '0', DIFFERENT: '1', NONE: '' } as const;
type UsernameType = (typeof USERNAME_TYPE)[keyof typeof USERNAME_TYPE];

type Props = { institutionId: string; onExisting: () => unknown; onDifferent: () => unknown };

export const SelectUsernameType = ({ institutionId, onExisting, onDifferent }: Props) => {
  const [selected, setSelected] = useState<UsernameType>(USERNAME_TYPE.NONE);
  const word = getCredentialCopy(institutionId);
  const options = [
    {
      value: USERNAME_TYPE.EXISTING,
      title: `Connect with existing ${word}`,
      subtitle: 'Account with same login credentials as the previously linked accounts',
      run: onExisting,
    },
    {
      value: USERNAME_TYPE.DIFFERENT,
      title: `Use a different ${word}`,
      subtitle: 'Different login credentials, e.g. spouse, business accounts',
      run: onDifferent,
    },
  ];
  const option = options.find(({ value }) => value === selected);

  const onContinue = () => {
    logClickEvent({
      short_desc: `${DRAWER}_continue`,
      text: CONTINUE,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { selectedOption: option?.title, institutionId },
    });
    return option?.run();
  };

  return (
    <SheetPage isChosen={option !== undefined} onContinue={onContinue}>
      <View role="radiogroup">
        {options.map(({ value, title, subtitle }) => (
          <OnboardingRevampCheckBox
            key={value}
            isRadio
            isCheckboxMultiline
            isChecked={value === selected}
            title={title}
            subtitle={subtitle}
            value={value}
            onPress={setSelected}
          />
        ))}
      </View>
    </SheetPage>
  );
};
