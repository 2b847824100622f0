/*
 * Lets the user pick PDF statements, follow their upload and submit them. UploadStatements calls
 * useUploadStatements once and draws what it returns; the other components get their data and
 * handlers as props and keep no state except whether a panel is open. While there are no
 * statements a dashed box offers the first pick, and from the first one on a list takes its place,
 * with a button for more. Submitting and the email sheet are driven by flags from the same hook.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { TertiaryButton, Touchable, WhiteButton } from '@/kit/Buttons';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { UPLOAD_BUTTON_TITLE } from './upload/constants';
import { EmailSentForUploadLinkBottomSheet } from './upload/EmailSentForUploadLinkBottomSheet';
import { StatementTile } from './upload/StatementTile';
import { type UploadStatementsRoute, useUploadStatements } from './upload/useUploadStatements';

/**
 * Shown numbered in this order; each line is also its own React key, so none may appear twice.
 */
const uploadGuidelinesText = [
  'Make sure the PDF file is not password protected.',
  'Multiple statements of multiple bank accounts can be uploaded.',
  'Upload all personal & business bank statements to claim all deductions.',
];

/**
 * The caller owns isOpen, which lets it choose the first state and do more on a toggle, such as
 * logging.
 */
type PanelProps = { title: string; isOpen: boolean; onToggle: () => void; children: ReactNode };

/**
 * The children exist only while the panel is open. Closing it unmounts them, so any state they
 * hold is lost, and the drift starts afresh at the next opening. The expanded state tells screen
 * readers what the turned chevron shows to the eye.
 */
const Panel = ({ title, isOpen, onToggle, children }: PanelProps) => (
  <View style={styles.panel}>
    <Touchable onPress={onToggle} accessibilityState={{ expanded: isOpen }} style={styles.tab}>
      <Text fontWeight="SemiBold">{title}</Text>
      <View style={isOpen && styles.turned}>
        <Icon type="CHEVRON_DOWN" color={themeColor.white} />
      </View>
    </Touchable>
    {isOpen ? (
      <DriftAnimation initialPosition={-12} duration={200} delay={0} style={styles.panelContent}>
        {children}
      </DriftAnimation>
    ) : null}
  </View>
);

const GuidelinesForUpload = () => {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    // The action names the change, not the present state: isOpen still holds the value from this
    // render, so a press on the closed panel, with isOpen false, logs OPENED.
    logClickEvent({
      short_desc: 'UploadPDFScreen_guidelines',
      text: '',
      type: CLICK_EVENT_TYPE.TAB,
      extraParams: { action: isOpen ? 'CLOSED' : 'OPENED' },
    });
    setIsOpen(!isOpen);
  };
  return (
    <Panel title={'⚡\uFE0F Guidelines for upload'} isOpen={isOpen} onToggle={toggle}>
      {uploadGuidelinesText.map((line, index) => (
        <View key={line} style={styles.guideline}>
          <Text type="BASE" style={styles.number}>{`${index + 1}.`}</Text>
          <Text type="BASE" style={styles.grow}>
            {line}
          </Text>
        </View>
      ))}
    </Panel>
  );
};

/**
 * Used both in the empty box and at the end of the list; only title and handler differ.
 */
const PickButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <WhiteButton
    size="S"
    title={title}
    icon={<Icon type="PLUS" size="XS" color={themeColor.black} />}
    onPress={onPress}
    containerStyle={styles.pick}
  />
);

/**
 * The whole box takes the press, with the same handler as the button inside it. An accessible
 * parent would merge its children into one element for screen readers and hide the button, hence
 * accessible is false, while the tabIndex of -1 keeps the box from being a second stop for the
 * keyboard.
 */
const FileUploadBox = ({ onPress }: { onPress: () => void }) => (
  // The button within is the control for keyboards and screen readers.
  <Touchable
    accessible={false}
    accessibilityRole="none"
    tabIndex={-1}
    onPress={onPress}
    style={styles.box}
  >
    <PickButton title={UPLOAD_BUTTON_TITLE.UPLOAD_STATEMENTS} onPress={onPress} />
    <Text type="S" center color={themeColor.silver}>
      Supports PDF of maximum file size 100MB
    </Text>
  </Touchable>
);

/**
 * The progress map is looked up with string ids and the set of pending deletions with numbers. Map
 * and Set don't convert keys, so the id is converted for each: for id 7 the lookups are '7' and 7.
 * Without that a mismatch would raise no error; progress or the pending state would just be
 * missing.
 */
