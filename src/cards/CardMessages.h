#pragma once

#include "cards/CardResults.h"
#include "net/Result.h"

class BatterRecord;
class PacketRead;
class PitcherRecord;

// The messages that act on single player and staff cards.
namespace Net::GProtocol {

/// The most ids that one request can name; a longer list is refused with `Failed`.
constexpr int kMostCardsPerRequest = 255;

enum class ReleaseRefusal : uint8_t {
  NoSuchCard = 1,
  NotReleasable,
  OneNotReleasable,
  InUse,
  OwnPlayer,
  OwnPlayerAmongThem
};
Result OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs);
/// `players` receives copies of the released cards.
Result OnRecv_A_TEAMCARD_RELEASE(PacketRead& in, std::vector<Ptr<PlayerBase>>& players);
enum class StaffReleaseRefusal : uint8_t { NoSuchCard = 1, Locked, InLineup };
Result OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs);
Result OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in, std::vector<Ptr<StaffBase>>& staffs);

Result OnSend_R_TEAMCARD_LOCK(int uID, bool isLock);
Result OnSend_R_TEAMCARD_LOCK(const std::vector<int>& uIDs, bool isLock);
Result OnRecv_A_TEAMCARD_LOCK(PacketRead& in, bool& isLock, std::vector<Ptr<PlayerBase>>& lst);
Result OnSend_R_TEAMSTAFF_LOCK(const std::vector<int>& uIDs, bool isLock);
Result OnRecv_A_TEAMSTAFF_LOCK(PacketRead& in, bool& isLock, std::vector<int>& lstUID);

/// Asks for the market price of a card of this player, enchant level and rank.
Result OnSend_R_CARD_PRICE(int nPlayerID, int nUniqueID, uint8_t btEnchant, uint8_t btRank);

/// The values of one record, in the order in which the server sends them; a batter's record uses only the first 15.
using RecordValues = std::array<int16_t, 18>;

Result OnSend_R_TEAMCARD_RECORD(int nUniqueID, bool bPitcher);
Result OnRecv_A_TEAMCARD_RECORD(PacketRead& in, PlayerRecordInfo& resultInfo);
Ptr<PitcherRecord> ApplyPitcherRecord(const PlayerBase& card, const RecordValues& values);
Ptr<BatterRecord> ApplyBatterRecord(const PlayerBase& card, const RecordValues& values);

}  // namespace Net::GProtocol
