#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/screens/UIBase.h"

class HomerunRankInfoUI;
class HomerunUserInfoUI;

/// The lobby of the home run race. Its panels stay empty until the server has sent the ranking.
class HomerunMainSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void RefreshMainPage(const Homerun::RankListInfo& ranking);

  Callback<> onClickRankRewardInfo, onClickSelectPlayer;

 private:
  Ref<HomerunRankInfoUI> uiRankInfo;
  Ref<HomerunUserInfoUI> uiUserInfo;
};
