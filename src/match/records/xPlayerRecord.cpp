#include "match/records/xPlayerRecord.h"

#include "net/PacketRead.h"
#include "net/PacketWriter.h"

namespace Match {
namespace {

/// Writes the number of records that follow, and returns these records. One byte holds the number, so there are at most
/// 255.
template <class Record>
std::span<const Record> Announce(PacketWriter& out, std::span<const Record> records) {
  records = records.first(std::min<size_t>(records.size(), UINT8_MAX));
  out.WriteCount<uint8_t>(records.size());
  return records;
}

template <class Record>
void ReadGrowth(PacketRead& in, Record& record) {
  record.isAwake = in.ReadBoolean();
  record.potentialGrade = in.ReadByte();
}

}  // namespace

void WriteRecords(PacketWriter& out, std::span<const xPlayerRecord> records, bool withGrowth) {
  for (const auto& record : Announce(out, records)) {
    out.Write(record.playerID, uint8_t(record.recordType), uint8_t(record.recordValue), record.isMyPlayer);
    if (withGrowth) out.Write(record.isAwake, record.potentialGrade);
  }
}

void WriteRecords(PacketWriter& out, std::span<const xStreakRecord> records) {
  for (const auto& record : Announce(out, records)) {
    out.Write(record.playerID, uint8_t(record.recordType), record.recordValue.ongoing, record.recordValue.maximum,
              record.isMyPlayer, record.isAwake, record.potentialGrade);
  }
}

std::vector<xPlayerRecord> ReadPlayerRecords(PacketRead& in) {
  return in.ReadList([&] {
    xPlayerRecord record{in.ReadInt32(), in.ReadByte(), in.ReadByte(), in.ReadBoolean()};
    ReadGrowth(in, record);
    return record;
  });
}

std::vector<xStreakRecord> ReadStreakRecords(PacketRead& in) {
  return in.ReadList([&] {
    xStreakRecord record{in.ReadInt32(), in.ReadByte(), {in.ReadUInt16(), in.ReadUInt16()}, in.ReadBoolean()};
    ReadGrowth(in, record);
    return record;
  });
}

}  // namespace Match
