/*
 * Builds the terms of service as one long string when the module is first loaded. The sections
 * live in two arrays of title and text, one for the general part and one for the supplemental
 * part. Both arrays go together into the list of topics, and then each is written out under its
 * own heading. Since the string is put together only once, the arrays must stand above it, and
 * later changes to them would not reach it.
 */
import { SUPPORT_MAILBOX } from '@/constants/support';
import { listTitles, type Section, writeSections } from './document';

/**
 * The order here is the order in which the sections are handed to the list of topics and to the
 * written text, so a section is moved by moving its entry. A text opens with a line break right
 * after the backtick, and its lines begin at the left edge because spaces in a template literal
 * would become part of the text. A backtick, or a dollar sign followed by a brace, has to be
 * escaped. The mailbox in the last section is filled in from the constant on loading.
 */
const general: Section[] = [
  {
    title: 'Acceptance of these terms',
    text: `
By creating an account or using Velmor you agree to these terms. If you do not agree, do not use the service. You must be at least 18 years old and able to enter into a contract.`,
  },
  {
    title: 'Privacy',
    text: `
Our Privacy Policy says how we handle your personal data. You find it in the app.`,
  },
  {
    title: 'The services',
    text: `
Velmor reads the transactions of the accounts you link and the statements you send, suggests which expenses you may be able to deduct, and estimates your taxes. You decide about each expense. Some services, such as the filing of a tax return, cost a fee, which you see before you order them.`,
  },
  {
    title: 'Account information from outside sites',
    text: `
When you link an account, you allow us and our account-linking partners to fetch its information from your financial institution for you. We do not check this information and cannot promise that it is complete, correct or up to date.`,
  },
  {
    title: 'Registration and electronic communications',
    text: `
The information you register with must be true and kept up to date. Keep your sign-in codes to yourself, and tell us at once if somebody else uses your account. You agree to receive notices and documents about the service electronically.`,
  },
  {
    title: 'Use of the services',
    text: `
You may use the service for your own taxes and your own business. You may not use it for anything unlawful, for somebody else without their permission, or to offer a service of your own.`,
  },
  {
    title: 'Use on mobile devices',
    text: `
Your phone company may charge you for the data that the app uses. Some functions may not work on every device.`,
  },
  {
    title: 'Alerts',
    text: `
We may send you reminders by notification, e-mail or text message. They may arrive late or not at all, so do not rely on them alone for a tax deadline. Anybody who can open your phone or mailbox may see them.`,
  },
  {
    title: 'Rights you grant to us',
    text: `
What you upload stays yours. You allow us to store, copy and process it as far as the service needs it.`,
  },
  {
    title: 'Our intellectual property',
    text: `
The app, its texts, its pictures and its name belong to Velmor or to those who license them to us. You may use them only as part of the service.`,
  },
  {
    title: 'Access and interference',
    text: `
You may not read out the service by automatic means, get around its security, put an unreasonable load on it or disturb others who use it.`,
  },
  {
    title: 'Rules for posting',
    text: `
What you send to us or post through the service must be lawful and truthful, must not hurt the rights of others and must not contain harmful software. We may remove what breaks these rules.`,
  },
  {
    title: 'Social media',
    text: `
If you share something from the app on a social network, the terms of that network apply, and others may see what you shared.`,
  },
  {
    title: 'Disclaimer of warranties',
    text: `
The service is provided as it is and as available. As far as the law allows, we give no warranty that it is free of errors or interruptions, or that it finds every deduction.`,
  },
  {
    title: 'Not a financial planner, broker or tax advisor',
    text: `
Velmor itself is not a financial planner, broker or tax advisor. What the app shows is information, not advice for your case. Before you make a decision that matters, ask an accountant or another professional. You are responsible for what your tax return says.`,
  },
  {
    title: 'Limits of liability',
    text: `
As far as the law allows, we are not liable for indirect damage, lost profits or lost data, and our whole liability is limited to what you paid us in the 12 months before the claim.`,
  },
  {
    title: 'Indemnification',
    text: `
If somebody makes a claim against us because you broke these terms or the law, you compensate us for the damage and the reasonable costs.`,
  },
  {
    title: 'Ending the relationship',
    text: `
You can delete your account at any time. We may close an account that breaks these terms. Fees for work already done stay due.`,
  },
  {
    title: 'Modifications',
    text: `
We may change the service and these terms. If a change of the terms matters to you, we tell you before it takes effect. If you go on using the service after that, you accept the new terms.`,
  },
  {
    title: 'Governing law and disputes',
    text: `
These terms follow the laws of the United States and of the state in which Velmor has its registered office. If you have a complaint, please write to us first; most can be settled that way. Otherwise the courts of that state decide, unless the law where you live gives you the right to go to a court there.`,
  },
  {
    title: 'Infringement of intellectual property',
    text: `
If you believe that something in the service infringes your rights, write to ${SUPPORT_MAILBOX}. Tell us which work is concerned, where you found it, how we can reach you, and that what you say is true.`,
  },
];

/**
 * Kept apart from the general sections because it stands under the second heading. An entry added
 * here also goes into the list of topics, after the general ones, and needs no number of its own,
 * since the start is worked out from the length of the general array.
 */
const supplemental: Section[] = [
  {
    title: 'Requirements of the app store',
    text: `
These terms are between you and Velmor, not between you and the operator of the store from which you have the app. The operator does not have to maintain or support the app and is not responsible for it or for claims about it. You may use the app on devices that you own or control, as the rules of the store allow. The operator may enforce these terms against you as a third party that benefits from them.`,
  },
];

/**
 * The list of topics gets a new array with the general entries first, so neither source array is
 * changed. The supplemental part is written with general.length + 1 as its second argument: with
 * 21 general sections that is 22, the next one after the last general section, and it moves along
 * when a section is added or removed. The revision line and the two part headings are plain text,
 * which a change to the sections does not touch.
 */
export const termsOfService = `Velmor Terms Of Service
Last revised on December 23, 2026

I. GENERAL TERMS

These terms apply to your use of the Velmor app, its website and the services offered through them. “We” and “us” mean Velmor; “you” means the person who uses the service. They cover these topics:

${listTitles([...general, ...supplemental])}

${writeSections(general)}

II. SUPPLEMENTAL TERMS

${writeSections(supplemental, general.length + 1)}`;
