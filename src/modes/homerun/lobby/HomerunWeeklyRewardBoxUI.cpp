#include "modes/homerun/lobby/HomerunWeeklyRewardBoxUI.h"

#include "app/text/TextUtility.h"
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
  box->uiInfo->Apply(week.resultRecordInfo, week.rewardItemInfo.lstRewardItem);
}

void HomerunWeeklyRewardBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Week, uiInfo);
  METHOD(OnOk);
}
