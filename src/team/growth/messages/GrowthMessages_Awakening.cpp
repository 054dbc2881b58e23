/*
 * Sends the requests for awakening, potential and stats transfer, and applies the server's answers
 * to the user's cards, staff and items. Each handler checks the result first and returns a refusal
 * before it reads further. It then reads the fields in packet order, looks up the card by its
 * unique id and stores the server's values in it. Opening, changing and refreshing potential share
 * DealPotential, while growing and expanding touch a single stat.
 */
#include "cards/CardManager.h"
#include "cards/staff/StaffManager.h"
#include "net/Request.h"
#include "team/growth/messages/GrowthFields.h"

namespace Net::GProtocol {

using namespace Growth;
using enum PROTOCOL_TYPE;

namespace {

// An unknown card is logged here and comes back as null, so the callers only have to skip their
// card update and can still return OK.
Ptr<PlayerBase> FindForPotential(int uID) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard_Player(uID);
  if (!card) Log::Error("PlayerBase is null. UID[{0}]", uID);
  return card;
}

/// Gives the card's potential a new grade, and each stat a new number of open steps; grown steps are lost.
void DealPotential(PlayerBase& card, PotentialGrade grade, const StatValues& openSteps, bool keepsExSlots) {
  // The count of open EX slots is picked up before the setters run. With 2 open slots an entry
  // ends at (2, 0) if `keepsExSlots` is true and at (0, 0) if not, so what had grown in them is
  // lost either way.
  card.Set_PotentialGrade(grade);
  for (PotentialAddStat& entry : card.potentialStats) {
    int exSlots = keepsExSlots ? entry.openEXSlot : 0;
    entry.SetOpen(At(openSteps, entry.addStat));
    entry.SetExSlot(exSlots, 0);
    entry.SetGrown(0);
  }
}

}  // namespace

Result OnSend_R_TEAMCARD_AWAKE_EXP(int targetUid, int64_t targetPlayerPrice, int64_t expPrice,
                                   const CardList& lstSrcPlayes, const std::vector<ItemUnitEx>& lstSrcItems) {
  return Request(R_TEAMCARD_AWAKE_EXP, targetUid, targetPlayerPrice, expPrice, Materials(lstSrcPlayes, lstSrcItems));
}

Result OnRecv_A_TEAMCARD_AWAKE_EXP(PacketRead& in, int64_t& price, int64_t& curExp) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_EXP, in); !result.isOK()) return result;
  in.Into(price, curExp);
  // Each entry carries a 64-bit value after the card's id. It is not needed, but has to be read,
  // or the next id would start at the wrong byte.
  std::vector<int> consumed = in.ReadList([&] {
    int uID;
    int64_t unused;
    in.Into(uID, unused);
    return uID;
  });
  std::vector<UsedItem> items = in.ReadList([&] { return UsedItem::ReadWithKind(in); });

  // Cards and items are taken away only after both lists have been read. `price` and `curExp`
  // already hold the server's values by then.
  RemoveCards(consumed);
  for (const UsedItem& item : items) item.Apply();
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE(int targetUid, int managerUid, int coachUid, bool useManagerItem, bool useCoachItem) {
  return Request(R_TEAMCARD_AWAKE, targetUid, managerUid, coachUid, useManagerItem, useCoachItem);
}

