/*
 * Exchanges the home run mode's messages with the server. The sending functions take their values
 * from HomerunManager or the caller; the receiving ones read fields in packet order and store them
 * in the manager and the user's balances. The answers to a start and an end carry a result, and a
 * failure returns before anything is stored. A started game passes through START, a DATA notice
 * for each reported ball and END, whose answer is merged with the client's own count.
 */
#include "modes/homerun/HomerunMessages.h"

#include "modes/homerun/HomerunManager.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemLists.h"
#include "user/items/ItemTBL.h"

using namespace Homerun;
using enum PROTOCOL_TYPE;
using enum E_GAME_MONEY;

namespace Net::GProtocol {
namespace {

// Returned when the server accepts the end of a game but the manager holds no contest to merge the
// answer with.
constexpr Result kNoGame{0, 2001};

HomerunManager& manager() { return HomerunManager::Inst(); }

RankRecordInfo ReadRecord(PacketRead& in) {
  // The packet has the value before the rank, while the struct is initialised rank first, so the
  // value must be read on its own beforehand.
  int value = in.ReadInt32();
  return {.rank = in.ReadInt32(), .value = value};
}

/// Reads the user's own record, and skips two unused fields after it.
RankRecordInfo ReadOwnRecord(PacketRead& in) {
  RankRecordInfo record = ReadRecord(in);
  in.ReadInt32();
  in.ReadByte();
  return record;
}

UserRankInfo ReadRanker(PacketRead& in) {
  UserRankInfo ranker;
  ranker.recordInfo = ReadRecord(in);
  in.Into(ranker.playerID, ranker.playerEnchant, ranker.userKey, ranker.userDivision, ranker.teamName, ranker.teamUID,
          ranker.playerRankup);
  return ranker;
}

void ReadMoney(PacketRead& in, ITEM_EFFECT_CATEGORY money, RewardInfo& reward) {
  // Read even if no item stands for this money, so that the fields after it are still read from
  // the right place.
  int amount = in.ReadInt32();
  if (const ItemTBLData* item = ItemTBL::GetDataByCategory(money)) reward.AddRewardItem({item->uID, amount});
}

void ReadItems(PacketRead& in, RewardInfo& reward) {
  for (const ItemUnit& item : ReadItemUnits(in)) reward.AddRewardItem(item);
}

/// The server sends 0 for a balance that it has not changed, so 0 only counts if the user was charged.
void SetBalance(E_GAME_MONEY type, int64_t balance, bool wasCharged = false) {
  if (balance > 0 || (balance == 0 && wasCharged)) UserBase::Inst().SetMoney(type, balance);
}

}  // namespace

Result OnSend_R_HOMERUNMODE_INFO() { return Request(R_HOMERUNMODE_INFO); }

Result OnRecv_A_HOMERUNMODE_INFO(PacketRead& in) {
  Answered(R_HOMERUNMODE_INFO);
  // Declarators are evaluated from left to right, so the week is read first, as the packet has it.
  int week = in.ReadInt32(), secondsLeft = in.ReadInt32();
  RankListInfo ranking{.myRankInfo = ReadOwnRecord(in)};
  int specialBallGroupID = in.ReadInt32();
  SpecialBallEventInfo event{.eventDesc = in.ReadString()};
  event.eventRemainTime.Active(in.ReadInt32());
  ranking.lstUserRank = in.ReadList([&] { return ReadRanker(in); });

  manager().baseInfo.weeklyIndex = week;
  manager().baseInfo.rankRemainTime.Active(secondsLeft);
  manager().rankInfo = std::move(ranking);
  manager().specialBallInfo = std::move(event);
  // Must follow the move above, which replaces the whole of specialBallInfo and would wipe the
  // group and the event flag set here.
  manager().SetSpecialBallGroupID(specialBallGroupID);
  return Result::OK;
}

Result OnSend_R_HOMERUNMODE_TICKET() { return Request(R_HOMERUNMODE_TICKET); }

Result OnRecv_A_HOMERUNMODE_TICKET(PacketRead& in) {
  Answered(R_HOMERUNMODE_TICKET);
  manager().baseInfo.freeTicketCount = in.ReadInt32();
  return Result::OK;
}

Result OnSend_R_HOMERUNMODE_START() {
  // The flags are sent by position, which is also the buff id in chosenBuffs. This order, the
  // answer's loop and the table's ids must stay in step.
  auto [power, combo, shield, time] = manager().gameSetInfo.selectBuffItemInfo;
  return Request(R_HOMERUNMODE_START, power, combo, shield, time, manager().specialBallInfo.specialBallGroupID,
                 manager().GetBuffItemCost(eGM_POINT), manager().GetBuffItemCost(eGM_CASH));
}

Result OnRecv_A_HOMERUNMODE_START(PacketRead& in) {
  if (Result result = Answer(R_HOMERUNMODE_START, in); !result.isOK()) return result;
  BuffItemInfo buffs;
  for (bool& isOn : buffs) isOn = in.ReadByte() == 1;
  int64_t gold = in.ReadInt64(), cash = in.ReadInt64();

  // The server's flags replace the user's choice before the costs below are worked out, so
  // GetBuffItemCost prices the buffs that the server has confirmed.
  manager().gameSetInfo.selectBuffItemInfo = buffs;
  manager().SpendTicket();
  UserBase::Inst().InitPrevExchange();
  // If the buffs cost 500 points and the server sends 0, the user has spent everything and 0 is
  // stored. If they cost no points, 0 leaves the old balance alone.
  SetBalance(eGM_POINT, gold, manager().GetBuffItemCost(eGM_POINT) > 0);
  SetBalance(eGM_CASH, cash, manager().GetBuffItemCost(eGM_CASH) > 0);
  return Result::OK;
}

Result OnSend_N_HOMERUNMODE_DATA(int point, bool isHomerun, int combo, int distance) {
  return Notify(N_HOMERUNMODE_DATA, point, int{isHomerun}, combo, distance);
}

Result OnSend_R_HOMERUNMODE_END(const ResultInfo& game, int playerInvenUID) {
  return Request(R_HOMERUNMODE_END, game.point, game.hrCount, game.combo, TruncToInt(game.distance), playerInvenUID,
                 Counted<uint8_t>(game.lstSpecialBallUID));
}

Result OnRecv_A_HOMERUNMODE_END(PacketRead& in) {
  if (Result result = Answer(R_HOMERUNMODE_END, in); !result.isOK()) return result;
  // Starts from the client's own count, so that whatever the packet does not replace, such as the
  // list of special balls, is kept.
  std::optional<ResultInfo> game = manager().GetResult();
  if (!game) return kNoGame;
  in.Into(game->point, game->hrCount, game->combo);
  // The server sends whole metres: keep the exact distance, which is shown in feet, unless the server corrects it.
  if (int metres = in.ReadInt32(); metres != TruncToInt(game->distance)) game->distance = metres;
  RewardInfo reward;
  // The amounts earned come first, then the new balances, then the items; the reads must keep this
  // order.
  ReadMoney(in, ITEM_EFFECT_CATEGORY::GameMoney, reward);
  ReadMoney(in, ITEM_EFFECT_CATEGORY::Cash, reward);
  int64_t gold = in.ReadInt64(), cash = in.ReadInt64();
  ReadItems(in, reward);

  manager().resultInfo = std::move(*game);
  manager().rewardInfo = std::move(reward);
  UserBase::Inst().InitPrevExchange();
  // No charge is passed here, so a balance of 0 is taken as unchanged.
  SetBalance(eGM_POINT, gold);
  SetBalance(eGM_CASH, cash);
  return Result::OK;
}

Result OnRecv_E_HOMERUNMODE_REWARD(PacketRead& in) {
  WeeklyRewardInfo week{.weeklyIndex = in.ReadInt32()};
  week.resultRecordInfo = ReadOwnRecord(in);
  week.rewardMoney = in.ReadInt32();
  // The balance is read only if money was paid. Reading it regardless would take its eight bytes
  // from the item list that follows.
  int64_t gold = week.rewardMoney > 0 ? in.ReadInt64() : 0;
  ReadItems(in, week.rewardItemInfo);

  manager().weeklyRewardInfo = std::move(week);
  if (gold > 0) ApplyBalance(eGM_POINT, gold);
  return Result::OK;
}

}  // namespace Net::GProtocol
