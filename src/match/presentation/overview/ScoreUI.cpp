#include "match/presentation/overview/ScoreUI.h"

#include "cards/rosters/TeamInfo.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

namespace GameUI {

COMPONENT(MatchTeamInfoUI)
TEMPLATE("GamePlay/Overview/ScoreUI", ScoreUI)

void MatchTeamInfoUI::Describe(Fields& f) {
  TeamInfoUI::Describe(f);
  FIELDS(go_IsUserTeam, go_IsAttackTeam);
}

void MatchTeamInfoUI::FindUIs() {
  TeamInfoUI::FindUIs();
  go_IsUserTeam = object().Find("Go_IsUserTeam");
  go_IsAttackTeam = object().Find("Go_IsAttackTeam");
}

void MatchTeamInfoUI::Apply(const Match::TeamInfo& team, bool bAttackTeam) {
  TeamInfoUI::Apply(team);
  UIUtil::SetActive(go_IsUserTeam, team.isUserTeam());
  UIUtil::SetActive(go_IsAttackTeam, bAttackTeam);
}

void ScoreUI::Describe(Fields& f) { FIELDS(game_AwayTeam, game_HomeTeam, label_AwayScore, label_HomeScore); }

void ScoreUI::Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, int awayScore, int homeScore,
                    bool isAwayAttack) {
  game_AwayTeam->Apply(awayTeam);
  game_HomeTeam->Apply(homeTeam);
  Refresh(awayScore, homeScore, isAwayAttack);
}

void ScoreUI::Refresh(int awayScore, int homeScore, bool isAwayAttack) {
  SetScore(awayScore, homeScore);
  SetIsAttackTEam(isAwayAttack);
}

void ScoreUI::SetScore(int away, int home) {
  UIUtil::SetLabel(label_AwayScore, std::to_string(away));
  UIUtil::SetLabel(label_HomeScore, std::to_string(home));
}

void ScoreUI::SetIsAttackTEam(bool bAway) {
  UIUtil::SetActive(game_AwayTeam->go_IsAttackTeam, bAway);
  UIUtil::SetActive(game_HomeTeam->go_IsAttackTeam, !bAway);
}

void ScoreUI::SetIsUserTeam(bool bAway) {
  UIUtil::SetActive(game_AwayTeam->go_IsUserTeam, bAway);
  UIUtil::SetActive(game_HomeTeam->go_IsUserTeam, !bAway);
}

void ScoreUI::SetTeamName(int awayID, int homeID, UnitEnum::Language language, UnitEnum::Length length) {
  game_AwayTeam->SetTeamNameFromTeamID(awayID, language, length);
  game_HomeTeam->SetTeamNameFromTeamID(homeID, language, length);
}

void ScoreUI::SetTeamColor(int awayID, int homeID) {
  game_AwayTeam->SetTeamColorFromTeamID(awayID);
  game_HomeTeam->SetTeamColorFromTeamID(homeID);
}

}  // namespace GameUI
