#pragma once

#include "match/core/ChangeData.h"
#include "match/core/GameSituation.h"
#include "match/core/TeamKeepData.h"
#include "match/core/loading/GameLoader.h"

class PacketRead;
class PacketWriter;

// The sections that the messages about a match in progress have in common. A reader throws on a body that is cut short
// and on a value that cannot be. A list is counted in a byte unless it says otherwise.
namespace Match {

using RunnerData = std::array<xRunnerData, 3>;

ChangeList ReadChanges(PacketRead& in);
void WriteChanges(PacketWriter& out, const ChangeList& changes);

/// In the order of their numbers.
std::vector<xChangeData> ReadNumberedChanges(PacketRead& in);
void WriteNumberedChanges(PacketWriter& out, std::span<const xChangeData> changes);

/// First, second and third base, without a count.
RunnerData ReadRunners(PacketRead& in);
void WriteRunners(PacketWriter& out, const RunnerData& runners);

/// Both sides' runs in one list, counted in two bytes; an entry of neither side is passed over.
void ReadInningScores(PacketRead& in, std::vector<xInningScore>& away, std::vector<xInningScore>& home);
void WriteInningScores(PacketWriter& out, std::span<const xInningScore> away, std::span<const xInningScore> home);

std::vector<xPlayerValue> ReadStamina(PacketRead& in);
void WriteStamina(PacketWriter& out, std::span<const xPlayerValue> pitchers);

/// What an entry of the play-by-play carries.
enum class SituationForm {
  /// The play and the card.
  Brief,
  /// Also the player's name, position, club and style.
  Named,
  /// All of that, after the number that the server gave it.
  Numbered,
};
GameSituation::Entries ReadSituations(PacketRead& in, SituationForm form);
/// Of more than fit, the latest.
void WriteSituations(PacketWriter& out, std::span<const GameSituationInfo> entries, SituationForm form);
/// A numbered list, as the play-by-play of a loader.
Ptr<GameSituation> ReadPlayByPlay(PacketRead& in);

}  // namespace Match
