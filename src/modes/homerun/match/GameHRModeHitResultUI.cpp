#include "modes/homerun/match/GameHRModeHitResultUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "match/core/GameManager.h"
#include "match/physics/BallManager.h"
#include "match/presentation/widgets/FlightDistance.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Homerun/ScoreLine", GameHRModeHitResultItem)
COMPONENT(GameHRModeHitResultUI)

using namespace Manage::Utility;

void GameHRModeHitResultItem::Describe(Fields& f) {
  FIELDS(enum_Result, label_Text, label_Dist, label_Point, object_Point);
}

void GameHRModeHitResultItem::Set(int points, int count, int rate, float distance) {
  constexpr StringId kDistance{910094}, kPointsTimes{910096};
  constexpr int kFirstName = 910098;
  std::string text = Format("{0} [FFA000]+{1}", GetString(kFirstName + ToInt(enum_Result)), points);
  UIUtil::SetLabel(label_Text, count > 0 ? Format("{0} {1}", count, text) : text);
  UIUtil::SetLabel(label_Dist, Format("{0} {1}", GetString(kDistance), Match::DistanceText(distance)));
  UIUtil::SetLabel(label_Point, GetStringFormat(kPointsTimes, rate));
  UIUtil::SetActive(object_Point, rate > 1);
  SetActive(true);
}

void GameHRModeHitResultUI::Describe(Fields& f) { FIELDS(item_HitResults, label_Flight); }

void GameHRModeHitResultUI::Init() {
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnHRHitResult, this, &GameHRModeHitResultUI::OnHRHitResult);
  HideRows();
}

void GameHRModeHitResultUI::OnEnter(StateType state) {
  HRModeScreen::OnEnter(state);
  if (state == StateType::PitchAndSteal) HideRows();
}

void GameHRModeHitResultUI::OnUpdate(StateType state) {
  // The distance has finished counting up after this share of the flight. Otherwise nobody could read it, because the
  // next pitch follows right after the landing.
  constexpr float kCountedShare = 0.8f;
  const Match::GameManager& match = gameMgr();
  if (state != StateType::Hit || match.gameInfo.hitResult != Match::HitResult::Homerun) return;
  const BallPhysics& flight = match.ballMgr.ballPhysics;
  float share = InverseLerp(0, flight.GetImpactTime(0) * kCountedShare, flight.GetActionTime());
  UIUtil::SetLabel(label_Flight, Match::DistanceText(share * match.gameInfo.impactDistance),
                   share < 1 ? CustomColor::Color_07 : CustomColor::Color_13);
  UIUtil::SetActive(label_Flight, true);
}

void GameHRModeHitResultUI::HideRows() {
  UIUtil::SetActive(label_Flight, false);
  for (const auto& row : item_HitResults) row->SetActive(false);
}

void GameHRModeHitResultUI::OnHRHitResult(HRGameResult kind, int points, int count, int rate) {
  for (const auto& row : item_HitResults) {
    if (row->enum_Result == kind) row->Set(points, count, rate, gameMgr().gameInfo.impactDistance);
  }
}
