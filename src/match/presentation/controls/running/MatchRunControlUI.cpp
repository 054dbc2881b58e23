/*
 * Turns button presses into running orders for the game interface, and lights a ring for each base
 * that `BaseCoach` waves runners to. `Describe` binds the orders to handler names, `Apply` puts
 * out the rings and the notice, and `OnUpdate` then sets the rings anew each time.
 */
#include "match/presentation/controls/running/MatchRunControlUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/notices/CoachNotice.h"
#include "match/running/BaseCoach.h"

COMPONENT(MatchRunControlUI)

void MatchRunControlUI::Describe(Fields& f) {
  using enum Match::BaseType;
  FIELDS(object_Call, object_Coach);
  auto order = [&](const char* handler, Match::BaseType base, bool isAdvance) {
    // Captured by copy, since a press comes after `Describe` has returned.
    f(handler, this, [=] { gameMgr().gameInterface.OnRun(base, isAdvance); });
  };
  order("OnGoBase_SB", Base_2, true);
  order("OnGoBase_TB", Base_3, true);
  order("OnGoBase_HB", Base_H, true);
  order("OnBackBase_FB", Base_1, false);
  order("OnBackBase_SB", Base_2, false);
  order("OnBackBase_TB", Base_3, false);
  f("OnGoBase_All", this, [] { gameMgr().gameInterface.OnRunAll(true); });
  f("OnBackBase_All", this, [] { gameMgr().gameInterface.OnRunAll(false); });
}

bool MatchRunControlUI::IsShownIn(StateType state) const {
  return state == StateType::Control && gameMgr().isManualGame() && !gameMgr().isAutoRunning();
}

void MatchRunControlUI::Apply() {
  for (const Ref<Object>& call : object_Call) call->SetActive(false);
  object_Coach->SetActive(false);
}

void MatchRunControlUI::OnUpdate(StateType) {
  constexpr int kSecondBase = 2;
  if (isThirdOutCalled()) return SetActive(false);
  for (int i = 0; i < Count(object_Call); ++i) {
    // Ring 0 belongs to second base, so ring 1 asks about base 3.
    bool isOpen = BaseCoach::WavesTo(kSecondBase + i);
    // Must come before the `SetActive` below, which would hide the change from closed to open. A
    // notice that is already up is not started again.
    if (isOpen && !object_Call[i]->activeSelf() && !object_Coach->isActive()) object_Coach->Explain();
    object_Call[i]->SetActive(isOpen);
  }
}
