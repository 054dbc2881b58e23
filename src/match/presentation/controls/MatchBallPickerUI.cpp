#include "match/presentation/controls/MatchBallPickerUI.h"

#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/physics/BallManager.h"
#include "match/presentation/controls/PitchCall.h"
#include "match/presentation/tables/SeasonGuideTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using Match::PitchRelease;
namespace GameUtil = Match::GameUtil;

COMPONENT(MatchBallPickerUI)

void MatchBallPickerUI::Describe(Fields& f) {
  FIELDS(sprite_Picker, sprite_Timing, sprite_BattingGuide, object_Result, label_BallType, label_BallSpeed);
}

void MatchBallPickerUI::Init() {
  UIUtil::SetActive(sprite_Timing, false);
  if (const SeasonBattingGuideData* guide = SeasonBattingGuideTBL::OfRunningMatch()) {
    autoBattingGuide = guide->autoBattingGuide;
    manualBattingGuide = guide->manualBattingGuide;
  }
}

bool MatchBallPickerUI::IsShownIn(StateType state) const {
  using enum StateType;
  const Match::GameInfo& info = gameMgr().gameInfo;
  if (state == ThrowStart || state == Throw) return info.hitResult != Match::HitResult::Balls;
  return state == ThrowEnd ? IsBallOrStrike(info.hitResult) : state == TurnEnd && isActive();
}

void MatchBallPickerUI::Apply() {
  StateType state = gameMgr().GetGameState();
  state == StateType::ThrowStart ? ShowDelivery() : state == StateType::Throw ? ShowFlight() : ShowCall();
}

void MatchBallPickerUI::ShowDelivery() {
  const Match::GameManager& match = gameMgr();
  object_Result->SetActive(false);
  UIUtil::SetActive(sprite_BattingGuide, false);
  UIUtil::SetActive(sprite_Timing, false);
  UIUtil::SetActive(sprite_Picker, match.defenseTeam->isMyTeam());
  if (match.gameInfo.pitch.pitchRelease == PitchRelease::Best) {
    Mark(match.gameInfo.pitch.pitchIndicatorPos, CustomColor::Color_07);
  } else if (match.gameInfo.pitch.pitchRelease != PitchRelease::Max) {
    Mark(match.ballMgr.splineZeroPos, CustomColor::Color_15);
  }
}

void MatchBallPickerUI::ShowFlight() {
  const Match::GameManager& match = gameMgr();
  UIUtil::SetActive(sprite_Picker, true);
  if ((match.isAutoTracking() ? autoBattingGuide : manualBattingGuide) &&
      match.ballMgr.ballType == BallType::PitchBall) {
    UIUtil::SetActive(sprite_BattingGuide, true);
    sprite_BattingGuide->object().SetPosition(GameUtil::WorldToUIWorld({match.ballMgr.splineZeroPos, 0}));
  }
  PitchRelease release = match.gameInfo.pitch.pitchRelease;
  if (release == PitchRelease::Best) return SlideToPlate();
  if (release == PitchRelease::Max) return;
  UIUtil::SetActive(sprite_Timing, release == PitchRelease::Fail && match.attackTeam->isMyTeam());
  Mark(match.ballMgr.splineZeroPos, CustomColor::Color_15);
}

void MatchBallPickerUI::ShowCall() {
  for (const Ref<Sprite>& mark : {sprite_Timing, sprite_Picker, sprite_BattingGuide}) UIUtil::SetActive(mark, false);
  object_Result->SetActive(true);
  SetBall();
  Mark(gameMgr().ballMgr.splineZeroPos, CustomColor::Color_15);
}

void MatchBallPickerUI::SetBall() {
  const Match::GameInfo& info = gameMgr().gameInfo;
  UIUtil::SetLabel(label_BallType, Match::PitchName(info.pitch.pitchID));
  UIUtil::SetLabel(label_BallSpeed, Match::PitchSpeedText(GameUtil::CalcPitchSpeedForUI(info.pitch.ballSpeed)));
}

void MatchBallPickerUI::OnUpdate(StateType state) {
  constexpr Vec2 kLeastTimingSize{40, 40};
  if (state != StateType::Throw) return;
  SetBattingGuide();
  PitchRelease release = gameMgr().gameInfo.pitch.pitchRelease;
  if (release == PitchRelease::Best) SlideToPlate();
  if (release == PitchRelease::Fail) {
    sprite_Timing->SetSize(glm::max(glm::round(glm::abs(GameUtil::CalcBatterTimingSize())), kLeastTimingSize));
  }
}

void MatchBallPickerUI::SlideToPlate() {
  const Match::GameManager& match = gameMgr();
  if (auto point =
          GameUtil::GetBallPickingPosition(match.gameInfo.pitch.pitchIndicatorPos, match.ballMgr.splineZeroPos)) {
    SetPosition(*point);
  }
}

void MatchBallPickerUI::SetBattingGuide() {
  constexpr float kSmallest = 0.17f;
  const BallManager& ball = gameMgr().ballMgr;
  if (!ball.splineBall.isInitialized()) return;
  float start = ball.splineBall.FindPosition(0).z, depth = ball.GetBallPos().z;
  if (start > 0 && depth / start >= kSmallest) sprite_BattingGuide->object().localScale = Vec3(depth / start);
}

void MatchBallPickerUI::SetPosition(Vec2 atPlate) {
  Vec3 place = GameUtil::WorldToUIWorld({atPlate, 0});
  sprite_Picker->object().SetPosition(place);
  object_Result->SetPosition(place);
}

void MatchBallPickerUI::Mark(Vec2 atPlate, Color color) {
  constexpr float kAlpha = 150 / 255.f;
  SetPosition(atPlate);
  sprite_Picker->color = color.WithAlpha(kAlpha);
}
