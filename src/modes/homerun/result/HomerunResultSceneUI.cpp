#include "modes/homerun/result/HomerunResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "match/presentation/widgets/FlightDistance.h"
#include "modes/WeekBarUI.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/result/HomerunResultRewardInfoUI.h"
#include "modes/homerun/tables/HomerunRewardTables.h"
#include "modes/results/MatchTopTitleUI.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/HomerunResultSceneUI", HomerunResultSceneUI)

using Manage::Utility::GetString;

void HomerunResultSceneUI::Describe(Fields& f) {
  FIELDS(uiTitle, go_Result, sprite_NewRecordPoint, go_Confetti, label_ResultPoint, label_ResultHomerun,
         label_ResultCombo, label_ResultDistance, uiRewardInfo);
  f("OnClickResultOK", this, [this] { onClickResultOK(); });
}

void HomerunResultSceneUI::Init() {
  constexpr StringId kResult{914021}, kHomeRunRace{914022};
  uiTitle->ApplyMainTitle(GetString(kResult), CustomColor::Color_08);
  uiTitle->ApplySubTitle(WeekBarUI::Title(HomerunManager::Inst().baseInfo.weeklyIndex), GetString(kHomeRunRace));
}

void HomerunResultSceneUI::Refresh(const Homerun::ResultInfo& game, int formerBest, const Homerun::RewardInfo& paid) {
  go_Result->SetActive(true);
  ApplyGameInfo(game);
  SetNewRecord(game.point > formerBest);
  uiRewardInfo->ApplyRewardInfo(HomerunGameResultRewardTBL::GetRewardItemData(game.point), paid.lstRewardItem);
}

void HomerunResultSceneUI::ApplyGameInfo(const Homerun::ResultInfo& game) {
  label_ResultPoint->Set(0, game.point, true);
  UIUtil::SetLabel(label_ResultHomerun, std::to_string(game.hrCount));
  UIUtil::SetLabel(label_ResultCombo, std::to_string(game.combo));
  UIUtil::SetLabel(label_ResultDistance, Match::DistanceText(game.distance));
}

void HomerunResultSceneUI::SetNewRecord(bool isRecord) {
  for (const Ref<Object>& cheer : {sprite_NewRecordPoint, go_Confetti}) cheer->SetActive(isRecord);
}
