/*
 * Checks the conversation from three sides: what the HTML reader keeps of a message, how a
 * rendered conversation names its authors and treats their text, and what the reply field does
 * when sending fails. The reader is tested as a plain function; the other two go through rendered
 * components. Opening links is mocked, so a press can be checked without leaving the test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { CpaMessage } from '@/contract/records/cpa';
import { openLink } from '@/platform/links';
import { store } from '@/store';
import { CpaCenterChatBox, CpaHelpInputBox } from '.';
import { readMessageHtml } from './messageHtml';

// The mock has to return a promise, because the code that opens a link calls catch on the result.
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => {}) }));

/**
 * Flattens each block into one string: the list marker first, then the parts, with a link written
 * as [text](address). A lost address therefore shows up as plain text in the comparison.
 */
const textOf = (html: string) =>
  readMessageHtml(html).map(
    ({ marker = '', parts }) =>
      marker + parts.map(({ text, href }) => (href ? `[${text}](${href})` : text)).join(''),
  );

// Each row pairs HTML with its expected blocks. They cover joined white space, line breaks, both
// kinds of list, links whose address is dropped while their text stays, tags that leave nothing
// behind, and character codes, where a number beyond the Unicode range stays as written.
test.each([
  ['<p>Hi  Dana,</p>\n<p>it is\nfine &amp; good.</p>', ['Hi Dana,', 'it is fine & good.']],
  ['One<br>two<br/>three', ['One\ntwo\nthree']],
  ['Bring:<ul><li> <p>a pen</p></li><li>paper</li></ul>', ['Bring:', '•a pen', '•paper']],
  ['<ol><li>first</li><li>second</li></ol>then', ['1.first', '2.second', 'then']],
  ['See <a href="https://irs.gov/a?b=1&amp;c">here</a>.', ['See [here](https://irs.gov/a?b=1&c).']],
  ['<a href="javascript:alert(1)">a</a><a href="&#106;avascript:b">b</a>', ['ab']],
  ['<a data-href="https://x.test">c</a> <img src=x onerror="alert(1)">', ['c']],
  ['<b onclick="x()">bold</b> <script src="//x.test"></script><!-- no <p> -->end', ['bold end']],
  ['2 < 3 &lt;b&gt; &#x1F600; &#99999999;', ['2 < 3 <b> 😀 &#99999999;']],
  ['', []],
])('of %s only the text and links to pages remain', (html, blocks) => {
  expect(textOf(html)).toEqual(blocks);
});

const message = (author_type: string, text: string, extra: Partial<CpaMessage> = {}) => ({
  message: text,
  author_type,
  author_name: author_type === 'CPA' ? 'Maya' : 'dana',
  created_at: '2026-06-01T10:00:00Z',
  type: 'CHAT',
  ...extra,
});

test('a conversation names who writes, and draws as HTML only what the CPA wrote', () => {
  const toFiling = { button_text: 'Go on', deeplink: 'FILE_TAX_RETURN', is_disabled: true };
  render(
    <NavigationContainer>
      <CpaCenterChatBox
        conversation={[
          message('CPA', '<p>Hello <a href="https://irs.gov">you</a></p>'),
          message('CPA', 'Two'),
          message('CPA', 'Three', { extra_data: { button_details: toFiling } }),
          message('END_USER', 'Is <b> allowed?'),
          message('END_USER', 'Or not?'),
        ]}
      />
    </NavigationContainer>,
  );
  // Three messages are by Maya but two name her: the second is named for its position, the third
  // merely continues.
  expect(screen.getAllByText('Maya')).toHaveLength(2);
  expect(screen.getAllByText('You')).toHaveLength(1);
  // The badge shows the first letter of "dana" in upper case.
  screen.getByText('D');
  // The user's tag appears letter by letter; read as HTML it would have vanished from the text.
  screen.getByText('Is <b> allowed?');
  expect(screen.getByRole('link', { name: /Go on/ })).toBeDisabled();
  fireEvent.press(screen.getByText('you'));
  expect(openLink).toHaveBeenCalledWith('https://irs.gov');
});

test('a message that was not sent stays in its field', async () => {
  const submitMessage = jest.fn(async () => false);
  render(
    <Provider store={store}>
      <CpaHelpInputBox closeBox={() => {}} submitMessage={submitMessage} />
    </Provider>,
  );
  const field = screen.getByLabelText('Write a follow-up question...');
  // Leading blanks are cut on input, so two spaces leave the field empty and the button disabled.
  fireEvent.changeText(field, '  ');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(field, ' Why?');
  // The async act waits for the submission to settle, so the check below sees the field after the
  // refusal.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  expect(submitMessage).toHaveBeenCalledWith('Why?');
  expect(field.props.value).toBe('Why?');
});
