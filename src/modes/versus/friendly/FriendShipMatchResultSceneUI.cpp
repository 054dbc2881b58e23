#include "modes/versus/friendly/FriendShipMatchResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/core/TeamInfo.h"
#include "match/core/TeamManager.h"
#include "match/modules/results/GameReward.h"
#include "match/presentation/results/MatchTopTitleUI.h"
#include "match/presentation/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/versus/VersusManager.h"
#include "ui/look/CustomColor.h"

TEMPLATE("Versus/FriendShipMatchResultSceneUI", FriendShipMatchResultSceneUI)

void FriendShipMatchResultSceneUI::Describe(Fields& f) {
  VersusMatchResultSceneUI::Describe(f);
  FIELDS(uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardItem);
}

void FriendShipMatchResultSceneUI::ApplyTitle(MatchTopTitleUI& title) {
  // The room is forgotten by one who has restarted the game in between.
  const Match::TeamManager& teams = *VersusManager::Inst().matchDataMgr->teamMgr;
  Ptr<Match::TeamInfo> away = teams.awayTeam(), home = teams.homeTeam();
  title.ApplyMainTitle(Manage::Utility::GetString(912200), CustomColor::Color_08);
  title.ApplySubTitle(away->teamName, away->countryCode, home->teamName, home->countryCode);
}

void FriendShipMatchResultSceneUI::ApplyRewardView() {
  Ptr<Match::GameReward> earned = reward();
  if (!earned) return;
  double event = MatchRewardViewFrameUI::Line::EventOf(earned->eventGoldRate);
  uiRewardResult->ApplyGold({.title{912062}, .eventValue = event}, earned->matchPoint);
  uiRewardMatch->ApplyGold({.title{912063}, .eventValue = event}, earned->activePoint);
  uiRewardAdd->ApplyGold({.title{912064}, .eventValue = event}, earned->additionPoint);
  uiRewardItem->ApplyItem({.title{912059}}, earned->pickItem);
}
