#include "modes/homerun/match/GameHRModeHitResultUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "match/core/GameManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Homerun/ScoreLine", GameHRModeHitResultItem)
COMPONENT(GameHRModeHitResultUI)

using namespace Manage::Utility;

void GameHRModeHitResultItem::Describe(Fields& f) {
  FIELDS(enum_Result, label_Text, label_Dist, label_Point, object_Point);
}

void GameHRModeHitResultItem::Set(int points, int count, int rate, int distance) {
  constexpr int kFirstName = 910098;
  std::string text = Format("{0} [FFA000]+{1}", GetString(kFirstName + ToInt(enum_Result)), points);
  UIUtil::SetLabel(label_Text, count > 0 ? Format("{0} {1}", count, text) : text);
  UIUtil::SetLabel(label_Dist, GetStringFormat(910109, distance));
  UIUtil::SetActive(label_Dist, enum_Result <= HRGameResult::Homerun);
  UIUtil::SetLabel(label_Point, GetStringFormat(910096, rate));
  UIUtil::SetActive(object_Point, rate > 1);
  SetActive(true);
}

void GameHRModeHitResultUI::Describe(Fields& f) { FIELD(item_HitResults); }

void GameHRModeHitResultUI::Init() {
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnHRHitResult, this, &GameHRModeHitResultUI::OnHRHitResult);
  HideRows();
}

void GameHRModeHitResultUI::OnEnter(StateType state) {
  HRModeScreen::OnEnter(state);
  if (state == StateType::PitchAndSteal) HideRows();
}

void GameHRModeHitResultUI::HideRows() {
  for (const auto& row : item_HitResults) row->SetActive(false);
}

void GameHRModeHitResultUI::OnHRHitResult(HRGameResult kind, int points, int count, int rate) {
  for (const auto& row : item_HitResults) {
    if (row->enum_Result == kind) row->Set(points, count, rate, TruncToInt(gameMgr().gameInfo.impactDistance));
  }
}
