#include "modes/homerun/lobby/HomerunMainSceneUI.h"

#include "engine/scene/FieldList.h"
#include "modes/homerun/lobby/HomerunRankInfoUI.h"
#include "modes/homerun/lobby/HomerunUserInfoUI.h"

TEMPLATE("Homerun/HomerunMainSceneUI", HomerunMainSceneUI)

void HomerunMainSceneUI::Describe(Fields& f) {
  FIELDS(uiRankInfo, uiUserInfo);
  f("OnClickRankRewardInfo", this, [this] { onClickRankRewardInfo(); });
  f("OnClickSelectPlayer", this, [this] { onClickSelectPlayer(); });
}

void HomerunMainSceneUI::RefreshMainPage(const Homerun::RankListInfo& ranking) {
  uiRankInfo->SetActive(true);
  uiRankInfo->ApplyRankInfo(ranking.lstUserRank);
  uiUserInfo->SetActive(true);
  uiUserInfo->ApplyUserInfo(ranking.myRankInfo);
}
