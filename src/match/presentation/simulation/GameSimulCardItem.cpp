/*
 * Fills a player's card for the simulation screens, as a pitcher or as a batter. The caller
 * chooses the role by bPitcher, which selects both the position text and the record panels.
 */
#include "match/presentation/simulation/GameSimulCardItem.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/actors/Player.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/records/RecordUtility.h"

TEMPLATE("GamePlay/Item/SimulCard", GameSimulCardItem)

static std::string PositionText(const Match::Player& player, bool bPitcher) {
  constexpr StringId kBench{910076};
  using namespace Manage::Utility;
  // The order of the tests matters: the pitching role comes first, then a pitcher seen as a
  // batter, then a fielding position. Only a batter without a position falls through to the bench
  // text.
  if (bPitcher) return GetPositionName(player.pitcherPos());
  if (player.playerBase->isPitcher()) return GetPositionNameENG(PlayerPosition::P);
  if (player.batterPos() != PlayerPosition::Max) return GetPositionNameENG(player.batterPos());
  // Bench places count from 1 after the batting order: with an order of 9, index 9 is bench 1 and
  // index 10 is bench 2.
  return Format("{0} {1}", GetString(kBench), player.batterIdx() + 1 - Match::kBattingOrderLength);
}

void GameSimulCardItem::Describe(Fields& f) {
  FIELDS(unit_PlayerBase, unit_BatterRec, unit_BatterRec_Hit, unit_PitcherRec, cardItem);
}

void GameSimulCardItem::Apply(const Match::Player& player, const Match::Player& changePlayer, bool bPitcher) {
  Match::TeamDisplay::ShowPlayer(*unit_PlayerBase, player, !bPitcher);
  // Comes after ShowPlayer so that the position of changePlayer is the one that stays.
  unit_PlayerBase->SetPlayerPosition(PositionText(changePlayer, bPitcher), false);
  Match::TeamDisplay::ShowCard(cardItem, player);
  ApplyRecord(player, bPitcher);
}

void GameSimulCardItem::ApplyRecord(const Match::Player& player, bool bPitcher) {
  unit_PitcherRec->SetActive(bPitcher);
  unit_BatterRec->SetActive(!bPitcher);
  unit_BatterRec_Hit->SetActive(!bPitcher);
  (bPitcher ? unit_PitcherRec : unit_BatterRec)->Apply(Manage::Utility::GetRecord(player));
  // Runs for a pitcher too, but his panel has been switched off above.
  unit_BatterRec_Hit->Apply(player.batterRec());
}
