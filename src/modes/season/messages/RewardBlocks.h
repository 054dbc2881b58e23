#pragma once

#include "cards/PlayerEnums.h"
#include "match/modules/results/GameReward.h"
#include "match/modules/results/PlayPointReport.h"
#include "modes/season/SeasonSeries.h"
#include "modes/season/missions/MatchMission.h"
#include "modes/season/rewards/RewardInfo.h"
#include "user/results/MatchResults.h"

class PacketRead;

// The blocks that the answers to the season's reports share; each answer has its own order.
namespace Net::GProtocol {

/// The condition and the stamina that one of the user's cards has after a game.
struct CardForm {
  int uniqueID = 0;
  std::optional<ConditionState> condition;
  /// In thousandths.
  std::optional<int> stamina;
};
/// Ignores cards that the user does not have.
void ApplyCardForms(std::span<const CardForm> forms);

/// Reads a mission, but not its combo, whose place differs from answer to answer.
Season::MatchMission::Info ReadMatchMission(PacketRead& in, bool withProgress);

struct MissionClearOnWire {
  /// Reads everything but the name.
  static MissionClearOnWire Read(PacketRead& in);

  int missionID = 0, uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, mainPosition = 0, rank = 0;
  bool isMyPlayer = false, isAwakened = false;
  std::string name;
};
/// Replaces the achievements of the last game. If the user has parted with a card, a new one that looks the same takes
/// its place.
void ApplyMissionClears(std::span<const MissionClearOnWire> clears);

/// Makes the result pages of a stage due, and notes the next stage.
void EndStage(const Season::ProvidedRewardInfo& provided, SeasonSeries next);

/// What the user has earned with a game of the pennant race or the post-season, or with the all-star game.
class GameEarnings {
 public:
  /// Reads the fields from the event's rate to the premium buff.
  void ReadPoints(PacketRead& in, bool withMvp);
  void ReadCards(PacketRead& in);
  void ReadItems(PacketRead& in);
  void ReadTimes(PacketRead& in);
  void ReadDecoys(PacketRead& in);
  /// Reads what the user-created players have earned in the game, and their new totals.
  void ReadPlayPoints(PacketRead& in);
  void ReadEvents(PacketRead& in);

  /// Credits the user and makes the result pages due. Call it once the whole answer is read.
  void Book(SeasonMatchResult& info) const;

  int result = 0;
  Match::GameReward reward;
  /// These go to the user, whether or not the reward shows them.
  int trainingPoints = 0;
  int64_t gold = 0;
  int seasonActionPoints = 0;

 private:
  std::vector<CardForm> cards;
  double startTime = 0, endTime = 0;
  Match::PlayPointReport playPoints;
  uint8_t eventPlayPoint = 0, eventTrainingPoint = 0;
};

}  // namespace Net::GProtocol
