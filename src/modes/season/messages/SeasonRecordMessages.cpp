/*
 * Loads the players' records and the missions into the season. Packets are first read into plain
 * lines of numbers, which are then matched with cards or computer players and turned into record
 * objects. The user's records come in one answer and those of the computer teams in several; after
 * each of these steps the season status moves on, which drives the loading. The career totals are
 * also used when a new season starts.
 */
#include "modes/season/messages/SeasonRecordMessages.h"

#include "cards/records/CardRecord.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/messages/RewardBlocks.h"
#include "modes/teams/TeamFactory.h"
#include "net/ReadArray.h"
#include "net/Request.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

struct Line {
  /// For the user's cards the unique id, for the players of computer teams the player id.
  int id;
  RecordValues values;
};

// The streak values of one of the user's cards, indexed by `StreakRecord::Type`.
struct Streaks {
  int uniqueID;
  std::array<uint16_t, ToInt(StreakRecord::Type::RecordMax)> values;
};

// `Count` is the width of the count in front of the list: one byte for the user's cards, two for
// the many players of the computer teams.
template <class Count>
std::vector<Line> ReadLines(PacketRead& in) {
  return in.ReadList<Count>([&] {
    Line line{in.ReadInt32()};
    // Values in a line are 16 bits wide, while the totals are read as `int`.
    for (int& value : line.values) value = in.ReadInt16();
    return line;
  });
}

RecordValues ReadTotals(PacketRead& in) { return ReadArray<int, RecordValues().size()>(in); }

template <class Record>
void Fill(Record& record, const RecordValues& values) {
  // Negative values are stored as 0, so 12, -1, 3 becomes 12, 0, 3. `values` must have at least as
  // many entries as the record.
  for (int type = 0; type < Count(record.record); ++type) record.record[type] = std::max(values[type], 0);
}

// Null if the team isn't found, which is logged here; callers need only test for it.
Ptr<Season::Team> UserTeam() {
  Ptr<Season::Team> team = season().userTeam();
  if (!team) Log::Error("[SEASON] user team({0}) find is failed!", season().userTeamID());
  return team;
}

void ApplyStreaks(Season::Team& team, const std::vector<Streaks>& streaks) {
  // The answer holds the complete list, so the old one is dropped; otherwise a second load would
  // add to it.
  team.recordInfo.streakRecords.clear();
  for (const auto& [uniqueID, values] : streaks) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID);
    // A card that the user no longer has can't supply its name or rank, so its line is skipped.
    if (!card) continue;
    auto record = MakePtr<StreakRecord>(uniqueID, card->playerID(), team.teamID, card->playerEnchant, card->isMyPlayer,
                                        card->fullName(), card->rank, ToInt(card->playStyle), card->IsAwakening());
    for (int type = 0; type < Count(values); ++type) record->record[type] = StreakRecord::Value(values[type]);
    team.recordInfo.InsertStreakRecord(record);
  }
}

template <class Record>
void ApplyCardLines(RecordList<Record>& list, const std::vector<Line>& lines) {
  for (const auto& [uniqueID, values] : lines) {
    Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID);
    if (!card) continue;
    auto record = RecordOf<Record>(*card, season().userTeamID());
    Fill(*record, values);
    list.Insert(record, true);
  }
}

// A computer player's line doesn't name his team, so it is worked out from his id and the season's
// level.
Ptr<Season::Team> FindSeasonTeamFromPlayerID(int playerID) {
  int teamID = Season::Utility::GetSeasonTeamIDFromPlayerID(season().seasonLevel(), playerID);
  Ptr<Season::Team> team = season().teamMgr.FindTeam(teamID);
  if (!team) Log::Error("[SEASON] team({0}/{1}) find is failed!", teamID, playerID);
  return team;
}

// `list` selects the batters or the pitchers of whichever team a player turns out to belong to.
template <class Record>
void ApplyComputerLines(RecordList<Record> TeamRecord::* list, const std::vector<Line>& lines) {
  // The strength depends on the season's level alone, so one lookup serves all the lines.
  TeamFactory::Strength strength = Season::Utility::GetSeasonDifficultStrength(season().seasonLevel());
  for (const auto& [playerID, values] : lines) {
    Ptr<Season::Team> team = FindSeasonTeamFromPlayerID(playerID);
    if (!team) continue;
    // These players have no card and thus no unique id, so the player id takes both places.
    auto record = MakePtr<Record>(playerID, playerID, team->teamID, false, strength.isAwakening,
                                  ToInt(strength.potentialGrade), false);
    record->SetBaseInfo(strength.enchant, strength.rank, ToInt(Season::Utility::GetAIPlayStyle(playerID)),
                        ToInt(Manage::Utility::GetPlayerMainPosition(playerID)),
                        Manage::Utility::GetPlayerNameText(playerID));
    Fill(*record, values);
    (team->recordInfo.*list).Insert(record, true);
  }
}

}  // namespace

