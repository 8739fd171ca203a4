/*
 * Answers the requests of the verification pages and lets the console play the operator who checks
 * documents. An upload takes two calls: the first checks the file and remembers its MD5 hash for
 * the player, the second files that hash under an upload area, where it waits for a decision. The
 * menu is computed anew from those documents and the player's record on each request. Console
 * situations change the same documents, and accepting them also marks the player as confirmed. The
 * source of wealth declaration takes a separate path and counts as accepted once it is submitted.
 */
import { createHash } from 'node:crypto';
import { findCountry } from '@/ui/phone-input/phoneNumber';
import type { Call, Data, Feature, Player, Session } from '../../feature';
import { fullResponse } from '../../response';
import { playerOf } from '../../sessions';
import { sendMessage } from '../player/messages';
import { occupationsIn } from '../site/services';
import { playerDocuments, reasons, type Status, type VerificationItem, verificationItems } from './documents';
import { verificationTexts } from './texts';

const PHONES_LIMIT = 3;

/** Verification of documents, phones and the source of wealth. Uploads are reviewed in the console. */
export const verification: Feature = (demo) => {
  const { emit, get, post, stateOf, situations, translate } = demo;
  translate(verificationTexts);

  const documentsOf = playerDocuments(demo);
  /** MD5 hashes of the uploaded files. */
  const uploadsOf = stateOf((_: Player) => new Set<string>());
  // Without a declaration, answers stays undefined and drops out of the JSON, so a signed-in
  // player gets an empty object.
  const declarationOf = stateOf((_: Player): { answers?: Data } => ({}));

  // Signed-in players get an array with one entry for each section, others an object with errors.
  get('/jsapi/verification/menu', ({ player, t }) => {
    if (!player) return { errors: { auth: [t('Please sign in')] } };
    const documents = documentsOf(player);
    // The names in document_type are the ones that the save request looks up, so both have to use
    // the areas of the same item.
    const describe = (item: VerificationItem) => ({
      status: documents.statusOf(item),
      document_type: item.areas,
      history: documents.historyOf(item),
      images: item.images,
    });
    const categories = (type: string) =>
      verificationItems
        .filter((item) => item.type === type)
        .map((item) => ({
          ...describe(item),
          category: item.category,
          payment_method: item.payment?.group,
          purses: item.payment?.purses,
        }));
    // Entries in more are listed after the others but don't count for the status of the group.
    // That is how the wealth declaration appears among the documents without making them accepted.
    const group = (type: string, more: Data[] = []) => {
      const submenu = categories(type);
      // The best status wins here, because one accepted document is enough for its group.
      // Documents.statusOf does the opposite for the sides of one item, where the worst wins. With
      // a rejected passport, a waiting driving licence and an accepted Aadhaar card, the group is
      // ACCEPT; a card with an accepted front and a rejected back is CANCEL.
      const order = ['ACCEPT', 'WAIT', 'CANCEL'];
      return {
        type,
        status: order.find((status) => submenu.some((category) => category.status === status)) ?? 'EMPTY',
        submenu: [...submenu, ...more],
      };
    };
    const { phones, has_confirmed_phone } = player.record;

    // Items without a category (address, source of funds and other documents) have no submenu and
    // become sections of their own.
    return [
      { type: 'PHONE', status: has_confirmed_phone ? 'ACCEPT' : 'EMPTY', phones, verified_phones_limit: PHONES_LIMIT },
      group('DOCUMENT', [wealthQuestions(player, t)]),
      group('PAYMENT'),
      ...verificationItems.filter(({ category }) => !category).map((item) => ({ type: item.type, ...describe(item) })),
    ];
  });

  // If no country is found, iso is undefined and missing from the JSON.
  post('/jsapi/phone/iso', ({ body }) => ({ iso: findCountry(String(body.value))?.toUpperCase() }));

  // Keeps the hash of the file, not its content. The document doesn't show up in the menu until it
  // is saved with this hash.
  post('/jsapi/document/upload', async ({ player, request, t }) => {
    if (!player) return { errors: [t('Please sign in')] };
    // Only the first file counts. A request that isn't a multipart form yields no files and gets
    // the same error as an unsupported format.
    const [file] = await readFiles(request);
    if (!file || !isDocument(file)) return { errors: [t('This file can’t be opened')] };
    // The hash depends on the bytes alone, so uploading the same file twice gives the same hash
    // and leaves one entry in the set.
    const digest = createHash('md5').update(file).digest('hex');
    uploadsOf(player).add(digest);
    return { document_md5: digest };
  });

  post('/jsapi/document/save', ({ player, body, t }) => {
    const { document_md5: digest, document_type: area, payment_group } = body;
    // Hashes belong to the player who uploaded the file, so one from another player is unknown
    // here. Saving doesn't remove the hash, so the same file can be saved again without another
    // upload.
    if (!player || !uploadsOf(player).has(digest)) return { errors: { document_md5: [t('This file is unknown')] } };
    // No two items share the name of an area, so the area alone identifies the item.
    const item = verificationItems.find(({ areas }) => areas.includes(area));
    // Payment methods need their own group: skrill_account goes with skrill, bank_card_front with
    // cards. For other items both sides have to be undefined, so the client must leave
    // payment_group out; even an empty string is refused.
    if (!item || item.payment?.group !== payment_group) {
      return { errors: { document_type: [t('There is no place for this file')] } };
    }
    // The new document has the status WAIT and goes to the front of the list, so it replaces an
    // earlier rejection as the status of its area while the history keeps both.
    documentsOf(player).add(area, digest);
    return { success: true };
  });

  get('/jsapi/wealth_declaration', ({ player }) => ({
    wealth_declaration: player && { answers: declarationOf(player).answers },
  }));

  post('/jsapi/wealth_declaration', ({ player, body, t }) => {
    if (!player) return fullResponse({ errors: { income: [t('Please sign in')] } });
    // The token belongs to the request and not to the declaration. Left in, it would be stored and
    // sent back with the answers.
    const { _xsrf, ...answers } = body;
    const questions = ['income', 'source', 'occupation', 'birth_place', 'nationality'];
    // Only absent and empty answers are missing here; a 0 or false passes.
    const missing = questions.filter((name) => answers[name] === undefined || answers[name] === '');
    // The confirmation has to be truthy, so unlike the questions above, a false counts as missing.
    if (!answers.confirm) missing.push('confirm');
    // Reports all missing fields at once and stores nothing, so an earlier declaration stays as it
    // was.
    if (missing.length) {
      return fullResponse({
        errors: Object.fromEntries(missing.map((name) => [name, [t('Please answer this, too')]])),
      });
    }
    // Replaces earlier answers as a whole instead of merging them.
    declarationOf(player).answers = answers;
    // The menu shows the declaration as ACCEPT from this value on, without a decision by the
    // operator.
    player.record.wealth_declaration = 'submitted';
    // Comes after both changes, so a client that reacts by loading the declaration or the menu
    // gets the new state.
    emit('wealth_declaration_state_changed', { state: 'submitted' }, { player });
    return {};
  });

  // Changes the player's record in place, for both ways of accepting documents.
  const verify = ({ record }: Player) =>
    Object.assign(record, { personality_confirmed: true, alert_documents_required: false });
  // Takes the decision first and the session later, so that each situation in the console can hold
  // a prepared function. Without a reason, the documents get an empty one.
  const review = (status: Status, reason?: string) => (session: Session) => {
    const player = playerOf(session);
    const hadPending = documentsOf(player).review(status, reason);
    // Without waiting documents there is nothing to decide, so running a situation twice sends one
    // message and not two.
    if (!hadPending) return;
    const isAccepted = status === 'ACCEPT';
    // The decision covers all waiting documents of whatever type, so accepting a single wallet
    // screenshot confirms the player as well.
    if (isAccepted) verify(player);
    sendMessage(demo, player, {
      name: 'documents',
      text: isAccepted ? 'We have accepted your documents' : 'We can’t accept your document. Please send a new one',
      button: 'Verification',
      url: '/account/profile/verification',
    });
  };
  // Unlike review, this discards the player's real uploads and sends no message. With a status,
  // each area gets a sample rejected nine days ago and a newer one, two days old, in that status.
  // Without one, the list ends up empty.
  const setAll = (status?: Status) => (session: Session) => {
    const player = playerOf(session);
    documentsOf(player).setAll(() => status);
    if (status === 'ACCEPT') verify(player);
  };
  const event = 'user_document_changed';

  // The titles show a plain ampersand, while the reason given to the documents keeps its escaped
  // form.
  situations('The operator for documents', [
    { title: 'Accepts what waits', event, run: review('ACCEPT') },
    ...reasons.map((reason) => ({
      title: `Rejects it: “${reason.replace('&amp;', '&')}”`,
      event,
      run: review('CANCEL', reason),
    })),
    { title: 'Has accepted everything', event, run: setAll('ACCEPT') },
    { title: 'Has rejected everything', event, run: setAll('CANCEL') },
    { title: 'Has yet to see everything', event, run: setAll('WAIT') },
    { title: 'Has never been sent anything', event, run: setAll() },
  ]);
};

