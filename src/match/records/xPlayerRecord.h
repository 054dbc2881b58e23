#pragma once

#include "cards/records/StreakRecord.h"

class PacketRead;
class PacketWriter;

namespace Match {

/// One changed counter or streak of one player, as it travels to and from the server.
template <class Value>
struct xRecord {
  uint8_t btIsMyPlayer() const { return isMyPlayer; }
  bool operator==(const xRecord&) const = default;

  /// The unique id of a user-created player, else the player id.
  int playerID = 0;
  /// A `Type` of `BatterRecord`, `PitcherRecord` or `StreakRecord`, depending on the list in which this stands.
  int recordType = 0;
  Value recordValue{};
  bool isMyPlayer = false, isAwake = false;
  uint8_t potentialGrade = 0;
};

using xPlayerRecord = xRecord<int>;
using xStreakRecord = xRecord<StreakRecord::Value>;

// At most 255 records are sent, because one byte holds their number. Of a counter only the low byte is sent.
/// Without `withGrowth`, leaves out each card's awakening and potential, as the server expects it in a match of
/// `GameMode::Challenge`.
void WriteRecords(PacketWriter& out, std::span<const xPlayerRecord> records, bool withGrowth = true);
void WriteRecords(PacketWriter& out, std::span<const xStreakRecord> records);
std::vector<xPlayerRecord> ReadPlayerRecords(PacketRead& in);
std::vector<xStreakRecord> ReadStreakRecords(PacketRead& in);

}  // namespace Match