Career ReadCareer(PacketRead& in) {
  // The calls must stay inside braces, which evaluate them from left to right: two sets of totals,
  // then three numbers. As ordinary function arguments they could be read in any order.
  return {ReadTotals(in), ReadTotals(in), in.ReadInt32(), in.ReadInt32(), in.ReadInt32()};
}

void ApplyCareer(const Career& career) {
  Ptr<Season::Team> team = UserTeam();
  if (!team) return;
  // A fresh object replaces the old totals, so nothing from an earlier load remains.
  team->totalRecord = MakePtr<TeamTotalRecord>(team->teamID, team->teamID);
  Fill(team->totalRecord->batterRecords, career.batting);
  Fill(team->totalRecord->pitcherRecords, career.pitching);
  team->totalResult = MakePtr<Season::OtherRecord>(Season::OtherRecord{career.wins, career.losses, career.draws});
}

Result OnSend_R_SEASON_RECORD_I() { return Request(R_SEASON_RECORD_I); }

Result OnRecv_A_SEASON_RECORD_I(PacketRead& in) {
  Answered(R_SEASON_RECORD_I);
  auto streaks = in.ReadList([&] { return Streaks{in.ReadInt32(), ReadArray<uint16_t, Streaks().values.size()>(in)}; });
  // The batters are read first, then the pitchers; the totals below follow the same order.
  std::vector<Line> batters = ReadLines<uint8_t>(in), pitchers = ReadLines<uint8_t>(in);
  RecordValues batting = ReadTotals(in), pitching = ReadTotals(in);
  Career career = ReadCareer(in);

  if (!season().isValid()) Log::Error("[SEASON] season manager isn't valid!");
  if (Ptr<Season::Team> team = UserTeam()) {
    ApplyStreaks(*team, streaks);
    ApplyCardLines(team->recordInfo.batterRecords, batters);
    ApplyCardLines(team->recordInfo.pitcherRecords, pitchers);
    // These are the totals of this season, while `ApplyCareer` fills the separate totals kept in
    // the team itself.
    Fill(team->recordInfo.totalRecord->batterRecords, batting);
    Fill(team->recordInfo.totalRecord->pitcherRecords, pitching);
    ApplyCareer(career);
  }
  // Set even if the user's team wasn't found, so loading goes on to the computer teams.
  season().OnStatus(SeasonStatus::Load_AIRecord);
  return Result::OK;
}

Result OnSend_R_SEASON_RECORD_AI() { return Request(R_SEASON_RECORD_AI); }

bool OnRecv_A_SEASON_RECORD_AI(PacketRead& in) {
  bool isLast = in.ReadBoolean();
  if (isLast) Answered(R_SEASON_RECORD_AI);
  std::vector<Line> batters = ReadLines<uint16_t>(in), pitchers = ReadLines<uint16_t>(in);

  if (!season().isValid()) Log::Error("[SEASON] season manager isn't valid!");
  ApplyComputerLines(&TeamRecord::batterRecords, batters);
  ApplyComputerLines(&TeamRecord::pitcherRecords, pitchers);
  // Earlier packets add their records but leave the status alone; the last one moves loading on to
  // the schedule.
  if (isLast) season().OnStatus(SeasonStatus::Load_Schedule);
  return isLast;
}

Result OnSend_R_SEASON_MISSION_LIST() {
  // Only a warning: the request is sent all the same, and its answer builds the missions anew.
  if (season().missionMgr.isValid()) Log::Warning("[SEASON] mission manager is rebuild!");
  return Request(R_SEASON_MISSION_LIST);
}

Result OnRecv_A_SEASON_MISSION_LIST(PacketRead& in) {
  constexpr Result kNoMissions{0, 2001};
  Answered(R_SEASON_MISSION_LIST);
  auto clears = in.ReadList<uint16_t>([&] {
    MissionClearOnWire clear = MissionClearOnWire::Read(in);
    // In this answer a name follows each clear. The list in `A_SEASON_MATCHEND` has none, so the
    // name isn't part of `MissionClearOnWire::Read`.
    clear.name = in.ReadString();
    return clear;
  });

  // The missions have to be built before the clears can be entered in them, and `ApplyMissionInfo`
  // then works on the result. If building fails, the clears are dropped.
  if (!season().missionMgr.BuildMissionInfo()) {
    Log::Error("[SEASON] season mission build failed!");
    return kNoMissions;
  }
  ApplyMissionClears(clears);
  season().missionMgr.ApplyMissionInfo();
  return Result::OK;
}

}  // namespace Net::GProtocol
