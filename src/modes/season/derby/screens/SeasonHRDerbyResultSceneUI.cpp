#include "modes/season/derby/screens/SeasonHRDerbyResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonHRDerbyResultSceneUI", SeasonHRDerbyResultSceneUI)

using namespace Manage::Utility;

void SeasonHRDerbyResultSceneUI::Describe(Fields& f) {
  FIELDS(uiTitle, label_count, frame_result, frame_count);
  f("OnAction", this, [this] { onAction(); });
}

void SeasonHRDerbyResultSceneUI::Apply(const SeasonManager& sMgr) {
  constexpr StringId kHomeRunDerby{911716}, kGames{911142}, kLevel{911036}, kForHomeRuns{911721};
  constexpr std::array kByRoundsWon{911730, 911731, 911726, 911725, 911725};
  constexpr StringId kNoReward{911163};
  const Match::HRDerbyInfo& info = sMgr.events.hrDerbyMgr->info;
  if (const SeasonSettingDifficult* level = SeasonSettingDifficultTBL::GetData(sMgr.seasonLevel())) {
    uiTitle->ApplyMainTitle(GetString(kHomeRunDerby), {});
    uiTitle->ApplySubTitle(GetStringFormat(kGames, level->gameCount),
                           GetStringFormat(kLevel, GetString(level->nameStringID)));
  }

  int won = info.resultRound();
  ItemUnit prize = SeasonHomerunResultRewardTBL::GetRoundReward(sMgr.seasonLevel(), won);
  frame_result->ApplyItem({.title{kByRoundsWon[HasIndex(kByRoundsWon, won) ? won : 0]}}, prize);
  frame_result->SetItemIcon(prize, nullptr);
  if (prize.itemID < 1) frame_result->SetItemValue(kNoReward);

  std::vector<ItemUnit> items = SeasonHomerunNumberRewardTBL::GetRewards(sMgr.seasonLevel(), info.homerunCount);
  UIUtil::SetLabel(label_count, std::to_string(info.homerunCount), CustomColor::Color_20);
  frame_count->ApplyItem({.title = kForHomeRuns}, items);
  if (items.empty()) frame_count->SetItemValue(kNoReward);
}
