#include "match/presentation/controls/fielding/MatchThrowControlUI.h"

#include "match/core/GameManager.h"

COMPONENT(MatchThrowControlUI)

void MatchThrowControlUI::Describe(Fields& f) {
  FIELD(button_Relay);
  METHOD(OnThrow_FB);
  METHOD(OnThrow_SB);
  METHOD(OnThrow_TB);
  METHOD(OnThrow_HB);
  METHOD(OnRelay);
}

bool MatchThrowControlUI::IsShownIn(StateType state) const {
  return state == StateType::Control && gameMgr().isManualGame() && !gameMgr().isAutoThrow();
}

void MatchThrowControlUI::Apply() { button_Relay->SetActive(!gameMgr().gameInfo.isSteal()); }

void MatchThrowControlUI::Throw(Match::BaseType base) { gameMgr().gameInterface.OnThrow(base); }
