#pragma once

#include "league/MatchTypes.h"
#include "league/PlayType.h"
#include "league/VersusTypes.h"

namespace StandIn {

/// One side of a live match, which two users play against each other on their phones.
struct Entrant {
  int userKey = 0, rosterNo = 1;
  /// The starting pitcher's slot in the rotation.
  int starter = 0;
  /// True if the user enters with a watched advert in place of a ticket.
  bool isAD = false;
  /// True if the team takes part without its user: the computer plays it on the opponent's phone, and the result does
  /// not count for that user.
  bool isComputer = false;
};

/// The rules of a live match.
struct MatchRules {
  bool operator==(const MatchRules&) const = default;
  bool isSimulation() const { return versusType != 0; }
  Versus::eModeType rankedMode() const {
    return isSimulation() ? Versus::eModeType::Simulation : Versus::eModeType::Action;
  }
  Versus::eModeType mode() const { return isFriendly ? Versus::eModeType::Friendly : rankedMode(); }

  uint8_t versusType = 0;
  Match::GameRule rule = Match::GameRule::Normal;
  Versus::eInningType innings = Versus::eInningType::Inning3;
  bool isFriendly = false;
  /// Only set for a friendly match; any other is played at the home team's ballpark.
  int stadiumID = 0;
};

struct Fixture {
  const Entrant& of(Match::FieldType side) const { return side == Match::FieldType::Away ? away : home; }

  MatchRules rules;
  Entrant away, home;
};

constexpr std::array kSides{Match::FieldType::Away, Match::FieldType::Home};
constexpr Match::FieldType Other(Match::FieldType side) { return kSides[side == Match::FieldType::Away]; }

}  // namespace StandIn
