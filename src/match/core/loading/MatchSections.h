#pragma once

#include "match/core/ChangeData.h"
#include "match/core/GameSituation.h"
#include "match/core/TeamKeepData.h"
#include "match/core/loading/GameLoader.h"

class PacketRead;
class PacketWriter;

// Sections that several messages about a match in progress contain. A reader throws if the body is too short or a value
// is invalid. The length of a list is one byte unless a comment says otherwise.
namespace Match {

using RunnerData = std::array<xRunnerData, 3>;

ChangeList ReadChanges(PacketRead& in);
void WriteChanges(PacketWriter& out, const ChangeList& changes);

/// Returns the changes in the order of their numbers.
std::vector<xChangeData> ReadNumberedChanges(PacketRead& in);
void WriteNumberedChanges(PacketWriter& out, std::span<const xChangeData> changes);

/// Reads the runners on first, second and third; there is no length before them.
RunnerData ReadRunners(PacketRead& in);
void WriteRunners(PacketWriter& out, const RunnerData& runners);

/// The runs of both sides are in one list, whose length is two bytes. An entry that belongs to neither side is ignored.
void ReadInningScores(PacketRead& in, std::vector<xInningScore>& away, std::vector<xInningScore>& home);
void WriteInningScores(PacketWriter& out, std::span<const xInningScore> away, std::span<const xInningScore> home);

std::vector<xPlayerValue> ReadStamina(PacketRead& in);
void WriteStamina(PacketWriter& out, std::span<const xPlayerValue> pitchers);

/// What a message contains of each entry of the play-by-play.
enum class SituationForm {
  /// The play and the card.
  Brief,
  /// Also the player's name, position, club and style.
  Named,
  /// All of that, after the entry's number.
  Numbered,
};
GameSituation::Entries ReadSituations(PacketRead& in, SituationForm form);
/// If there are more entries than a list can hold, writes only the latest.
void WriteSituations(PacketWriter& out, std::span<const GameSituationInfo> entries, SituationForm form);
/// Reads a list of numbered entries.
Ptr<GameSituation> ReadPlayByPlay(PacketRead& in);

}  // namespace Match
