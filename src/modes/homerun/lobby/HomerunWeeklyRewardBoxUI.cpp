#include "modes/homerun/lobby/HomerunWeeklyRewardBoxUI.h"

#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "engine/scene/FieldList.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/lobby/HomerunUserInfoUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Homerun/HomerunWeeklyRewardBox", HomerunWeeklyRewardBoxUI)

void HomerunWeeklyRewardBoxUI::OpenDialog() {
  constexpr StringId kWeekIsOver{914033};
  auto box = MainUI::ActiveUI<HomerunWeeklyRewardBoxUI>(UI::HomerunWeeklyRewardBox, "Homerun/HomerunWeeklyRewardBox");
  if (!box) return;
  const Homerun::WeeklyRewardInfo& week = HomerunManager::Inst().weeklyRewardInfo;
  UIUtil::SetLabel(box->label_Week, Manage::Utility::GetStringFormat(kWeekIsOver, week.weeklyIndex));
  std::vector<ItemUnit> rewards = week.rewardItemInfo.lstRewardItem;
  if (week.rewardMoney > 0)
    rewards.insert(rewards.begin(), {Manage::App::Utility::GetDefaultGoldItemID(), week.rewardMoney});
  box->uiInfo->Apply(week.resultRecordInfo, rewards);
}

void HomerunWeeklyRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Week, uiInfo);
  METHOD(OnOk);
}
