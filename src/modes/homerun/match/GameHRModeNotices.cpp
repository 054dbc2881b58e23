#include "modes/homerun/match/GameHRModeNotices.h"

#include "engine/layout/Template.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/widgets/ControlTimerUI.h"
#include "modes/homerun/tables/HomerunSpecialBallTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameHRModeStartUI)
COMPONENT(GameHRModeSpecialBallUI)
COMPONENT(GameHRModeBullsEyeUI)
COMPONENT(GameHRModeEndingUI)

using namespace Match;

void GameHRModeStartUI::Describe(Fields& f) { FIELD(item_TimerUI); }

void GameHRModeStartUI::Apply() { item_TimerUI->Apply(std::max(gameMgr().gameInfo.timeLeft.hrModeStartTime, 0.f)); }

void GameHRModeSpecialBallUI::Describe(Fields& f) {
  FIELDS(sprite_BG, label_Text);
  f("OnShown", this, [this] { SetActive(false); });
}

void GameHRModeSpecialBallUI::Init() {
  Instance::gameMgr->gameInterface.AddDelegate(UIEvent::OnSpecialBall, this, &GameHRModeSpecialBallUI::Apply);
}

void GameHRModeSpecialBallUI::Apply(int ballID) {
  using enum SpecialBallKind;
  constexpr UIColor kHarder{255, 0, 0}, kWorthMore{30, 255, 0}, kPrize{0, 186, 255};
  const HomerunSpecialBallData* ball = HomerunSpecialBallTBL::GetData(ballID);
  if (!ball) return;
  SpecialBallKind kind = ball->specialBallKind;
  UIUtil::SetLabel(label_Text, ball->GetName());
  UIUtil::SetColor(sprite_BG, kind == MultScore ? kWorthMore : kind == Item ? kPrize : kHarder);
  SetActive(true);
}

void GameHRModeBullsEyeUI::Describe(Fields& f) {
  FIELD(label_Text);
  f("OnShown", this, [this] { SetActive(false); });
}

void GameHRModeBullsEyeUI::Init() {
  Instance::gameMgr->gameInterface.AddDelegate(UIEvent::OnBullsEye, this, &GameHRModeBullsEyeUI::Apply);
}

void GameHRModeBullsEyeUI::Apply(bool isL, bool isC, bool isR) {
  constexpr StringId kAimAtRight{910129}, kAimAtLeft{910128}, kAimAtCenter{910127};
  if (!isL && !isC && !isR) return;
  UIUtil::SetLabel(label_Text, isR ? kAimAtRight : isL ? kAimAtLeft : kAimAtCenter);
  SetActive(true);
}
