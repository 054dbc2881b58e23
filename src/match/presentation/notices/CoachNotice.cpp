#include "match/presentation/notices/CoachNotice.h"

#include "engine/scene/FieldList.h"
#include "engine/services/Preferences.h"
#include "engine/ui/Picture.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/PlayScorer.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/guide/GuideUtility.h"

COMPONENT(CoachNotice)

void CoachNotice::Describe(Fields& f) { FIELDS(preference, patience, texture_Coach); }

void CoachNotice::OnStart() {
  // When a play has ended, it is too late for advice, and the play's name, such as "Double", is shown in the same
  // place.
  Match::Instance::gameMgr->gameInterface.AttachDelegate(Match::UIEvent::OnPlayNamed, this,
                                                         [this](Match::GameSituationType) { Reset(); });
}

void CoachNotice::Explain() {
  constexpr int kTimes = 3;
  int told = Preferences::GetInt(preference, 0);
  if (told >= kTimes || Match::Instance::gameMgr->isTutorial()) return;
  Preferences::SetInt(preference, told + 1);
  // In a developer's test match the user has no club, so the coach looks as the layout shows him.
  if (UserBase::Inst().TeamNo() > 0) UIUtil::SetTexture(texture_Coach, Guide::App::Utility::GetGuideTexture());
  SetActive(true);
}

void CoachNotice::Await(bool isUsersTurn) {
  if (!isUsersTurn || waited > patience) return;
  waited += Time::delta;
  if (waited > patience) Explain();
}

void CoachNotice::Reset() {
  waited = 0;
  SetActive(false);
}
