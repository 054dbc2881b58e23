#include "modes/versus/result/VersusMatchRewardViewUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/modules/results/GameReward.h"
#include "match/presentation/results/rewards/MatchRewardRecordMissionUI.h"
#include "match/presentation/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/results/SeasonMatchSeasonMyPlayerPointBoxUI.h"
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
  double goldEvent = Line::EventOf(reward.eventGoldRate), premium = reward.buffEffectValue;
  uiRewardResult->ApplyGold({.title{912062}, .eventValue = goldEvent, .premiumValue = premium}, reward.matchPoint);
  uiRewardMatch->ApplyGold(
      {.title{912063}, .eventValue = goldEvent, .premiumValue = premium, .isMyplayerBuff = reward.buffMyPReward},
      reward.activePoint);
  uiRewardAdd->ApplyGold({.title{912064}, .eventValue = goldEvent}, reward.additionPoint);
  uiRewardPick->ApplyItem({.title{912059}}, reward.pickItem);
  uiRewardTraining->ApplyPoint({.title{925642}, .isMyplayerBuff = reward.buffMyPPoint}, reward.trainingPoint);
  uiRewardPlayPoint->ApplyPoint({.title{940572},
                                 .onClickInfo = [] { OnClickWhoGetPlayPoint(); },
                                 .isInfo = true,
                                 .eventValue = Line::EventOf(Net::EVENT_INFO::playPoint)},
                                reward.playPoint);
}

void VersusMatchRewardViewUI::SetEventBadge() {
  go_Event->SetActive(Net::EVENT_INFO::playPoint >= 2);
  UIUtil::SetLabel(label_EventDesc, Manage::Utility::GetStringFormat(926016, Net::EVENT_INFO::playPoint));
}