const UploadFileList = (props: ReturnType<typeof useUploadStatements>) => {
  // Open from the start, so that the tiles and their progress are visible at once. When the last
  // statement goes, the box replaces this component, and a later list starts open again.
  const [isOpen, setIsOpen] = useState(true);
  const { statements } = props;
  // Serves as the label and as the argument of handleSelectStatement, so the handler receives the
  // very title that was pressed.
  const title = UPLOAD_BUTTON_TITLE.ADD_MORE_STATEMENTS;
  return (
    <Panel
      title={`📁  Upload files (${statements.length})`}
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
    >
      {statements.map((statement) => (
        <StatementTile
          key={statement.id}
          statement={statement}
          uploadProgress={props.statementsUploadProgressMap.get(String(statement.id))}
          isDeletePending={props.statementsIdsPendingForDelete.has(Number(statement.id))}
          handleDelete={(id) => void props.handleDeleteStatement(id)}
        />
      ))}
      <PickButton title={title} onPress={() => void props.handleSelectStatement(title)} />
    </Panel>
  );
};

export const UploadStatements = ({ route }: { route: UploadStatementsRoute }) => {
  const upload = useUploadStatements({ route });
  // The hook is given the route, whose params may carry a heading and subHeading, as the screen
  // for failed statements sends them.
  const { heading, subHeading } = upload.headingAndSubHeading;
  // The two flags differ: either one disables the submit button, but only pending shows it loading
  // and blocks touches on the content, and only disabled removes the hint in the footer.
  const { isSubmitButtonDisabled, isSubmitButtonPending } = upload;
  // The sheet is a sibling of the screen, so the style that makes the content untouchable doesn't
  // reach it. It is mounted only while its flag is set.
  return (
    <>
      <VelmorScreen
        withBack
        withoutLogo
        useNewBackground
        scrollableChildren
        screen="UploadStatements"
        onBackPress={upload.handleBack}
        // The arrow above still leads back.
        wrapperStyles={[styles.content, isSubmitButtonPending && styles.untouchable]}
        overlayProps={{ overlayType: OVERLAY_TYPE.LOADING, isVisible: upload.showLoadingOverlay }}
        buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
        primaryButtonTitle={UPLOAD_BUTTON_TITLE.SUBMIT}
        primaryButtonDisabled={isSubmitButtonPending || isSubmitButtonDisabled}
        primaryButtonLoading={isSubmitButtonPending}
        primaryButtonOnPress={upload.handleSubmit}
        stickyfooter={
          isSubmitButtonDisabled ? null : (
            <Text type="S" center color={themeColor.offWhite} style={styles.footer}>
              Submit once you have uploaded all statements
            </Text>
          )
        }
      >
        <Text type="H6" fontWeight="ExtraBold" accessibilityRole="header">
          {heading}
        </Text>
        <Text type="BASE" color={themeColor.silver}>
          {subHeading}
        </Text>
        <GuidelinesForUpload />
        {upload.statements.length > 0 ? (
          <UploadFileList {...upload} />
        ) : (
          <FileUploadBox
            onPress={() => void upload.handleSelectStatement(UPLOAD_BUTTON_TITLE.UPLOAD_STATEMENTS)}
          />
        )}
        <TertiaryButton
          title={UPLOAD_BUTTON_TITLE.UPLOAD_FROM_COMPUTER}
          icon={<Icon type="RIGHT_ARROW_STICK" color={themeColor.velmorGreen} />}
          iconPosition="RIGHT"
          onPress={upload.handleUploadFromWeb}
        />
      </VelmorScreen>
      {upload.showEmailSentBottomSheet ? (
        <EmailSentForUploadLinkBottomSheet onClose={upload.handleCloseEmailSentBottomSheet} />
      ) : null}
    </>
  );
};

/**
 * With pointerEvents set to none, neither the content nor anything within it takes touches, so
 * files can't be added or deleted during a submit. In a guideline the number has a minimum width,
 * which lines the texts up, and grow lets a long text wrap beside it.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  content: { gap: 16, paddingTop: 8, paddingBottom: 16 },
  footer: { paddingTop: 12 },
  panel: { borderRadius: 12, backgroundColor: themeColor.black90 },
  tab: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
  panelContent: { paddingHorizontal: 16, paddingBottom: 16 },
  guideline: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  number: { minWidth: 16 },
  grow: { flex: 1 },
  pick: { alignSelf: 'center', marginTop: 8 },
  box: {
    gap: 16,
    alignItems: 'center',
    paddingVertical: 32,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: themeColor.silver,
  },
});
