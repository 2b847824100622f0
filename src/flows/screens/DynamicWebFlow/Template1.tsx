/*
 * Lays out one view inside the shared frame, with the headings first and the illustration centred
 * in the height that remains. It asks the frame for the gradient and passes on neither a button
 * opacity nor `lottieData`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';
import { logDebugEvent } from '@/services/analytics/events';
import { DynamicIllustration } from './DynamicIllustration';
import { Frame } from './Frame';
import { Headings } from './Headings';
import type { TemplateProps } from './useDynamicWebFlow';

/** The texts above a picture. */
export const Template1 = (props: TemplateProps) => {
  const { templateData, flowName } = props;
  const logOpening = useEffectEvent(() =>
    logDebugEvent({ short_desc: 'ThisIsTemplate1', extraParams: { flowName } }),
  );
  // Tied to mounting, so a change of view on the same screen logs no second event.
  useEffect(() => logOpening(), []);
  return (
    <Frame {...props} shouldShowLinearGradient>
      <Headings {...props} gap={10} />
      <View style={styles.picture}>
        <DynamicIllustration
          illustrationType={templateData.illustrationType}
          illustration={templateData.illustration}
          cachedFiles={props.cachedFiles}
        />
      </View>
    </Frame>
  );
};

const styles = StyleSheet.create({ picture: { flexGrow: 1, justifyContent: 'center' } });
