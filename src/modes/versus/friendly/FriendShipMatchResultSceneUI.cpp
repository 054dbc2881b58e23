#include "modes/versus/friendly/FriendShipMatchResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/versus/VersusManager.h"
#include "ui/look/CustomColor.h"

TEMPLATE("Versus/FriendShipMatchResultSceneUI", FriendShipMatchResultSceneUI)

void FriendShipMatchResultSceneUI::Describe(Fields& f) {
  VersusMatchResultSceneUI::Describe(f);
  FIELDS(uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardItem);
}

void FriendShipMatchResultSceneUI::ApplyTitle(MatchTopTitleUI& title) {
  constexpr StringId kFriendlyMatch{912200};
  // The names come from the match. The room in which the two users prepared it has them, too, but is forgotten if the
  // program restarts during the match.
  const Match::TeamManager& teams = *VersusManager::Inst().matchDataMgr->teamMgr;
  Ptr<Match::TeamInfo> away = teams.awayTeam(), home = teams.homeTeam();
  title.ApplyMainTitle(Manage::Utility::GetString(kFriendlyMatch), CustomColor::Color_08);
  title.ApplySubTitle(away->teamName, away->countryCode, home->teamName, home->countryCode);
}

void FriendShipMatchResultSceneUI::ApplyRewardView() {
  constexpr StringId kForResult{912062}, kForPlay{912063}, kBonus{912064}, kMatchReward{912059};
  Ptr<Match::GameReward> earned = reward();
  if (!earned) return;
  double event = MatchRewardViewFrameUI::Line::EventOf(earned->eventGoldRate);
  uiRewardResult->ApplyGold({.title = kForResult, .eventValue = event}, earned->matchPoint);
  uiRewardMatch->ApplyGold({.title = kForPlay, .eventValue = event}, earned->activePoint);
  uiRewardAdd->ApplyGold({.title = kBonus, .eventValue = event}, earned->additionPoint);
  uiRewardItem->ApplyItem({.title = kMatchReward}, earned->pickItem);
}
