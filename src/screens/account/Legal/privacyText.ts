/*
 * Builds the privacy policy as one string, once, when the module loads. The sections are kept as
 * data without numbers; listTitles turns them into the contents and writeSections into the
 * numbered text. Both count by position in the same array, so an entry in the contents and its
 * heading carry the same number. The address for questions comes from a constant and is filled in
 * while the array is made.
 */
import { PRIVACY_MAILBOX } from '@/constants/support';
import { listTitles, type Section, writeSections } from './document';

/**
 * The order sets the numbers: 'Links to other websites' is the ninth entry and is printed with a 9
 * in the contents and above its text. A section put in before it would make it 10, and
 * Legal.test.tsx, which looks for the 9, would have to follow. writeSections trims the line break
 * at the start of each text, but those inside are printed as they stand, so the lines must not be
 * indented to match the code. The letters a, b and c are typed by hand and have to be kept in
 * order when a part is added or removed.
 */
const sections: Section[] = [
  {
    title: 'Personal data we collect',
    text: `
a. Data you give us

Your name, e-mail address and phone number.
Your answers about your work, your household and your taxes.
Documents you upload or e-mail to us, such as account statements and tax forms.
What you write to our support team or to an accountant.

b. Data from your financial accounts

When you link an account, our account-linking partner sends us the name of the institution, the account’s name, type, last digits and balance, and its transactions with date, amount and merchant. We never see or keep the password of your bank.

c. Data collected by the app

The type of your device, its operating system and the version of the app.
How you use the app: screens you open, buttons you press and errors that occur.
Whether an advertisement or an invitation led you to us.`,
  },
  {
    title: 'How we use personal data',
    text: `
a. To provide the service

To find expenses you may be able to deduct and to remember what you decide about them.
To estimate your taxes and, when you ask for it, to prepare your tax return.
To answer your questions.

b. To keep the service safe and make it better

To confirm that it is you who signs in, and to prevent fraud.
To find and mend errors, and to learn which parts of the app help and which do not.

c. To write to you

To tell you about deadlines, new deductions and the state of your account. You can turn off reminders and news at any time.`,
  },
  {
    title: 'To whom we disclose personal data',
    text: `
a. Companies that work for us

Providers of hosting, account linking, messages, support and analytics. They may use the data only for the work we give them.

b. Accountants

When you ask for help or file with us, the accountant who works on your return sees your tax profile, your deductions and your documents.

c. Authorities and legal matters

Tax authorities, when you file a return through us. Others only where the law obliges us to, or where it is needed to protect people or rights.

d. A change of ownership

If the company or a part of it is sold, the data may pass to the new owner, who stays bound by this policy.

We do not sell your personal data.`,
  },
  {
    title: 'Your rights and choices',
    text: `
You can see and correct most of your data in the app.
You can unlink an account at any time; we then receive no new transactions from it.
You can ask us for a copy of your data, or to delete it.
You can turn off notifications in the settings of your phone.

We answer a request within 45 days. We may ask you to confirm who you are before we act on it.`,
  },
  {
    title: 'Security and retention',
    text: `
Your data is encrypted on its way and where it is stored, and only people who need it for their work can reach it. No system is perfectly secure; if a breach affects you, we tell you.

We keep your data while you have an account. After that we delete it, except for what the law makes us keep, such as records of tax returns that were filed through us.`,
  },
  {
    title: 'International transfers',
    text: `
The service is meant for people who pay taxes in the United States, and your data is stored there. If you use the app from another country, your data is sent to the United States.`,
  },
  {
    title: 'Use by minors',
    text: `
The service is not meant for anybody under 18, and we do not knowingly collect their data. If you believe that a minor has given us data, write to us and we will delete it.`,
  },
  {
    title: 'Updates of this policy',
    text: `
We may change this policy. The date at its top tells when it was last revised. If a change matters to you, we tell you in the app or by e-mail before it takes effect.`,
  },
  {
    title: 'Links to other websites',
    text: `
The app links to websites of others, such as banks and tax authorities. Their own policies apply there, and we are not responsible for them.`,
  },
  {
    title: 'Residents of particular jurisdictions',
    text: `
a. California

If you live in California, you may ask which categories of personal data we collected about you in the last 12 months, where they came from, why we collected them and to whom we disclosed them. You may also ask us to correct or delete your data. We do not sell personal data or share it for advertising across websites, and we will not treat you worse for using your rights. Somebody you authorize may make the request for you.`,
  },
  {
    title: 'How to contact us',
    text: `
If you have a question about this policy or want to use your rights, write to ${PRIVACY_MAILBOX}.`,
  },
];

/**
 * Nothing trims this string, so it begins right after the backtick, and its blank lines are the
 * gaps the reader sees. The date is plain text and has to be changed by hand along with the
 * policy; the section on updates refers to it. writeSections is called without a first number and
 * so starts at 1, as listTitles does. With a 2 there, the first section would be headed '2.
 * Personal data we collect' while the contents still listed it as 1.
 */
export const privacyPolicy = `Velmor Privacy Policy
Last revised on December 23, 2026


Velmor helps self-employed people find the business expenses they can deduct from their taxes. This policy says which personal data we collect when you use the Velmor app and its website, what we do with it, and what you can decide about it.


${listTitles(sections)}

${writeSections(sections)}`;
