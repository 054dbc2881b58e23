#pragma once

#include "cards/PlayerEnums.h"
#include "league/MatchTypes.h"
#include "match/core/GameSituationType.h"

namespace Match {

/// One entry of the play-by-play.
struct GameSituationInfo {
  static int CompareBySequence(const GameSituationInfo& left, const GameSituationInfo& right) {
    return Compare(left.sequence, right.sequence);
  }

  int key() const { return isMyPlayer ? uniqueID : playerID; }
  uint8_t btIsMyPlayer() const { return isMyPlayer; }
  std::string ToString() const;

  /// The entry's number in the play-by-play, from 1. It is below 1 until the entry has been added.
  int sequence = 0;
  int inning = 0;
  InningType inningType = InningType::Top;
  int playerID = 0;
  GameSituationType situation = GameSituationType::HIT;
  int enchant = 0;
  uint8_t rank = 0;
  PlayerPosition position = PlayerPosition::DH;
  /// The player's slot in the lineup.
  int index = 0;
  int overall = 0, extraValue = 0;
  bool isAwakening = false;
  uint8_t potentialGrade = 0;
  int uniqueID = 0;
  bool isMyPlayer = false;
  std::string playerName;
  int teamID = 0;
  PlayStyle playerStyle = PlayStyle::None;
  int mainposition = 0;
};

/// The play-by-play of a match.
class GameSituation {
 public:
  using Entries = std::vector<GameSituationInfo>;

  void Initialize() { *this = {}; }
  void Destroy() { *this = {}; }
  Ptr<GameSituation> Clone() const { return MakePtr<GameSituation>(*this); }

  /// Appends the entry, with the next number unless it already has one.
  void Happend(GameSituationInfo info);
  void Sort();

  int count() const { return Count(lstInfo); }
  /// Null if there is no entry at that index.
  const GameSituationInfo* operator[](int at) const { return HasIndex(lstInfo, at) ? &lstInfo[at] : nullptr; }
  /// The player's latest entry from any half-inning of that type; null if there is none.
  const GameSituationInfo* FindFromDesc(int playerID, InningType inningType) const;
  // These return their entries in the order in which they happened.
  Entries GetListToInning(int inning, InningType inningType) const;
  Entries GetListFromPlayerID(int playerID, InningType inningType, bool isMyPlayer) const;

  Entries lstInfo;
  /// The highest number of an entry so far.
  int index = 0;
};

}  // namespace Match
