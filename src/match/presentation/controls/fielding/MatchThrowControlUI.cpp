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
  CallForThrow(false);
  object_Coach->SetActive(false);
  hesitation = 0;
}

void MatchThrowControlUI::OnUpdate(StateType) {
  constexpr float kLongEnough = 1.5f;
  bool isAwaited = isActive() && DefenseAIUtility::AwaitsThrowOrder();
  CallForThrow(isAwaited);
  if (!isAwaited || hesitation > kLongEnough) return;
  hesitation += Time::delta;
  if (hesitation > kLongEnough) object_Coach->Explain();
}

void MatchThrowControlUI::CallForThrow(bool isAwaited) {
  std::vector<DEFENSE_ACTION_BASE> bases;
  if (isAwaited) bases = DefenseAIUtility::BasesWorthAThrow();
  for (int i = 0; i < Count(object_Call); ++i) object_Call[i]->SetActive(Contains(bases, DEFENSE_ACTION_BASE(i + 1)));
}

void MatchThrowControlUI::Throw(Match::BaseType base) { gameMgr().gameInterface.OnThrow(base); }
