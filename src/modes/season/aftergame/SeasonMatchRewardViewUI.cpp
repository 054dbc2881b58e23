/*
 * Shows what a game has earned, one row for each kind of reward. Apply takes the reward from the
 * user's game, fills the rows common to all games, then the mission row in one of two ways, and
 * lastly the season missions and the event notice. Gold, points and items go through different
 * calls of the same row type. The info buttons open boxes that read the season at the time of the
 * click, not the reward shown.
 */
#include "modes/season/aftergame/SeasonMatchRewardViewUI.h"

#include "economy/MoneyUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/SeasonMatchSeasonMyPlayerPointBoxUI.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/missions/SeasonMatchMissionBoxUI.h"
#include "modes/season/missions/SeasonMatchSeasonMissionBoxUI.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "modes/season/widgets/SeasonEventNoticeUI.h"
#include "user/EVENT_INFO.h"

COMPONENT(SeasonMatchRewardViewUI)

namespace {

using Line = MatchRewardViewFrameUI::Line;

void OnClickMatchMission() {
  SeasonMatchMissionBoxUI::Open(SeasonMatchMissionBoxUI::Type::Result, season().matchMission, season().seasonLevel());
}

void OnClickSeasonMission() { SeasonMatchSeasonMissionBoxUI::Open(season().missionMgr); }

void OnClickWhoGetPlayPoint() {
  using Box = SeasonMatchSeasonMyPlayerPointBoxUI;
  Box::Open(season().myPlayerPlayPointMgr, Box::kSeason, season().seasonLevel());
}

// Amounts below 1 give an empty list, so no gold item with a count of 0 appears in the row.
std::vector<ItemUnit> MissionGold(const Match::GameReward& reward) {
  if (reward.missionPoint < 1) return {};
  return {{Manage::App::Utility::GetDefaultGoldItemID(), reward.missionPoint}};
}

}  // namespace

void SeasonMatchRewardViewUI::Describe(Fields& f) {
  FIELDS(uiRewardResult, uiRewardMatch, uiRewardMVP, uiRewardMyPlayerGrow, uiRewardActionPoint, uiRewardMatchMission,
         uiRewardSeasonMission, uiRewardTrainingPoint, uiEvent);
}

void SeasonMatchRewardViewUI::Apply(const SeasonManager& seasonMgr) {
  Ptr<Season::MatchPlay> game = seasonMgr.GetUserMatchPlay();
  // Without a game or a reward a default one is used, so every row is still filled and does not
  // keep what it showed before.
  Match::GameReward reward = game && game->matchReward ? *game->matchReward : Match::GameReward();
  SetRewardInfo(reward);
  // Both calls fill uiRewardMatchMission, so exactly one of them may run for a game.
  game && game->isAllStar ? SetAllStarGameRewardInfo(reward) : SetMatchMissionRewardInfo(reward);
  SetSeasonMissionRewardInfo(seasonMgr.missionMgr);
  uiEvent->Apply();
}

void SeasonMatchRewardViewUI::SetRewardInfo(const Match::GameReward& reward) {
  constexpr StringId kPlayPoints{940572}, kActionPoints{911016}, kTrainingPoints{925642};
  constexpr int kGameResult = 911317, kPerformance = 910918, kMvpBonus = 911318;
  // The three gold rows share the event rate and the premium value of the reward. Without a second
  // argument isBuffed stays empty, which is distinct from false; the performance row alone passes
  // a value.
  auto gold = [&](int title, std::optional<bool> isBuffed = {}) {
    return Line{.title{title},
                .eventValue = Line::EventOf(reward.eventGoldRate),
                .premiumValue = reward.buffEffectValue,
                .isMyplayerBuff = isBuffed};
  };
  uiRewardResult->ApplyGold(gold(kGameResult), reward.matchPoint);
  uiRewardMatch->ApplyGold(gold(kPerformance, reward.buffMyPReward), reward.activePoint);
  uiRewardMVP->ApplyGold(gold(kMvpBonus), reward.mvpPoint);
  uiRewardMyPlayerGrow->ApplyPoint({.title = kPlayPoints,
                                    .onClickInfo = [] { OnClickWhoGetPlayPoint(); },
                                    .isInfo = true,
                                    .eventValue = Line::EventOf(Net::EVENT_INFO::playPoint)},
                                   reward.playPoint);
  uiRewardActionPoint->ApplyPoint({.title = kActionPoints}, reward.actionPoint);
  uiRewardTrainingPoint->ApplyPoint({.title = kTrainingPoints,
                                     .eventValue = Line::EventOf(Net::EVENT_INFO::seasonTrainingPoint),
                                     .isMyplayerBuff = reward.buffMyPPoint},
                                    reward.trainingPoint);
}

// In an all-star game missionPoint is shown as the bonus of that game. The row gets no info
// button, as there is no game mission to open.
void SeasonMatchRewardViewUI::SetAllStarGameRewardInfo(const Match::GameReward& reward) {
  constexpr StringId kAllStarBonus{911803};
  uiRewardMatchMission->ApplyItem({.title = kAllStarBonus}, MissionGold(reward));
}

void SeasonMatchRewardViewUI::SetMatchMissionRewardInfo(const Match::GameReward& reward) {
  constexpr StringId kGameMission{911024};
  std::vector<ItemUnit> items = MissionGold(reward);
  // An item ID below 1 means that there is no combo item. With a missionPoint of 500 and an itemID
  // of 0, the row gets the gold alone; with a missionPoint of 0 and a valid item, it gets that
  // item alone.
  if (reward.comboItem.itemID >= 1) items.push_back(reward.comboItem);
  uiRewardMatchMission->ApplyItem({.title = kGameMission, .onClickInfo = [] { OnClickMatchMission(); }, .isInfo = true},
                                  items);
}

void SeasonMatchRewardViewUI::SetSeasonMissionRewardInfo(const Season::MissionManager& missionMgr) {
  constexpr StringId kAndMore{911641}, kMissions{911012};
  std::vector<ItemUnit> items;
  // Each cleared mission adds its own entry, so two missions with the same reward give two entries
  // rather than one with a summed count.
  for (const Season::MissionClear& clear : missionMgr.lstClear) items.push_back(clear.data->reward);
  uiRewardSeasonMission->SetDefault(
      {.title = kMissions, .onClickInfo = [] { OnClickSeasonMission(); }, .isInfo = true});
  uiRewardSeasonMission->SetItemValueAndCount(kAndMore, 1, items);
}