/**
 * The income and source options go out as English texts, which are also keys of verificationTexts;
 * the occupations are built with the player's t. This constant stands below its use, which works
 * because the menu calls it on a request, after the module has loaded.
 */
const wealthQuestions = ({ record }: Player, t: Call['t']) => ({
  category: 'WEALTH_DECLARATION',
  status: record.wealth_declaration === 'submitted' ? 'ACCEPT' : 'EMPTY',
  user_country: record.address_country_iso,
  income: ['Up to €20,000', '€20,000 to €50,000', '€50,000 to €100,000', 'More than €100,000'],
  source: ['Salary', 'Own business', 'Savings and investments', 'Pension', 'Inheritance or gift'],
  occupation_list: occupationsIn({ t }),
});

/** Returns the files of a multipart form. */
async function readFiles({ headers, body }: Call['request']) {
  // The header also carries the boundary between the parts, so it is passed on unchanged below;
  // without it formData couldn't split the body.
  const type = headers['content-type'] ?? '';
  // The parser needs the raw bytes. Any other body counts as having no files, which the upload
  // answers with an error instead of failing.
  if (!type.startsWith('multipart/form-data') || !Buffer.isBuffer(body)) return [];
  const form = await new Response(new Uint8Array(body), { headers: { 'Content-Type': type } }).formData();
  const files = form.getAll('file') as unknown as Blob[];
  // Promise.all keeps the order of the form, so the first file in the result is the first one
  // sent.
  return Promise.all(files.map(async (file) => Buffer.from(await new Response(file).arrayBuffer())));
}

/** Recognises JPEG, PNG and PDF by their first bytes. */
const isDocument = (file: Buffer) =>
  ['ffd8ff', '89504e47', '25504446'].some((start) => file.toString('hex').startsWith(start));
