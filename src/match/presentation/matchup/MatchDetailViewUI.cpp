/*
 * Fades the two compact player views in and out around the pitches. `bActive` holds the wanted
 * visibility, while the object itself stays active longer so that the fade-out can be seen;
 * `EndEffect` then brings the two together.
 */
#include "match/presentation/matchup/MatchDetailViewUI.h"

#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/matchup/MatchDetailViewPlayerUI.h"

COMPONENT(MatchDetailViewUI)

void MatchDetailViewUI::Describe(Fields& f) {
  FIELDS(animation, pitcherDetailView, batterDetailView);
  METHOD(EndEffect);
}

bool MatchDetailViewUI::IsShownIn(StateType state) const {
  const Match::GameInfo& info = gameMgr().gameInfo;
  // Between pitches the view stays only while the at-bat goes on. The comparison relies on the
  // order of `HitResult`, where the results up to `Ball` leave the at-bat open.
  if (state == StateType::TurnEnd) return !info.isThreeOuts() && info.hitResult <= Match::HitResult::Ball;
  return IsBetween(state, StateType::PitchAndSteal, StateType::ThrowEnd);
}

void MatchDetailViewUI::OnEnter(StateType state) {
  bool wasActive = std::exchange(bActive, IsShownIn(state));
  if (bActive != wasActive) {
    // Needed for the fade-out as well, because its clip has to play on an active object.
    SetActive(true);
    animation->Play(bActive ? "Eff_DetailViewUI_On" : "Eff_DetailViewUI_Off");
  } else if (!animation->IsPlaying()) {
    // Without a change the object takes the wanted state, but not while a clip is running, which
    // would cut the fade short.
    SetActive(bActive);
  }
  if (bActive) Apply();
}

void MatchDetailViewUI::Apply() {
  pitcherDetailView->Apply(*gameMgr().defenseTeam->pitcher(), *gameMgr().defenseTeam);
  batterDetailView->Apply(*gameMgr().attackTeam->curBatter(), *gameMgr().attackTeam);
}
