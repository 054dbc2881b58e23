/*
 * Fills one row with a player and his record, and switches its highlight. The row keeps the player
 * so that `MatchOffenceLineupUI` can show his card when the highlight arrives.
 */
#include "match/presentation/intro/MatchStartLineupItem.h"

#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/actors/Player.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/LineupRow", MatchStartLineupItem)

void MatchStartLineupItem::Describe(Fields& f) { FIELDS(unit_PlayerBase, unit_PlayerRecord, sprite_SelectBG); }

void MatchStartLineupItem::Apply(int teamID, const Ref<Match::Player>& whom, const Ptr<IRecord>& rec, bool isBatter) {
  player = whom;
  // Without a player the row keeps what it showed before, but `player` is already null, so the
  // highlight brings up no card for it.
  if (!player) return;
  Match::TeamDisplay::ShowPlayer(*unit_PlayerBase, *player, isBatter);
  unit_PlayerBase->SetTeamColorFromTeamID(teamID, 1);
  Match::TeamDisplay::ShowRecord(*unit_PlayerRecord, rec, !isBatter);
  SetSelected(false);
}

void MatchStartLineupItem::SetSelected(bool isSelected) { UIUtil::SetActive(sprite_SelectBG, isSelected); }
