#pragma once

#include "cards/PlayerEnums.h"
#include "match/modules/results/GameReward.h"
#include "match/modules/results/PlayPointReport.h"
#include "modes/results/MatchResults.h"
#include "modes/season/SeasonSeries.h"
#include "modes/season/missions/MatchMission.h"
#include "modes/season/rewards/RewardInfo.h"

class PacketRead;

// The client reports the games of a season, and the server answers with what the user has earned. These are the parts
// that such answers have in common; each answer has them in its own order.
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

/// Reads a mission, but not its `comboCount` (the missions fulfilled in a row), which each answer has at another place.
Season::MatchMission::Info ReadMatchMission(PacketRead& in, bool withProgress);

struct MissionClearOnWire {
  /// Reads everything but the name.
  static MissionClearOnWire Read(PacketRead& in);

  int missionID = 0, uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, mainPosition = 0, rank = 0;
  bool isMyPlayer = false, isAwakened = false;
  std::string name;
};
/// Replaces the list of missions that were cleared in the last game. Each is listed with the card that cleared it or,
/// if the user has parted with that card, with a new one that looks the same.
void ApplyMissionClears(std::span<const MissionClearOnWire> clears);

/// Ends a stage of the season, such as the pennant race: keeps its reward for the result pages, which come next, and
/// notes the next stage.
void EndStage(const Season::ProvidedRewardInfo& provided, SeasonSeries next);

/// What the user has earned with a game of the pennant race or the post-season, or with the all-star game.
class GameEarnings {
 public:
  /// Reads the points that the game has earned, and what an event and the premium service have added. Only with
  /// `withMvp` does the answer have points for the most valuable player.
  void ReadPoints(PacketRead& in, bool withMvp);
  void ReadCards(PacketRead& in);
  void ReadItems(PacketRead& in);
  void ReadTimes(PacketRead& in);
  void ReadDecoys(PacketRead& in);
  /// Reads what the user-created players have earned in the game, and their new totals.
  void ReadPlayPoints(PacketRead& in);
  void ReadEvents(PacketRead& in);

  /// Credits the user, and makes the season's scene show the result pages next. Call it once the whole answer is read.
  /// False if the season was left before the answer came: then only the user is credited, and the season, which the
  /// next entry loads again, must stay as it is.
  [[nodiscard]] bool Book(SeasonMatchResult& info) const;

  int result = 0;
  Match::GameReward reward;
  /// The training points earned, and the user's new totals of gold and action points.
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
