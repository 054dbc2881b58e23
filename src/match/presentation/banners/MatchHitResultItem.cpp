#include "match/presentation/banners/MatchHitResultItem.h"

#include "cards/widgets/PlayerBaseUI.h"
#include "match/actors/Player.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchHitResultItem)

void MatchHitResultItem::Describe(Fields& f) {
  FIELDS(enum_Result, label_Record, unit_TeamInfo, unit_PlayerBase);
  METHOD(EndAnimation);
}

void MatchHitResultItem::Set(const Ref<Match::Player>& player, int teamID) {
  using namespace UnitEnum;
  if (!unit_PlayerBase || !unit_TeamInfo) return;
  unit_PlayerBase->SetActive(static_cast<bool>(player));
  if (!player) return;
  unit_PlayerBase->SetPlayerName(player->playerBase, NameType::Name_Only);
  unit_PlayerBase->SetPlayerYear(player->playerBase, Size::Large, false, NameType::Name_Only);
  unit_TeamInfo->SetTeamEmblemFromTeamID(teamID, TeamEmblem::Emblem_Primart);
  unit_TeamInfo->SetTeamColorFromTeamID(teamID);
  unit_TeamInfo->SetTeamSubColorFromTeamID(teamID, Match::TeamDisplay::kWash);
}

void MatchHitResultItem::SetRecord(const std::string& text) {
  UIUtil::SetActive(UIUtil::SetLabel(label_Record, text), !text.empty());
}
