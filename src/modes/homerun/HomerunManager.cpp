/*
 * Keeps the state of the home run mode and turns the user's choices into a match. MatchStart takes
 * the match record of this mode, has MakeContest build a contest of one round, fields both sides
 * with FieldTeams and fills in the settings. GetResult later reads the user's counters from that
 * same contest. Prices and effects both come from chosenBuffs, so a buff that is paid for is also
 * one that is played.
 */
#include "modes/homerun/HomerunManager.h"

#include "app/frame/AccountManagers.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/Roster.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/SearchUtility.h"
#include "match/core/GameData.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "modes/homerun/HomerunModeInfo.h"
#include "modes/homerun/tables/HomerunSpecialBallTBL.h"
#include "modes/teams/TeamFactory.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

ACCOUNT(HomerunManager)

using namespace Match;
using enum eHomerunDefine;

void HomerunManager::Cleanup() {
  sceneState = Homerun::HomerunState::Main;
  baseInfo = {};
  rankInfo = {};
  gameSetInfo = {};
  resultInfo = {};
  rewardInfo = {};
  weeklyRewardInfo = {};
  specialBallInfo = {};
  // Without the match record GetResult is empty until the next MatchStart.
  matchDataMgr = nullptr;
}

int HomerunManager::ticketCount() const {
  return baseInfo.freeTicketCount + Manage::Utility::GetMyItemCount(ITEM_EFFECT_CATEGORY::HomerunTicket);
}

void HomerunManager::SpendTicket() {
  // Using a free ticket ends the call, so the inventory is touched only when no free one is left.
  // With neither kind, nothing happens.
  if (baseInfo.freeTicketCount > 0) return void(--baseInfo.freeTicketCount);
  ItemManager& items = ItemManager::Inst();
  if (Ptr<ItemData> stack = items.GetItemByEffCategory(ITEM_EFFECT_CATEGORY::HomerunTicket))
    items.UseItem(stack->nUniqueID, 1);
}

Ptr<PlayerBase> HomerunManager::batter() const {
  return Manage::Utility::FindPlayerCard(gameSetInfo.selectBatterUniqueID);
}

std::vector<HomerunBuffItemData> HomerunManager::chosenBuffs() const {
  std::vector<HomerunBuffItemData> buffs;
  // A flag's position is the buff's id in the table: flags 0 and 2 give the buffs with the ids 0
  // and 2. A chosen id without a row is skipped, and so has neither a price nor an effect.
  for (int id = 0; id < Count(gameSetInfo.selectBuffItemInfo); ++id) {
    if (!gameSetInfo.selectBuffItemInfo[id]) continue;
    if (const HomerunBuffItemData* buff = HomerunBuffItemTBL::GetData(id)) buffs.push_back(*buff);
  }
  return buffs;
}

// Only eGM_POINT sums buffMoney; any other money type sums buffCash.
int HomerunManager::GetBuffItemCost(E_GAME_MONEY moneyType) const {
  int cost = 0;
  for (const HomerunBuffItemData& buff : chosenBuffs())
    cost += moneyType == E_GAME_MONEY::eGM_POINT ? buff.buffMoney : buff.buffCash;
  return cost;
}

bool HomerunManager::CheckBuffCostEnough(E_GAME_MONEY moneyType, int price) const {
  // A price of 0 or less passes whatever the balance. Otherwise, with chosen buffs worth 300 and a
  // price of 200, the user needs at least 500.
  return price <= 0 || UserBase::Inst().GetMoney(moneyType) >= GetBuffItemCost(moneyType) + price;
}

void HomerunManager::SetSpecialBallGroupID(int specialBallGroupID) {
  // Group 0, or a group without data, means that no event is on. The default group from the define
  // table is then stored instead of the given one.
  specialBallInfo.isActiveEvent =
      specialBallGroupID != 0 && HomerunSpecialBallTBL::IsExistSpecialBallDataByGroupID(specialBallGroupID);
  specialBallInfo.specialBallGroupID = specialBallInfo.isActiveEvent
                                           ? specialBallGroupID
                                           : HomerunDefineTBL::GetInt(eHomerunDefine_SpecialballDefaultGroup);
}

