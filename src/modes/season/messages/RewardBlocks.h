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

/// What an answer tells of one of the user's cards.
struct CardForm {
  int uniqueID = 0;
  std::optional<ConditionState> condition;
  /// In thousandths.
  std::optional<int> stamina;
};
/// Passes over the cards that the user does not have.
void ApplyCardForms(std::span<const CardForm> forms);

/// Without its combo.
Season::MatchMission::Info ReadMatchMission(PacketRead& in, bool withProgress);

struct MissionClearOnWire {
  /// Without the name.
  static MissionClearOnWire Read(PacketRead& in);

  int missionID = 0, uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, mainPosition = 0, rank = 0;
  bool isMyPlayer = false, isAwakened = false;
  std::string name;
};
/// Makes them the newest clears; a card that the user has parted with is shown by one that looks like it.
void ApplyMissionClears(std::span<const MissionClearOnWire> clears);

/// Has the result of a stage shown, and moves on to the next.
void EndStage(const Season::ProvidedRewardInfo& provided, SeasonSeries next);

/// What the user's game has brought, be it of the pennant race, of the post-season or the all-star game.
class GameEarnings {
 public:
  /// From the event's rate to the premium buff.
  void ReadPoints(PacketRead& in, bool withMvp);
  void ReadCards(PacketRead& in);
  void ReadItems(PacketRead& in);
  void ReadTimes(PacketRead& in);
  void ReadDecoys(PacketRead& in);
  /// The game's, each record's and each user-created player's total.
  void ReadPlayPoints(PacketRead& in);
  void ReadEvents(PacketRead& in);

  /// Once the whole answer is read: credits the user and makes the result pages due.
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
