/*
 * Prices awards from the reward table's row for rank 1 and scales the gold by the rate of the
 * season's level. Both golden glove totals run through `Sum`, which takes the pricing function as
 * an argument: one adds up table amounts and scales the total, the other adds up amounts already
 * scaled. Trophies are found separately, by level and award.
 */
#include "modes/season/rewards/AwardPrizes.h"

#include "app/frame/Config.h"
#include "app/helpers/Lists.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/rewards/RewardUtility.h"
#include "user/trophies/TrophyTBL.h"

namespace Season {
namespace {

constexpr int kLeagueWithoutDH = 2;

PlayerAwards UsersGoldenGloves() {
  return season().leaders.playerAwardMgr.GatherGoldenGloveOfTeam(season().userTeamID());
}

// The cast cuts off the fraction, so the order of adding and scaling matters. At a rate of 1.5,
// two gloves of 101 gold give 303 if added first, but 151 + 151 = 302 if scaled one by one.
int64_t AtLevelRate(int64_t gold) {
  return static_cast<int64_t>(Utility::GetSeasonDifficultRewardCostRate(season().seasonLevel()) * float(gold));
}

AwardPrize FromTable(PlayerAwardType type) {
  return {1, Utility::GetPlayerRewardPoint(type, 1), Utility::GetPlayerRewardItem(type, 1)};
}

AwardPrize Sum(const PlayerAwards& awards, AwardPrize (*prizeOf)(PlayerAwardType)) {
  AwardPrize sum;
  for (const PlayerAwardInfo& award : awards) {
    AwardPrize prize = prizeOf(award.type);
    sum = {sum.awardCount + 1, sum.gold + prize.gold, {prize.item.itemID, sum.item.itemCount + prize.item.itemCount}};
  }
  return sum;
}

}  // namespace

AwardPrize AwardPrize::Of(PlayerAwardType type) {
  AwardPrize prize = FromTable(type);
  prize.gold = AtLevelRate(prize.gold);
  return prize;
}

AwardPrize AwardPrize::OfGoldenGlovesSoFar() {
  AwardPrize prize = Sum(UsersGoldenGloves(), FromTable);
  prize.gold = AtLevelRate(prize.gold);
  return prize;
}

AwardPrize AwardPrize::OfGoldenGloves() {
  // The glove is left out only if both conditions hold, and then it is missing from `awardCount`
  // as well.
  bool paysDH = !::Config::isQSL() || season().userTeamLeague() != kLeagueWithoutDH;
  return Sum(
      Those(UsersGoldenGloves(), [&](const auto& award) { return paysDH || award.type != PlayerAwardType::Golden_DH; }),
      Of);
}

const TrophyTBLData* TrophyFor(PlayerAwardType type) {
  using enum PlayerAwardType;
  using enum TrophyDefineType;
  constexpr int kFirstLevel = 4;
  constexpr std::array kAwards{Season_MVP, Best_Pitcher, Best_Batter, Best_CP};
  // Each level has a trophy for each of `kAwards`. Their types are numbered in that order, from that of the most
  // valuable player on.
  constexpr std::array kMVPOfLevel{eGCOM_SEASON_PRO_MVP_RESULT, eGCOM_SEASON_MVP_RESULT,
                                   eGCOM_SEASON_WORLDCLASS_MVP_RESULT, eGCOM_SEASON_SPECIAL_MVP_RESULT};
  // At level 5, `Best_Batter` has level index 1 and award index 2, which gives the type two after
  // `eGCOM_SEASON_MVP_RESULT`. An award not in `kAwards` gets index 4, one past the end, and so
  // has no trophy.
  int level = season().seasonLevel() - kFirstLevel;
  int award = std::ranges::find(kAwards, type) - kAwards.begin();
  if (!HasIndex(kAwards, award) || !HasIndex(kMVPOfLevel, level)) return nullptr;
  return TrophyTBL::GetDataByType(TrophyDefineType(ToInt(kMVPOfLevel[level]) + award));
}

}  // namespace Season
