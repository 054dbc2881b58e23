/*
 * Keeps the small scoreboard up to date while a play runs. Apply writes teams and scores and then
 * calls Refresh, which also runs by itself on the OnRefreshScoreBoard event and updates inning,
 * lamps, pitch count and bases. The values are read afresh from the game manager each time, so the
 * board keeps no copy that could go stale.
 */
#include "match/presentation/score/MatchActionScoreBoardUI.h"

#include "cards/PlayerBase.h"
#include "engine/ui/Toggle.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/score/GameInningInfoUI.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchActionScoreBoardUI)

namespace {

/// True if there is a runner on this base. His role doesn't tell: until the next pitch he keeps the role of the base
/// where he began the play.
bool IsTaken(int base, const Match::GameManager& game) {
  // After a home run everybody trots home, but the runners' own record of their bases does not show it.
  if (game.GetGameState() == Match::StateType::TurnEnd && game.gameInfo.hitResult == Match::HitResult::Homerun)
    return false;
  // Searches the attackers by their current base instead of looking up one role. A runner who is
  // out or has scored no longer holds a base, even if currentBase still names it.
  return std::ranges::any_of(Match::kAttackerRoles, [&](E_PLAYER_POSITION role) {
    Ref<PlayerAIAttack> runner = game.playerMgr.runnerMgr->GetRunner(role);
    return runner && !runner->play().isOut && !runner->play().isScore && runner->play().currentBase == base;
  });
}

}  // namespace

void MatchActionScoreBoardUI::Init() {
  // Ties Refresh, not Apply, to the event, so a change in the count during a play leaves the score
  // labels alone.
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnRefreshScoreBoard, this, &MatchActionScoreBoardUI::Refresh);
}

bool MatchActionScoreBoardUI::IsShownIn(StateType state) const {
  return IsBetween(state, StateType::PitchAndSteal, StateType::TurnEnd);
}

void MatchActionScoreBoardUI::Apply() {
  item_AwayTeam.Apply(*gameMgr().awayTeam, gameMgr().gameInfo.awayScore());
  item_HomeTeam.Apply(*gameMgr().homeTeam, gameMgr().gameInfo.homeScore());
  // Refresh may return early while a call is due; teams and scores are already written by then.
  Refresh();
}

void MatchActionScoreBoardUI::Refresh() {
  // The board must not show a call before the umpire does.
  if (gameMgr().isCallDue()) return;
  item_Innings.Apply(gameMgr().gameInfo);
  // Despite the label's name, this is the number of pitches thrown by the defending team's current
  // pitcher, not the balls of the count.
  UIUtil::SetLabel(item_Bases.label_BallCount,
                   std::to_string(gameMgr().defenseTeam->pitcher()->playerBase->pitchCount));
  // Toggles count from 0 and bases from 1, so toggle 0 stands for first base. kRunnerRoles must
  // not have more entries than the three toggles.
  for (int base = 0; base < Count(Match::kRunnerRoles); ++base)
    item_Bases.toggle_Bases[base]->Set(IsTaken(base + 1, gameMgr()));
}

void MatchActionScoreBoardUI::OtherTeamInfoUI::Describe(Fields& f) {
  FIELDS(sprite_DisconnectMark, sprite_ViewMark, label_AI);
}

void MatchActionScoreBoardUI::OtherTeamInfoUI::Apply(const Match::Team& team) const {
  UIUtil::SetActive(sprite_DisconnectMark, IsDisconnectMark(team));
  UIUtil::SetActive(sprite_ViewMark, IsViewMark(team));
  // The AI label goes with either mark. The two marks exclude each other, since both test the same
  // matchPlayerState for different values.
  UIUtil::SetActive(label_AI, IsDisconnectMark(team) || IsViewMark(team));
}

bool MatchActionScoreBoardUI::OtherTeamInfoUI::IsDisconnectMark(const Match::Team& team) {
  // The state counts only while bPlay is false; a team with bPlay set gets no mark, whatever its
  // state says.
  return !team.bPlay && team.matchPlayerState == Match::MatchPlayerStatus::Disconnect;
}

bool MatchActionScoreBoardUI::OtherTeamInfoUI::IsViewMark(const Match::Team& team) {
  return !team.bPlay && team.matchPlayerState == Match::MatchPlayerStatus::View;
}

void MatchActionScoreBoardUI::TeamScore::Describe(Fields& f) { FIELDS(unit_TeamInfo, label_Score, uiOtherTeamInfo); }

void MatchActionScoreBoardUI::TeamScore::Apply(const Match::Team& team, int score) const {
  Match::TeamDisplay::ShowTeam(unit_TeamInfo, team);
  UIUtil::SetLabel(label_Score, std::to_string(score));
  uiOtherTeamInfo.Apply(team);
}

void MatchActionScoreBoardUI::InningInfo::Describe(Fields& f) {
  FIELDS(sprite_TopInning, sprite_BotInning, label_Inning, lamps);
}

void MatchActionScoreBoardUI::InningInfo::Apply(const Match::GameInfo& info) const {
  bool isTop = info.inningType() == Match::InningType::Top;
  UIUtil::SetLabel(label_Inning, Match::TeamDisplay::InningName(info.inning()));
  // Both arrows stay visible and swap colours: the current half gets Color_07, the other Color_08.
  // InningTitle hides the other arrow instead.
  UIUtil::SetColor(sprite_TopInning, isTop ? CustomColor::Color_07 : CustomColor::Color_08);
  UIUtil::SetColor(sprite_BotInning, isTop ? CustomColor::Color_08 : CustomColor::Color_07);
  lamps->Apply(info);
}

void MatchActionScoreBoardUI::BaseInfo::Describe(Fields& f) { FIELDS(label_BallCount, toggle_Bases); }
