/*
 * Fills the page of one award race in three independent steps: the podium, the best rank of the
 * user's team, and the prize. The podium pairs the leaders with its places in order, and a place
 * for which there is no leader still shows its rank, but no team, points or card.
 */
#include "modes/season/awards/screens/SeasonResultPlayerAwardPageUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/ColorUtility.h"
#include "cards/widgets/CardUI.h"
#include "economy/MoneyUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/screens/AwardRace.h"
#include "modes/season/rewards/AwardPrizes.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Awards/PodiumStep", AwardCardInfoUI)
COMPONENT(SeasonResultPlayerAwardPageUI)

using namespace Manage::Utility;

void AwardCardInfoUI::Describe(Fields& f) { FIELDS(sprite_RankBG, label_Rank, label_TeamName, label_Point, card); }

void AwardCardInfoUI::Apply(int rank, const Ptr<Season::PlayerPoint>& info) {
  constexpr StringId kPlace{911227};
  using namespace UnitEnum;
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(rank));
  UIUtil::SetLabel(label_Rank, GetStringFormat(kPlace, rank));
  UIUtil::SetLabel(label_TeamName, info ? GetTeamNameFromID(info->teamID(), Language::Korean, Length::Full) : "");
  // Zero points are left blank, just as if there were no player.
  UIUtil::SetLabel(label_Point, info && info->point != 0 ? std::to_string(info->point) : "");
  Ptr<PlayerBase> player = info ? Season::Utility::GetPlayerBase(info->record.get()) : nullptr;
  // The card is hidden rather than filled if there is no player, so it can't go on showing the one
  // from another award.
  UIUtil::SetActive(card, static_cast<bool>(player));
  if (player) card->Apply(player);
}

void SeasonResultPlayerAwardPageUI::Describe(Fields& f) {
  FIELDS(uiAwardCardInfo, label_MyPlayerBestRank, uxRewardItem, uiRewardGold);
}

void SeasonResultPlayerAwardPageUI::ApplyResult(Season::PlayerAwardType type) {
  SetAwardRankList(type);
  SetUserPlayerBestRank(type);
  SetRewardInfo(type);
}

void SeasonResultPlayerAwardPageUI::SetAwardRankList(Season::PlayerAwardType type) {
  Season::PlayerPoints leaders = Season::RaceLeaders(type);
  // The podium sets the number of rounds, so leaders beyond its last place are left out. Ranks
  // begin at 1: index 0 is rank 1.
  for (int index = 0; index < Count(uiAwardCardInfo); ++index)
    uiAwardCardInfo[index]->Apply(index + 1, AtOrEmpty(leaders, index));
}

void SeasonResultPlayerAwardPageUI::SetUserPlayerBestRank(Season::PlayerAwardType type) {
  constexpr StringId kNoValue{911228};
  const SeasonManager& season = SeasonManager::Inst();
  Season::GroupKey group = Season::Utility::GetAwardGroup(type);
  // The ranking is asked by group, so the award type is turned into its group first. A rank of 0
  // means no place, and shows a text instead of the number.
  int bestRank = season.playerPosRanking()->GetTopPlayerRankOfTeam(season.userTeamID(), group);
  UIUtil::SetLabel(label_MyPlayerBestRank, bestRank == 0 ? GetString(kNoValue) : std::to_string(bestRank));
}

void SeasonResultPlayerAwardPageUI::SetRewardInfo(Season::PlayerAwardType type) {
  Season::AwardPrize prize = Season::AwardPrize::Of(type);
  uxRewardItem->Apply(std::array{prize.item});
  // The gold goes into a reward row as well, as the default gold item with the prize's gold as its
  // amount.
  uiRewardGold->Apply(std::array{ItemUnit{Manage::App::Utility::GetDefaultGoldItemID(), prize.gold}});
}
