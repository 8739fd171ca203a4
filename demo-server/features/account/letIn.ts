import type { Call, Demo, Player } from '../../feature';
import { inLanguage } from '../../languages';
import { noteSignIn } from '../profile/signIns';

/** Signs the player in, and gives what the app needs to go on, in the player's language. Of a blocked player it only tells. */
export function letIn({ buildInitData, translationsOf }: Demo, call: Call, player: Player) {
  const { blocked, lang } = player.record;
  if (!blocked) {
    Object.assign(call.session, { player, lang });
    noteSignIn(player);
  }
  const own = inLanguage(call, lang, translationsOf(lang));
  return { user: player.record, init_data_change: buildInitData({ ...own, player }) };
}
