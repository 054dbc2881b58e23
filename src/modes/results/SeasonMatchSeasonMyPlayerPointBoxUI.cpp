#include "modes/results/SeasonMatchSeasonMyPlayerPointBoxUI.h"

#include "app/text/TextUtility.h"
#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"
#include "engine/scene/FieldList.h"
#include "match/modules/results/MyPlayerPlayPointManager.h"
#include "modes/results/rewards/MatchLimitPointToolTipUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Results/PlayPointRow", SeasonMatchSeasonMyPlayPointItemUI)
TEMPLATE("Season/SeasonMatchSeasonMyPlayerPointBoxUI", SeasonMatchSeasonMyPlayerPointBoxUI)

void SeasonMatchSeasonMyPlayPointItemUI::Describe(Fields& f) {
  FIELDS(label_Name, label_Record, label_Count, label_PlayPoint, sprite_Odd, sprite_Even);
}

void SeasonMatchSeasonMyPlayPointItemUI::Apply(const Match::MyPlayPointInfo& info, int modeType, int index) {
  constexpr int kLongestName = 16;
  UIUtil::SetActive(sprite_Even, index % 2 == 0);
  UIUtil::SetActive(sprite_Odd, index % 2 != 0);
  UIUtil::SetLabel(label_Name, AsTyped(FirstCharacters(info.name, kLongestName)));
  UIUtil::SetLabel(label_Record, MyPlayerPlaypointTBL::GetStringID(modeType, info.recordCategory));
  UIUtil::SetLabel(label_Count, std::to_string(info.value));
  UIUtil::SetLabel(label_PlayPoint, Manage::Utility::GetMoneyText(info.playPoint));
}

void SeasonMatchSeasonMyPlayerPointBoxUI::Open(const Match::MyPlayerPlayPointManager& pointMgr, int modeType,
                                               int level) {
  auto box = MainUI::ActiveUI<SeasonMatchSeasonMyPlayerPointBoxUI>(UI::SeasonMatchSeasonMyPlayerPointBoxUI,
                                                                   "Season/SeasonMatchSeasonMyPlayerPointBoxUI");
  box->Apply(pointMgr, modeType, level);
}

void SeasonMatchSeasonMyPlayerPointBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  METHOD(OnOk);
  FIELDS(uiList, label_None, toolTip);
}

void SeasonMatchSeasonMyPlayerPointBoxUI::Init() { toolTip->Init(); }

void SeasonMatchSeasonMyPlayerPointBoxUI::Apply(const Match::MyPlayerPlayPointManager& pointMgr, int modeType,
                                                int level) {
  uiList->RemoveAll();
  for (int index = 0; const Match::MyPlayPointInfo& info : pointMgr.playPointInfo)
    uiList->AddItem<SeasonMatchSeasonMyPlayPointItemUI>()->Apply(info, modeType, index++);
  uiList->ResetPosition();
  UIUtil::SetActive(label_None, pointMgr.playPointInfo.empty());
  toolTip->Apply(modeType, level, false);
}
