/*
 * Marks the bases worth a throw and hands the chosen base to the match. The rings are set when the
 * screen is shown and again on each update, until the third out hides it. The coach waits only
 * while a ring is lit and no steal is on.
 */
#include "match/presentation/controls/fielding/MatchThrowControlUI.h"

#include "match/core/GameManager.h"
#include "match/fielding/DefenseAIUtility.h"
#include "match/presentation/notices/CoachNotice.h"

COMPONENT(MatchThrowControlUI)

void MatchThrowControlUI::Describe(Fields& f) {
  FIELDS(button_Relay, object_Call, object_Coach);
  METHOD(OnThrow_FB);
  METHOD(OnThrow_SB);
  METHOD(OnThrow_TB);
  METHOD(OnThrow_HB);
  METHOD(OnRelay);
}

bool MatchThrowControlUI::IsShownIn(StateType state) const {
  return state == StateType::Control && gameMgr().isManualGame() && !gameMgr().isAutoThrow();
}

void MatchThrowControlUI::Apply() {
  button_Relay->SetActive(!gameMgr().gameInfo.isSteal());
  object_Coach->Reset();
  CallForThrow();
}

void MatchThrowControlUI::OnUpdate(StateType) {
  if (isThirdOutCalled()) return SetActive(false);
  // Against a thief there is a button of its own, where the coach would stand.
  bool isCalled = CallForThrow();
  object_Coach->Await(isCalled && !gameMgr().gameInfo.isSteal());
}

bool MatchThrowControlUI::CallForThrow() {
  std::vector<DEFENSE_ACTION_BASE> bases;
  // With no order awaited the list stays empty, so the loop below puts out every ring and the
  // result is false.
  if (DefenseAIUtility::AwaitsThrowOrder()) bases = DefenseAIUtility::BasesWorthAThrow();
  bool calls = false;
  for (int i = 0; i < Count(object_Call); ++i) {
    // Ring 0 is first base but has the value 1 in the enum, and ring 3, home, has 4.
    bool isWorthIt = Contains(bases, DEFENSE_ACTION_BASE(i + 1));
    object_Call[i]->SetActive(isWorthIt);
    calls |= isWorthIt;
  }
  return calls;
}

void MatchThrowControlUI::Throw(Match::BaseType base) { gameMgr().gameInterface.OnThrow(base); }
