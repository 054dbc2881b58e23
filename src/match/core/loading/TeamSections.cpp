/*
 * Reads the parts of a message that describe a team: cards, stats, uniforms, abilities, staff and
 * user-created players. A list of cards or staff is read first, and later sections carry a unique
 * id by which their values are added to it. An entry that matches nobody, or whose index is out of
 * range, is still read to its end, so that the next one starts at the right byte. The functions
 * keep no state of their own, so the caller has to pass the same list on and call them in the
 * order of the message.
 */
#include "match/core/loading/TeamSections.h"

#include "cards/equipment/UniformUtility.h"
#include "match/core/loading/DataLoader.h"
#include "net/PacketRead.h"
#include "net/ReadArray.h"
#include "team/badges/TeamAbilityUtility.h"

namespace Net::GProtocol {
namespace {

using Match::xMyPlayerData;

// Reads both bytes before it checks the type, so an unknown type is skipped without shifting what
// follows.
void ReadStat(PacketRead& in, Match::AddedStats& stats) {
  uint8_t type, value;
  in.Into(type, value);
  if (HasIndex(stats, type)) stats[type] = value;
}

// Begins with the same card as `ReadMyPlayerCard` and continues with what belongs to the created
// player alone. The order of the statements is the order of the bytes.
xMyPlayerData ReadMyPlayer(PacketRead& in) {
  xMyPlayerData player{ReadMyPlayerCard(in)};
  in.Into(player.pitchingForm, player.tendency);
  player.teamID = in.ReadByte();
  player.backNo = in.ReadByte();
  player.mainPosition = in.ReadEnum<PlayerPosition>();
  player.aniForm = in.ReadInt32();
  player.hand = in.ReadByte();
  player.xplayerData.playerName = in.ReadString();
  player.costumeDataValue.myPlayerCostumeData = ReadArray<int, 10>(in);
  return player;
}

// Reads a list whose entries each begin with a unique id, and leaves the rest of the entry to
// `readEntry`. That function has to read the same number of bytes whoever the player is.
void ReadEntries(PacketRead& in, MyPlayerList& players, const std::function<void(xMyPlayerData&)>& readEntry) {
  // Takes the values of entries for unknown players. They are read and then thrown away together
  // with this object.
  xMyPlayerData nobody;
  for (int left = in.ReadCount(); left > 0; --left) {
    int uniqueID = in.ReadInt32();
    auto* player = FindIf(players, [&](const xMyPlayerData& each) { return each.xplayerData.uniqueID == uniqueID; });
    readEntry(player ? *player : nobody);
  }
}

// The part that ordinary and user-created cards have in common; in both it follows the fields
// about the card itself.
void ReadForm(PacketRead& in, Match::xPlayerData& card) {
  card.SetStaminaScaling(in.ReadUInt16());
  card.condition = ReadCondition(in);
}

}  // namespace

// The range is checked before the conversion, so the result is a condition from 0 up to `Best`.
ConditionState ReadCondition(PacketRead& in) { return ConditionState(in.ReadInRange(0, ToInt(ConditionState::Best))); }

void ReadPlaces(PacketRead& in, Match::xPlayerData& card) {
  for (int* place : {&card.pitcher_pos, &card.pitcher_idx, &card.batter_pos, &card.batter_idx}) *place = in.ReadByte();
}

Match::xPlayerData ReadPlayer(PacketRead& in) {
  Match::xPlayerData card;
  in.Into(card.uniqueID, card.playerID, card.enchant, card.skillID, card.rank);
  // The computer's players have no cards of their own, so their player id serves as the unique id.
  if (card.uniqueID == 0) card.uniqueID = card.playerID;
  card.playStyle = in.ReadEnum<PlayStyle>();
  card.isAwakening = in.ReadBoolean();
  card.potentialGrade = in.ReadEnum<PotentialGrade>();
  card.isStatTransfer = in.ReadBoolean();
  ReadForm(in, card);
  return card;
}

// This card has no player id, awakening, potential grade or stat transfer, so those fields keep
// their defaults. Reading it with `ReadPlayer` would shift the fields that follow.
Match::xPlayerData ReadMyPlayerCard(PacketRead& in) {
  Match::xPlayerData card{.isMyPlayer = true};
  in.Into(card.uniqueID, card.enchant, card.skillID, card.rank);
  card.playStyle = in.ReadEnum<PlayStyle>();
  ReadForm(in, card);
  card.equipItemIDs = ReadArray<int, 6>(in);
  ReadPlaces(in, card);
  return card;
}

std::vector<Match::xPlayerData> OnRead_PLAYER_LIST(PacketRead& in) {
  return in.ReadList([&] {
    Match::xPlayerData card = ReadPlayer(in);
    card.equipItemIDs = ReadArray<int, 6>(in);
    ReadPlaces(in, card);
    return card;
  });
}

void OnRead_PLAYER_STAT(PacketRead& in, std::span<Match::xPlayerData> players) {
  for (int left = in.ReadCount(); left > 0; --left) {
    // The declarations are carried out from left to right, so the reads follow the order of the
    // bytes, and the whole entry is read before the player is searched.
    int uniqueID = in.ReadInt32(), type = in.ReadByte(), value = in.ReadByte();
    auto* player = FindIf(players, [&](const Match::xPlayerData& each) { return each.uniqueID == uniqueID; });
    // The value replaces the old one and is not added to it, so of two entries for the same stat
    // the later counts.
    if (player && HasIndex(player->addStat, type)) player->addStat[type] = value;
  }
}

void OnRead_UNIFORM(PacketRead& in, Match::xTeamLoadData& team) {
  using namespace Manage::Utility;
  // The message's number is converted first, because both the away and the home uniform are
  // derived from the converted id.
  team.teamUniformID = GetUniformSpecID(in.ReadInt32());
  team.awayUniformID = GetGameUniformID(Match::FieldType::Away, team.teamUniformID, team.teamID);
  team.homeUniformID = GetGameUniformID(Match::FieldType::Home, team.teamUniformID, team.teamID);
}

std::array<int, 5> OnRead_TEAMABILITY(PacketRead& in) { return ReadArray<int, 5>(in); }

// Reads both numbers before it uses either, then collects the bonuses of pitchers and batters in
// one list, pitchers first.
std::vector<AddStatData> OnRead_TeamAbility_BONUS_STAT(PacketRead& in) {
  int pitchers, batters;
  in.Into(pitchers, batters);
  std::vector<AddStatData> bonuses;
  TeamAbility::Utility::SetAbilityBonusStat(true, pitchers, bonuses);
  TeamAbility::Utility::SetAbilityBonusStat(false, batters, bonuses);
  return bonuses;
}

std::vector<Match::xStaffData> OnRead_A_STAFF_INFO(PacketRead& in) {
  // There is no length before the staff; the message has exactly three entries.
  std::vector<Match::xStaffData> staffs(3);
  for (auto& staff : staffs) in.Into(staff.staffID, staff.uniqueID, staff.playStyle);
  return staffs;
}

void OnRead_A_STAFF_STAT(PacketRead& in, std::span<Match::xStaffData> staffs) {
  for (int left = in.ReadCount(); left > 0; --left) {
    int uniqueID;
    uint8_t type, value;
    in.Into(uniqueID, type, value);
    // The loop does not stop at the first match, so staff members with the same unique id would
    // all get the value.
    for (auto& staff : staffs) {
      if (staff.uniqueID == uniqueID && HasIndex(staff.addStat, type)) staff.addStat[type] = value;
    }
  }
}

void OnRead_MyPlayer(PacketRead& in, MyPlayerList& away, MyPlayerList& home) {
  // The list has to be the first section, because the others look up their players in it. Each
  // section is read for both teams before the next begins, so reading one team completely and then
  // the other would mix them up.
  for (auto section :
       {OnRead_MyPlayer_LIST, OnRead_MyPlayer_STAT, OnRead_MyPlayer_GROWSTAT, OnRead_MyPlayer_PITCHINGTYPE,
        OnRead_MyPlayer_POSITIONFORM, OnRead_MyPlayer_POSITIONCOMPETENCE}) {
    section(in, away);
    section(in, home);
  }
}

void OnRead_MyPlayer_LIST(PacketRead& in, MyPlayerList& players) {
  // Replaces the list, so pointers to its former players are no longer valid.
  players = in.ReadList([&] { return ReadMyPlayer(in); });
}

void OnRead_MyPlayer_STAT(PacketRead& in, MyPlayerList& players) {
  ReadEntries(in, players, [&](xMyPlayerData& player) { ReadStat(in, player.xplayerData.addStat); });
}

void OnRead_MyPlayer_GROWSTAT(PacketRead& in, MyPlayerList& players) {
  ReadEntries(in, players, [&](xMyPlayerData& player) { ReadStat(in, player.growAddStat); });
}

// An entry does not name its slot; the slot is counted over consecutive entries for the same
// player. The ids 7, 7, 9 give the slots 0, 1 and 0. If 7 came once more after 9, it would begin
// at 0 again.
void OnRead_MyPlayer_PITCHINGTYPE(PacketRead& in, MyPlayerList& players) {
  const xMyPlayerData* previous = nullptr;
  int slot = 0;
  ReadEntries(in, players, [&](xMyPlayerData& player) {
    // `std::exchange` stores the current player and returns the one before, so comparing and
    // remembering happen in one step.
    slot = std::exchange(previous, &player) == &player ? slot + 1 : 0;
    PlayerPitchStat pitch{in.ReadByte()};
    for (int& stat : pitch.pitchStat) stat = in.ReadInt16();
    // A pitch beyond the last slot is dropped, but only after its stats have been read.
    if (HasIndex(player.pitchGrowStat, slot)) player.pitchGrowStat[slot] = pitch;
  });
}

void OnRead_MyPlayer_POSITIONFORM(PacketRead& in, MyPlayerList& players) {
  ReadEntries(in, players, [&](xMyPlayerData& player) { player.specialMotionID = in.ReadInt32(); });
}

void OnRead_MyPlayer_POSITIONCOMPETENCE(PacketRead& in, MyPlayerList& players) {
  ReadEntries(in, players, [&](xMyPlayerData& player) {
    uint8_t position, value;
    in.Into(position, value);
    // The position is both the index and part of the stored value.
    if (HasIndex(player.positionGrowStat, position)) player.positionGrowStat[position] = {position, value};
  });
}

}  // namespace Net::GProtocol
