/*
 * Converts the common parts of a match message between bytes and match data. The bytes carry no
 * field names, so a reader and its writer have to agree on the order and width of the fields.
 * Substitutions and runners share one form for a pair of players, and the play-by-play has one
 * routine in each direction, whose form decides how much of an entry is included. Nothing is kept
 * between calls except the position in the packet, so sections have to be read in the order in
 * which they were written.
 */
#include "match/core/loading/MatchSections.h"

#include "net/PacketRead.h"
#include "net/PacketWriter.h"

namespace Match {
namespace {

// Both ids come before both flags, so a pair cannot be read as two complete `MatchId` values one
// after the other.
void ReadPair(PacketRead& in, MatchId& first, MatchId& second) {
  in.Into(first.id, second.id, first.isMyPlayer, second.isMyPlayer);
}

void WritePair(PacketWriter& out, MatchId first, MatchId second) {
  out.Write(first.id, second.id, first.isMyPlayer, second.isMyPlayer);
}

// Writes each value as one byte. A value above 255 loses its higher bits: 300 would be written as
// 44.
void WriteLowBytes(PacketWriter& out, auto... values) { out.Write(static_cast<uint8_t>(values)...); }

// The form has to be the one the entry was written with. A wrong one shifts the fields that
// follow, and with them the rest of the message.
GameSituationInfo ReadSituation(PacketRead& in, SituationForm form) {
  GameSituationInfo entry;
  if (form == SituationForm::Numbered) entry.sequence = in.ReadInt32();
  in.Into(entry.playerID, entry.uniqueID, entry.isMyPlayer);
  entry.inning = in.ReadByte();
  entry.inningType = InningType(in.ReadInRange(0, ToInt(InningType::Bottom)));
  entry.situation = in.ReadEnum<GameSituationType>();
  entry.enchant = in.ReadByte();
  auto position = PlayerPosition(in.ReadByte());
  // An undefined position becomes `None`, so it does not make the whole message invalid.
  entry.position = IsDefined(position) ? position : PlayerPosition::None;
  for (int* value : {&entry.index, &entry.overall, &entry.extraValue}) *value = in.ReadByte();
  entry.rank = in.ReadByte();
  entry.isAwakening = in.ReadByte() == 1;
  entry.potentialGrade = in.ReadByte();
  if (form == SituationForm::Brief) return entry;

  entry.playerName = in.ReadString();
  entry.mainposition = in.ReadByte();
  entry.teamID = in.ReadByte();
  entry.playerStyle = in.ReadEnum<PlayStyle>();
  return entry;
}

// The order and width of the fields have to match `ReadSituation`; a change to one needs the same
// change in the other.
void WriteSituation(PacketWriter& out, const GameSituationInfo& entry, SituationForm form) {
  if (form == SituationForm::Numbered) out.Write(entry.sequence);
  out.Write(entry.playerID, entry.uniqueID, entry.isMyPlayer);
  WriteLowBytes(out, entry.inning, entry.inningType, entry.situation, entry.enchant, entry.position, entry.index,
                entry.overall, entry.extraValue, entry.rank, entry.isAwakening, entry.potentialGrade);
  if (form == SituationForm::Brief) return;
  out.Write(entry.playerName);
  WriteLowBytes(out, entry.position, entry.teamID, entry.playerStyle);
}

}  // namespace

// In each pair the player who leaves comes before the one who comes in.
ChangeList ReadChanges(PacketRead& in) {
  return in.ReadList([&] {
    ChangeData change;
    ReadPair(in, change.out, change.in);
    return change;
  });
}

void WriteChanges(PacketWriter& out, const ChangeList& changes) {
  out.WriteCount<uint8_t>(changes.size());
  for (const ChangeData& change : changes) WritePair(out, change.out, change.in);
}

std::vector<xChangeData> ReadNumberedChanges(PacketRead& in) {
  auto changes = in.ReadList([&] {
    xChangeData change{in.ReadInt32()};
    ReadPair(in, change.out, change.in);
    return change;
  });
  // A later change can replace a player whom an earlier one brought in, so the list is sorted by
  // number before anyone replays it.
  Sort(changes, xChangeData::Compare);
  return changes;
}

void WriteNumberedChanges(PacketWriter& out, std::span<const xChangeData> changes) {
  out.WriteCount<uint8_t>(changes.size());
  // Writing the number returns the packet, which is then passed on to `WritePair`, so the number
  // stands before the pair.
  for (const xChangeData& change : changes) WritePair(out.Write(change.seqNO), change.out, change.in);
}

RunnerData ReadRunners(PacketRead& in) {
  RunnerData runners;
  for (xRunnerData& base : runners) ReadPair(in, base.runner, base.pitcher);
  return runners;
}

void WriteRunners(PacketWriter& out, const RunnerData& runners) {
  for (const xRunnerData& base : runners) WritePair(out, base.runner, base.pitcher);
}

// Adds to the two lists without clearing them. A length of zero or less adds nothing.
void ReadInningScores(PacketRead& in, std::vector<xInningScore>& away, std::vector<xInningScore>& home) {
  for (int left = in.ReadInt16(); left > 0; --left) {
    uint8_t inning = in.ReadByte();
    auto side = FieldType(in.ReadByte());
    // Negative runs become 0 before the conversion to an unsigned number; otherwise -1 would turn
    // into 65535.
    xInningScore entry{inning, static_cast<uint16_t>(std::max<int>(in.ReadInt16(), 0))};
    // The side is checked after the entry has been read completely, so an ignored entry does not
    // shift the next one.
    if (side == FieldType::Away) away.push_back(entry);
    if (side == FieldType::Home) home.push_back(entry);
  }
}

void WriteInningScores(PacketWriter& out, std::span<const xInningScore> away, std::span<const xInningScore> home) {
  // The length covers both sides together, because each entry names its own side.
  out.WriteCount<int16_t>(away.size() + home.size());
  for (FieldType side : {FieldType::Away, FieldType::Home}) {
    for (xInningScore entry : side == FieldType::Away ? away : home) {
      out.Write(uint8_t(entry.inning), uint8_t(side), int16_t(entry.score));
    }
  }
}

std::vector<xPlayerValue> ReadStamina(PacketRead& in) {
  // The braces matter: they guarantee that the three reads happen from left to right, which the
  // arguments of an ordinary function call would not.
  return in.ReadList([&] { return xPlayerValue{in.ReadInt32(), in.ReadByte(), in.ReadBoolean()}; });
}

void WriteStamina(PacketWriter& out, std::span<const xPlayerValue> pitchers) {
  out.WriteCount<uint8_t>(pitchers.size());
  for (const xPlayerValue& each : pitchers) out.Write(each.playerID, uint8_t(each.statValue), each.isMyPlayer);
}

GameSituation::Entries ReadSituations(PacketRead& in, SituationForm form) {
  return in.ReadList([&] { return ReadSituation(in, form); });
}

void WriteSituations(PacketWriter& out, std::span<const GameSituationInfo> entries, SituationForm form) {
  // The length has to fit into one byte. Of 300 entries the first 45 are dropped and the last 255
  // are written.
  entries = entries.last(std::min<size_t>(entries.size(), UINT8_MAX));
  out.WriteCount<uint8_t>(entries.size());
  for (const GameSituationInfo& entry : entries) WriteSituation(out, entry, form);
}

Ptr<GameSituation> ReadPlayByPlay(PacketRead& in) {
  auto playByPlay = MakePtr<GameSituation>();
  // The list is a temporary that lives until the loop ends, so its entries can be moved out
  // instead of copied.
  for (GameSituationInfo& entry : ReadSituations(in, SituationForm::Numbered)) playByPlay->Happend(std::move(entry));
  playByPlay->Sort();
  return playByPlay;
}

}  // namespace Match
