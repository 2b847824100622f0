/*
 * Keeps the open state of a ToolTip wrapped around its own button: a press opens it, and the
 * ToolTip asks for closing through onClose.
 */
import { useCallback, useState } from 'react';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { ToolTip } from '../ToolTip';
import { tappableArea, themeColor } from '../theme';

/** The "i" beside a caption and the bubble it opens. */
export const InfoIcon = ({ info, about }: { info: string; about?: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  // Stays the same function between renders, so ToolTip does not get a new onClose whenever this
  // component renders.
  const close = useCallback(() => setIsOpen(false), []);
  return (
    <ToolTip
      description={info}
      variant={ToolTip.VARIANT.SECONDARY}
      isVisible={isOpen}
      onClose={close}
    >
      <Touchable
        accessibilityLabel={about ? `About ${about}` : 'More information'}
        hitSlop={tappableArea.imgIcon}
        onPress={() => setIsOpen(true)}
      >
        <Icon type={Icon.TYPE.INFORMATION} color={themeColor.silver} size="XS" />
      </Touchable>
    </ToolTip>
  );
};