bool HomerunManager::MatchStart() {
  matchDataMgr = GameData::RecordOf(GameMode::HomerunMode);
  matchDataMgr->Initialize();
  // Without a batter card there is no contest, and the check below ends the start.
  matchDataMgr->hrDerby = batter() ? MakeContest(*batter()) : nullptr;
  if (!matchDataMgr->hrDerby || !FieldTeams(*matchDataMgr->hrDerby)) return false;

  matchDataMgr->gameModeInfo = MakePtr<HomerunModeInfo>(rankInfo.myRankInfo.value);
  matchDataMgr->moduleType = PlayModuleType::HomerunMode;
  SetInfo& game = matchDataMgr->setInfo;
  game.isWithDH = true;
  game.gameLevel = decltype(game.gameLevel)::Normal;
  game.stadiumID = HomerunDefineTBL::GetInt(eHomerunDefine_Stadium);
  if (game.stadiumID < 1) return false;
  // Placed after all the checks, so a start that fails does not switch the game to this mode.
  GameData::OnMatchMode(GameMode::HomerunMode);
  return true;
}

// The match is played like a home run derby, which needs a pairing. So the batter meets a copy of himself, who never
// bats.
Ptr<HRDerby> HomerunManager::MakeContest(const PlayerBase& card) const {
  using enum BuffItemEffectType;
  constexpr int kUser = 1, kCopy = 2;
  auto contest = MakePtr<HRDerby>(1);
  contest->info.Reset(HRDerbyStatus::Playing, 0, false, 0);
  HRModeInfo& mode = contest->hrInfo;
  // Has to come before effectOf is first used, as that searches these buffs. It is used again
  // after Reset, so Reset must leave them in place.
  mode.buffs = chosenBuffs();
  // A buff that was not chosen counts as 0, so its effect can be added or passed on without a
  // check.
  auto effectOf = [&](BuffItemEffectType type) { return mode.FindBuff(type) ? mode.FindBuff(type)->buffEffect : 0; };
  mode.Reset(rankInfo.myRankInfo.value, effectOf(Buff_Combo_Shield), specialBallInfo.specialBallGroupID);

  Ptr<HRDerbyRound> pairing = contest->rounds.AddRound(1, 0, kUser, kCopy);
  // The pairing was made from numbers alone, so both entrants must be added before its awayPlayer
  // is used below. Each gets a clone of the card, and only the first is marked as the user.
  for (int number : {kUser, kCopy}) {
    auto entrant = MakePtr<HRDerbyPlayer>(card.Clone(), number, UserBase::Inst().TeamID(), number == kUser);
    contest->rounds.SetPlayer(contest->players.AddPlayer(entrant));
  }
  pairing->awayPlayer->SetHomerun(0, 0, 0, effectOf(Buff_Combo_Add));
  // The time buff extends the playing time: a table value of 60 and an effect of 10 would give 70.
  pairing->awayPlayer->SetPlaying(HomerunDefineTBL::GetData(eHomerunDefine_PlayTime) + effectOf(Buff_Time), 0);
  pairing->OnPlaying();
  return contest;
}

// Both sides get the same pitcher, chosen by the hand that the user picked. The away side wears
// the uniform of the default roster, while the home side is given 0. If the away side cannot be
// built, the home side is not tried.
bool HomerunManager::FieldTeams(const HRDerby& contest) const {
  matchDataMgr->playRoster = Roster::defRosterNo;
  int uniform = Manage::Utility::GetUniformSpecID(ItemManager::Inst().GetUnifomItemIDByRosterNo(Roster::defRosterNo));
  bool isRightHander = gameSetInfo.selectPitcherType == Homerun::SelectPitcherType::Right_Hand;
  int pitcherID = HomerunDefineTBL::GetInt(isRightHander ? eHomerunDefine_PitcherRight : eHomerunDefine_PitcherLeft);
  Ptr<HRDerbyRound> pairing = contest.GetPlayerRound();
  return TeamFactory::BuildSeasonHRDerbyEx(*matchDataMgr, Match::FieldType::Away, *pairing->awayPlayer, pitcherID,
                                           uniform) &&
         TeamFactory::BuildSeasonHRDerbyEx(*matchDataMgr, Match::FieldType::Home, *pairing->homePlayer, pitcherID, 0);
}

std::optional<Homerun::ResultInfo> HomerunManager::GetResult() const {
  // Covers both a manager that has started no match and a start that found no batter.
  if (!matchDataMgr || !matchDataMgr->hrDerby) return {};
  const HRDerby& contest = *matchDataMgr->hrDerby;
  const HRDerbyPlayerEx& user = *contest.GetPlayerRound()->GetUserPlayer();
  return Homerun::ResultInfo{user.curPoint, user.totalCount, user.maxCombo, user.maxDistance,
                             contest.hrInfo.specialBalls};
}