Result OnRecv_A_TEAMCARD_AWAKE(PacketRead& in, CardChange& change) {
  if (Result result = Answer(R_TEAMCARD_AWAKE, in); !result.isOK()) return result;
  int uID, managerUID, coachUID;
  in.Into(uID, managerUID, coachUID);
  SpentMoney spent = SpentMoney::Read(in);
  std::vector<UsedItem> items = in.ReadList([&] { return UsedItem::Read(in); });

  // The copies in `change` differ in the awakening flag alone, as the lambda sets nothing else. An
  // unknown card leaves `change` empty and is logged, but the staff, money and items below are
  // still used up.
  change = Change(CardManager::Inst().FindCard_Player(uID), [](PlayerBase& card) { card.Set_Awakening(true); });
  if (!change) Log::Error("[OnRecv_A_TEAMCARD_AWAKE] Not found Player. UID : {0}", uID);
  // An id of 0 means that no staff card was used in that place, so it is skipped and not logged as
  // missing.
  for (int staffUID : {managerUID, coachUID}) {
    if (staffUID != 0 && !StaffManager::Inst().RemoveCard(staffUID))
      Log::Error("[OnRecv_A_TEAMCARD_AWAKE] Not found Staff. UID : {0}", staffUID);
  }
  spent.Apply();
  for (const UsedItem& item : items) item.Apply();
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_OPEN(int nTargetUniqueID) {
  return Request(R_TEAMCARD_AWAKE_POTENTIAL_OPEN, nTargetUniqueID);
}

Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(PacketRead& in, Ptr<PlayerBase>& player) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_POTENTIAL_OPEN, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  auto grade = in.ReadEnum<PotentialGrade>();
  StatValues openSteps = ReadStatValues(in);

  player = FindForPotential(uID);
  // Opening keeps the EX slots that are already open.
  if (player) DealPotential(*player, grade, openSteps, true);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_CHANGE(int nTargetUniqueID) {
  return Request(R_TEAMCARD_AWAKE_POTENTIAL_CHANGE, nTargetUniqueID);
}

Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(PacketRead& in, Ptr<PlayerBase>& player) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_POTENTIAL_CHANGE, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  auto grade = in.ReadEnum<PotentialGrade>();
  SpentMoney spent = SpentMoney::Read(in);
  StatValues openSteps = ReadStatValues(in);
  // This is the last field of the answer, so it can be applied as it is read without breaking the
  // rule that reading comes first.
  UsedItem::ReadWithKind(in).Apply();

  spent.Apply();
  player = FindForPotential(uID);
  // Unlike opening and refreshing, a change of grade also closes the EX slots.
  if (player) DealPotential(*player, grade, openSteps, false);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_GROWUP(int nTargetUniqueID, PlayerAddStat statCategory) {
  return Request(R_TEAMCARD_AWAKE_POTENTIAL_GROWUP, nTargetUniqueID, uint8_t(statCategory));
}

Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(PacketRead& in, Ptr<PlayerBase>& player, bool& success) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_POTENTIAL_GROWUP, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  PlayerAddStat stat = ReadStat(in);
  uint8_t grownStep, openExSlots, grownExSlots;
  in.Into(grownStep, openExSlots, grownExSlots);
  SpentMoney spent = SpentMoney::Read(in);
  UsedItem::ReadWithKind(in).Apply();

  spent.Apply();
  // The attempt counts as a success if the stat has any grown step or grown EX slot afterwards: 0
  // and 0 give false, 0 and 1 give true. The bytes are added as int, so 255 + 1 is 256 and does
  // not wrap to 0. The value is set even if the card is unknown.
  success = grownStep + grownExSlots != 0;
  player = FindForPotential(uID);
  // Covers both a missing card and a card without an entry for this stat; in either case nothing
  // is stored and the result is still OK.
  if (PotentialAddStat* entry = player ? player->Get_PotentialAddStat(stat) : nullptr) {
    entry->SetExSlot(openExSlots, grownExSlots);
    player->Set_PotentialGrown(stat, grownStep);
  }
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_EXPAND(int nTargetUniqueID, PlayerAddStat statCategory) {
  return Request(R_TEAMCARD_AWAKE_POTENTIAL_EXPAND, nTargetUniqueID, uint8_t(statCategory));
}

Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(PacketRead& in, Ptr<PlayerBase>& player) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_POTENTIAL_EXPAND, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  PlayerAddStat stat = ReadStat(in);
  uint8_t openExSlots, grownExSlots;
  in.Into(openExSlots, grownExSlots);
  // Expanding has no money fields in its answer, only the item that was used up.
  UsedItem::ReadWithKind(in).Apply();

  player = FindForPotential(uID);
  if (PotentialAddStat* entry = player ? player->Get_PotentialAddStat(stat) : nullptr)
    entry->SetExSlot(openExSlots, grownExSlots);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_REFRESH(int nTargetUniqueID) {
  return Request(R_TEAMCARD_AWAKE_POTENTIAL_REFRESH, nTargetUniqueID);
}

Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(PacketRead& in, Ptr<PlayerBase>& player) {
  if (Result result = Answer(R_TEAMCARD_AWAKE_POTENTIAL_REFRESH, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  auto grade = in.ReadEnum<PotentialGrade>();
  StatValues openSteps = ReadStatValues(in);
  UsedItem::ReadWithKind(in).Apply();

  player = FindForPotential(uID);
  // A refresh deals grade and open steps anew as a change does, but keeps the open EX slots and
  // costs an item only.
  if (player) DealPotential(*player, grade, openSteps, true);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_STAT_TRANSFER(int targetUID, int resourceUID, uint8_t count) {
  return Request(R_TEAMCARD_STAT_TRANSFER, targetUID, resourceUID, count);
}

Result OnRecv_A_TEAMCARD_STAT_TRANSFER(PacketRead& in, Ptr<PlayerBase>& target, Ptr<PlayerBase>& resource,
                                       std::vector<PlayerAddStat>& lstType, std::vector<uint8_t>& lstValue) {
  if (Result result = Answer(R_TEAMCARD_STAT_TRANSFER, in); !result.isOK()) return result;
  int targetUID = in.ReadInt32(), resourceUID = in.ReadInt32();
  // The braces make sure that the stat is read before its value.
  auto gains = in.ReadList([&] { return std::pair{ReadStat(in), in.ReadByte()}; });
  UsedItem::Read(in).Apply();

  // Both cards are looked up before RemoveCards, since the giver can't be found among the user's
  // cards afterwards.
  target = CardManager::Inst().FindCard(targetUID);
  resource = CardManager::Inst().FindCard(resourceUID);
  // The two lists run in parallel, so entry i of one belongs to entry i of the other. They are
  // appended to and not cleared, so the caller should pass empty ones. They are filled even if the
  // target is unknown.
  for (auto [stat, value] : gains) {
    lstType.push_back(stat);
    lstValue.push_back(value);
    if (target) target->SetTransferStats(stat, value);
  }
  RemoveCards({resourceUID});
  // By now the item is used up, the gains are stored and the giver is removed. This result
  // therefore tells the caller that a card is missing, not that nothing happened.
  if (target && resource) return Result::OK;
  Log::Error("[StatTransfer Answer] Card Setting is Failed!!!");
  return kTransferCardMissing;
}

}  // namespace Net::GProtocol
