/*
 * Follows the match state by state and shows the batter, the pitcher, the next batters and the
 * list of plays. `OnEnter` drives it: the pitcher is refreshed in every state of a half-inning,
 * the rest only when a batter comes up or has changed. `shownBatter` remembers who was drawn last
 * and makes that test possible. A click in the list opens `uiSituation`, which lies over the
 * screen and has its own button to close it.
 */
#include "match/presentation/simulation/MatchSimulSituationUI.h"

#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"
#include "match/presentation/GameUISetting.h"
#include "match/presentation/SituationText.h"
#include "match/presentation/playbyplay/MatchSituationListUI.h"
#include "match/presentation/playbyplay/MatchSituationViewUI.h"
#include "match/presentation/simulation/MatchBatterSituationItem.h"
#include "match/presentation/simulation/MatchPitcherSituationItem.h"
#include "match/presentation/simulation/SimulTeamHeader.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchSimulSituationUI)

void MatchSimulSituationUI::Describe(Fields& f) {
  FIELDS(unit_OffenceInfo, unit_DefenceInfo, item_Pitcher, item_Batter, item_NextBatters, ani_NextBatters,
         label_CurBatterResults, list_Plays, uiSituation);
}

void MatchSimulSituationUI::Init() {
  list_Plays->onClickButton = {uiSituation.get(), &MatchSituationViewUI::OpenInGame};
  uiSituation->onClickButton = {this, [this] { uiSituation->SetActive(false); }};
}

bool MatchSimulSituationUI::Shuts() { return uiSituation->ShutsInGame(); }

bool MatchSimulSituationUI::IsShownIn(StateType state) const {
  return !GameUISetting::isSimulLineup && Match::IsBetween(state, StateType::PitcherAdmission, StateType::Score);
}

// The screen stays up to date even while the lineups hide it.
void MatchSimulSituationUI::OnEnter(StateType state) {
  SetActive(IsShownIn(state));
  if (!Match::IsDuringHalf(state)) return;
  item_Pitcher->Apply(*gameMgr().defenseTeam->pitcher());
  // The open view is brought up to date here, before the early return below, because the batter is
  // usually still the same at the end of a turn.
  if (state == StateType::TurnEnd && uiSituation->isActive()) uiSituation->ApplyInGame();

  bool comesUp = state == StateType::BatterAdmission;
  // A different batter, such as a pinch hitter, gets through in any state of the half; the same
  // one only at `BatterAdmission`.
  if (!comesUp && shownBatter == gameMgr().attackTeam->curBatter()) return;
  unit_OffenceInfo->Apply(*gameMgr().attackTeam);
  unit_DefenceInfo->Apply(*gameMgr().defenseTeam);
  ApplyBatter();
  ApplyNextBatters();
  list_Plays->Refresh();
  if (comesUp && isActive()) ani_NextBatters->Play();
}

void MatchSimulSituationUI::ApplyBatter() {
  constexpr size_t kMostResults = 3;
  // Stored first, since the next `OnEnter` compares against it.
  shownBatter = gameMgr().attackTeam->curBatter();
  item_Batter->Apply(*shownBatter);
  auto plays = gameMgr().gameSituation.GetListFromPlayerID(shownBatter->matchId().id, gameMgr().gameInfo.inningType(),
                                                           shownBatter->isMyPlayer());
  std::string results;
  // Of five plays the last three are listed, of two both. The `min` is needed because `last` must
  // not be asked for more elements than the span has.
  for (const Match::GameSituationInfo& play : std::span(plays).last(std::min(plays.size(), kMostResults)))
    results += (results.empty() ? "" : ", ") + Unit::Utility::GetResultFromSituationType(play.situation);
  UIUtil::SetLabel(label_CurBatterResults, results.empty() ? "-" : results);
}

// Walks on from the batter who is up and wraps at the end of the order. If the order has 9 places
// and slot 7 is up, the items get slots 8, 0, 1 and so on; the increment comes first, so the
// current batter is skipped.
void MatchSimulSituationUI::ApplyNextBatters() {
  const Match::Team& team = *gameMgr().attackTeam;
  for (int slot = team.curBattingOrder; const Ref<MatchBatterSituationItem>& item : item_NextBatters)
    item->Apply(*team.batters[++slot % Match::kBattingOrderLength]);
}
