#include "modes/versus/result/VersusMatchRewardViewUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/SeasonMatchSeasonMyPlayerPointBoxUI.h"
#include "modes/results/rewards/MatchRewardRecordMissionUI.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/versus/VersusManager.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(VersusMatchRewardViewUI)

namespace {

using Line = MatchRewardViewFrameUI::Line;

void OnClickWhoGetPlayPoint() {
  using Box = SeasonMatchSeasonMyPlayerPointBoxUI;
  Box::Open(VersusManager::Inst().myPlayerPlayPointMgr, Box::kVersus, VersusManager::Inst().versusLevel);
}

}  // namespace

void VersusMatchRewardViewUI::Describe(Fields& f) {
  FIELDS(uiRewardResult, uiRewardMatch, uiRewardAdd, uiRewardPick, uiRewardTraining, uiRewardPlayPoint,
         uiRewardRecordMission, go_Event, label_EventDesc);
}

void VersusMatchRewardViewUI::Init() { uiRewardRecordMission->Init(); }

void VersusMatchRewardViewUI::Apply(VersusManager& versusMgr) {
  if (versusMgr.matchDataMgr->gameReward) SetRewardInfo(*versusMgr.matchDataMgr->gameReward);
  uiRewardRecordMission->Apply(versusMgr);
  SetEventBadge();
}

void VersusMatchRewardViewUI::SetRewardInfo(const Match::GameReward& reward) {
  constexpr StringId kForResult{912062}, kForPlay{912063}, kBonus{912064}, kMatchReward{912059},
      kTrainingPoints{925642}, kPlayPoints{940572};
  double goldEvent = Line::EventOf(reward.eventGoldRate), premium = reward.buffEffectValue;
  uiRewardResult->ApplyGold({.title = kForResult, .eventValue = goldEvent, .premiumValue = premium}, reward.matchPoint);
  uiRewardMatch->ApplyGold(
      {.title = kForPlay, .eventValue = goldEvent, .premiumValue = premium, .isMyplayerBuff = reward.buffMyPReward},
      reward.activePoint);
  uiRewardAdd->ApplyGold({.title = kBonus, .eventValue = goldEvent}, reward.additionPoint);
  uiRewardPick->ApplyItem({.title = kMatchReward}, reward.pickItem);
  uiRewardTraining->ApplyPoint({.title = kTrainingPoints, .isMyplayerBuff = reward.buffMyPPoint}, reward.trainingPoint);
  uiRewardPlayPoint->ApplyPoint({.title = kPlayPoints,
                                 .onClickInfo = [] { OnClickWhoGetPlayPoint(); },
                                 .isInfo = true,
                                 .eventValue = Line::EventOf(Net::EVENT_INFO::playPoint)},
                                reward.playPoint);
}

void VersusMatchRewardViewUI::SetEventBadge() {
  constexpr StringId kPlayPointsTimes{926016};
  go_Event->SetActive(Net::EVENT_INFO::playPoint >= 2);
  UIUtil::SetLabel(label_EventDesc, Manage::Utility::GetStringFormat(kPlayPointsTimes, Net::EVENT_INFO::playPoint));
}
