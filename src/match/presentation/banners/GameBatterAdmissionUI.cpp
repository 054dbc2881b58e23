#include "match/presentation/banners/GameBatterAdmissionUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"
#include "match/presentation/SituationText.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/records/RecordUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Panel/BatterAdmissionUI", GameBatterAdmissionUI)

namespace {
constexpr StringId kRunsBattedIn{900107};

/// What the batter did in a play, such as "Double"; empty if that was neither a hit nor an out, but for example a walk.
std::string AtBatText(const Match::GameSituationInfo& entry) {
  using enum Match::GameSituationType;
  using Unit::Utility::GetResultFromSituationType;
  if (entry.situation == HR) return GetResultFromSituationType(HR, entry.extraValue);
  bool isHit = entry.situation <= HIT_3B, isOut = entry.situation >= SO && entry.situation <= GDP;
  if (!isHit && !isOut) return "";
  std::string text = GetResultFromSituationType(entry.situation);
  if (isOut || entry.extraValue <= 0) return text;
  return Format("{0}([-][{1}]{2}{3}[-][{4}])", text, CustomColor::Color_13.ToString(), entry.extraValue,
                Manage::Utility::GetString(kRunsBattedIn), CustomColor::Color_11.ToString());
}

}  // namespace

void GameBatterAdmissionUI::Describe(Fields& f) { FIELDS(unit_PlayerBase, unit_PlayerRecs, label_TodayRecs); }

bool GameBatterAdmissionUI::IsShownIn(StateType state) const {
  if (state == StateType::ChangePlayer) return gameMgr().attackTeam->changePlayerRole == E_PLAYER_POSITION::ePP_BATTER;
  // A new pitcher is announced before the batter.
  return state == StateType::BatterAdmission && gameMgr().GetNextGameState() != StateType::ChangePlayer;
}

void GameBatterAdmissionUI::Apply() {
  const Match::Team& team = *gameMgr().attackTeam;
  unit_PlayerBase->Apply(team.curBatter()->playerBase);
  unit_PlayerBase->SetTeamEmblemFromTeamID(team.teamInfo->teamID, UnitEnum::TeamEmblem::Emblem_Primart);
  unit_PlayerBase->SetTeamColorFromTeamID(team.teamInfo->teamID, Match::TeamDisplay::kWash);
  unit_PlayerBase->SetPlayerPosition(team.curBatter()->batterPos(), team.curBatter()->isAwaken(), true);
  unit_PlayerRecs->Apply(Manage::Utility::GetRecord(true));
  ApplyTodayRecs();
}

void GameBatterAdmissionUI::ApplyTodayRecs() {
  const Match::Player& batter = *gameMgr().attackTeam->curBatter();
  Ptr<BatterRecord> today = batter.batterRec();
  std::string text =
      Format("[{0}]{1}/{2}", CustomColor::Color_11.ToString(), today ? today->HIT() : 0, today ? today->AB() : 0);
  std::string atBats = ApplyTodaySituation(gameMgr().gameSituation.GetListFromPlayerID(
      batter.matchId().id, gameMgr().gameInfo.inningType(), batter.isMyPlayer()));
  UIUtil::SetLabel(label_TodayRecs, atBats.empty() ? text : text + " ( " + atBats + " ) ");
}

std::string GameBatterAdmissionUI::ApplyTodaySituation(std::span<const Match::GameSituationInfo> entries) {
  constexpr int kMostShown = 3;
  std::string text;
  int shown = 0;
  for (auto entry = entries.rbegin(); entry != entries.rend() && shown < kMostShown; ++entry) {
    if (std::string atBat = AtBatText(*entry); !atBat.empty()) text = shown++ ? atBat + " - " + text : atBat;
  }
  return text;
}
