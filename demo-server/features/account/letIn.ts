import type { Call, Demo, Player } from '../../feature';

/** Signs the player in, and gives what the app needs to go on. Of a blocked player it only tells. */
export function letIn({ buildInitData }: Demo, call: Call, player: Player) {
  if (!player.record.blocked) call.session.player = player;
  return { user: player.record, init_data_change: buildInitData({ ...call, player }) };
}
