/*
 * Sends the requests about player and staff cards and carries out the server's answers on the
 * user's own cards. A handler reads its fields in the order of the packet, so the reads must not
 * be swapped. Ids from an answer are turned into cards by `FindAll`, and the changes are then made
 * on those cards.
 */
#include "cards/CardMessages.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/CardRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "cards/utility/SearchUtility.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// Finds the cards with these ids. An id without a card is logged and left out; a repeated id counts once.
template <class Find>
auto FindAll(const std::vector<int>& uIDs, Find find) {
  // The element type follows from what `find` returns, so one template serves both players and
  // staff. Cards keep the order in which they are first named: the ids 5, 7, 5 give just card 5 if
  // the user has no card 7.
  std::vector<decltype(find(0))> cards;
  for (int uID : uIDs) {
    if (auto card = find(uID)) {
      if (!Contains(cards, card)) cards.push_back(std::move(card));
    } else {
      Log::Warning("An answer names the card {0}, which the user does not have", uID);
    }
  }
  return cards;
}

Ptr<StaffBase> FindStaff(int uID) { return StaffManager::Inst().FindCard(uID); }

// Copies the values by position, so the order of `Record::Type` must be that of the packet.
// `RecordMax` must not exceed the 18 values, because the index isn't checked.
template <class Record>
Ptr<Record> BuildRecord(const PlayerBase& card, const RecordValues& values) {
  auto record = RecordOf<Record>(card, 0);
  for (int i = 0; i < ToInt(Record::Type::RecordMax); ++i) record->SetRecord(typename Record::Type(i), values[i]);
  return record;
}

}  // namespace

// The `uint8_t` for the count is the reason for `kMostCardsPerRequest`: 255 is the largest number
// it can hold.
Result OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs) {
  return Request(R_TEAMCARD_RELEASE, Counted<uint8_t>(uIDs));
}

Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players) {
  // Clearing first leaves the caller with an empty list when the request was refused or the answer
  // names no ids.
  players.clear();
  if (Result result = Answer(R_TEAMCARD_RELEASE, in); !result.isOK()) return result;
  std::vector<int> uIDs = in.ReadIDs();
  if (uIDs.empty()) return Result::Missing;
  int64_t point = in.ReadInt64();

  // All ids are looked up before the first card is removed. Otherwise a repeated id would be
  // logged as a card that the user does not have.
  for (const auto& card : FindAll(uIDs, Manage::Utility::FindPlayerCard)) {
    // The copy is made before the card leaves the user's cards. If there is no copy, the card is
    // still removed but isn't reported.
    if (Ptr<PlayerBase> copy = card->Clone()) players.push_back(std::move(copy));
    Manage::Utility::RemovePlayerCard(card);
  }
  ApplyBalance(E_GAME_MONEY::eGM_POINT, point);
  return Result::OK;
}

Result OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs) {
  return Request(R_TEAMSTAFF_RELEASE, Counted<uint8_t>(uIDs));
}

Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in, std::vector<Ptr<StaffBase>>& staffs) {
  staffs.clear();
  if (Result result = Answer(R_TEAMSTAFF_RELEASE, in); !result.isOK()) return result;
  std::vector<int> uIDs = in.ReadIDs();
  if (uIDs.empty()) return Result::Missing;
  int64_t point = in.ReadInt64();

  for (const auto& staff : FindAll(uIDs, FindStaff)) {
    staffs.push_back(staff->Clone());
    StaffManager::Inst().RemoveCard(staff->uniqueID);
  }
  ApplyBalance(E_GAME_MONEY::eGM_POINT, point);
  return Result::OK;
}

// A single card goes out as a list of one, so both forms send the same message.
Result OnSend_R_TEAMCARD_LOCK(int uID, bool isLock) { return OnSend_R_TEAMCARD_LOCK(std::vector{uID}, isLock); }

Result OnSend_R_TEAMCARD_LOCK(const std::vector<int>& uIDs, bool isLock) {
  return Request(R_TEAMCARD_LOCK, Counted<uint8_t>(uIDs), int{isLock});
}

Result OnRecv_A_TEAMCARD_LOCK(PacketRead& in, bool& isLock, std::vector<Ptr<PlayerBase>>& lst) {
  if (Result result = Answer(R_TEAMCARD_LOCK, in); !result.isOK()) return result;
  isLock = in.ReadBoolean();
  lst = FindAll(in.ReadIDs(), Manage::Utility::FindPlayerCard);
  for (const auto& card : lst) card->isLock = isLock;
  return Result::OK;
}

Result OnSend_R_TEAMSTAFF_LOCK(const std::vector<int>& uIDs, bool isLock) {
  return Request(R_TEAMSTAFF_LOCK, Counted<uint8_t>(uIDs), int{isLock});
}

Result OnRecv_A_TEAMSTAFF_LOCK(PacketRead& in, bool& isLock, std::vector<int>& lstUID) {
  lstUID.clear();
  if (Result result = Answer(R_TEAMSTAFF_LOCK, in); !result.isOK()) return result;
  isLock = in.ReadBoolean();
  // Only staff that were found are locked and reported, so `lstUID` can be shorter than the list
  // in the answer.
  for (const auto& staff : FindAll(in.ReadIDs(), FindStaff)) {
    staff->SetLock(isLock);
    lstUID.push_back(staff->uniqueID);
  }
  return Result::OK;
}

Result OnSend_R_TEAMCARD_RECORD(int nUniqueID, bool bPitcher) {
  return Request(R_TEAMCARD_RECORD, nUniqueID, bPitcher);
}

// Reads the whole packet before it looks for the card, and leaves `resultInfo` untouched if there
// is none.
Result OnRecv_A_TEAMCARD_RECORD(PacketRead& in, PlayerRecordInfo& resultInfo) {
  Answered(R_TEAMCARD_RECORD);
  int uID = in.ReadInt32();
  RecordValues season = ReadArray<int16_t, 18>(in), played{}, simulated{};
  // The season's values come first, then a counted list of blocks, each led by a flag that tells
  // simulated from played matches. With a count of 1 and the flag false, only `played` is filled
  // and `simulated` stays all zeros. If a kind comes twice, the later block wins.
  for (int left = in.ReadCount(); left > 0; --left) {
    RecordValues& values = in.ReadBoolean() ? simulated : played;
    values = ReadArray<int16_t, 18>(in);
  }

  Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uID);
  if (!card) return Result::Missing;
  // The return type is spelled out because the two branches return different pointer types, from
  // which a lambda can't deduce one.
  auto build = [&](const RecordValues& values) -> Ptr<IRecord> {
    if (card->IsPitcher()) return ApplyPitcherRecord(*card, values);
    return ApplyBatterRecord(*card, values);
  };
  resultInfo.player = card;
  resultInfo.SetRecord(build(season), build(played), build(simulated));
  return Result::OK;
}

Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank) {
  return Request(R_CARD_PRICE, nPlayerID, nUniqueID, btEnchant, btRank);
}

Ptr<PitcherRecord> ApplyPitcherRecord(const PlayerBase& card, const RecordValues& values) {
  return BuildRecord<PitcherRecord>(card, values);
}

Ptr<BatterRecord> ApplyBatterRecord(const PlayerBase& card, const RecordValues& values) {
  return BuildRecord<BatterRecord>(card, values);
}

}  // namespace Net::GProtocol
