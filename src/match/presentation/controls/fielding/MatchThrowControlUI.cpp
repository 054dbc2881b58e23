#include "match/presentation/controls/fielding/MatchThrowControlUI.h"

#include "engine/services/Preferences.h"
#include "engine/ui/Picture.h"
#include "match/core/GameManager.h"
#include "match/fielding/DefenseAIUtility.h"
#include "menu/guide/GuideUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(MatchThrowControlUI)

void MatchThrowControlUI::Describe(Fields& f) {
  FIELDS(button_Relay, object_Call, object_Coach, texture_Coach);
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
  object_Call->SetActive(false);
  object_Coach->SetActive(false);
  hesitation = 0;
}

void MatchThrowControlUI::OnUpdate(StateType) {
  constexpr float kLongEnough = 1.5f;
  bool isAwaited = isActive() && DefenseAIUtility::AwaitsThrowOrder();
  object_Call->SetActive(isAwaited);
  if (!isAwaited || hesitation > kLongEnough) return;
  hesitation += Time::delta;
  if (hesitation > kLongEnough && !gameMgr().isTutorial()) Explain();
}

void MatchThrowControlUI::Explain() {
  constexpr std::string_view kPreference = "InGame_ThrowGuide";
  constexpr int kTimes = 3;
  int told = Preferences::GetInt(kPreference, 0);
  if (told >= kTimes) return;
  Preferences::SetInt(kPreference, told + 1);
  // The test match has a user without a club.
  if (UserBase::Inst().TeamNo() > 0) UIUtil::SetTexture(texture_Coach, Guide::App::Utility::GetGuideTexture());
  object_Coach->SetActive(true);
}

void MatchThrowControlUI::Throw(Match::BaseType base) { gameMgr().gameInterface.OnThrow(base); }
