#pragma once

#include "net/NetworkTypes.h"
#include "standin/Adverts.h"

namespace StandIn {

struct Card {
  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 1, rank = 0, playStyle = 0;
  bool isLock = false, isAwakened = false;
  int skillUID = 0;
  int64_t price = 0;
};

struct StaffCard {
  int uniqueID = 0, staffID = 0;
  uint8_t playStyle = 1;
  bool isLock = false;
};

struct Item {
  int uniqueID = 0, itemID = 0, count = 1;
};

struct Equipment {
  int uniqueID = 0, itemID = 0;
  /// The card that wears it, or 0.
  int wearer = 0;
};

struct LineupPlace {
  uint8_t rosterNo = 1, position = 0, index = 0;
  int uniqueID = 0;
  bool isWithDH = true;
};

/// All that the stand-in knows of its one user; it lasts across connections, and as long as the program.
struct User {
  bool hasTeam() const { return teamNo != 0; }
  /// Gives the user the club's players as a full lineup, and a collection to browse; always the same one.
  void CreateTeam(std::string name, uint8_t club, uint8_t nationNo);
  /// A card of that design with an id of its own.
  Card& AddCard(int playerID);
  /// For anything that the user owns.
  int NewUniqueID() { return ++lastUniqueID; }

  /// What a reconnect must show; none before the login.
  std::optional<ReconnectTicket> ticket;

  int userKey = 70001;
  std::string teamName;
  uint8_t teamNo = 0, nation = 0;
  int64_t gold = 0, cash = 0, mileage = 0;
  int trainingPoints = 0, cardRoom = 400, staffRoom = 30;
  /// 0 in no club.
  int clubKey = 0;
  std::vector<std::pair<int, int>> guidesRead;
  Adverts adverts;

  // By unique id.
  std::map<int, Card> cards;
  std::map<int, StaffCard> staff;
  std::map<int, Item> items;
  std::map<int, Equipment> equipment;

  uint8_t rosterCount = 1;
  std::vector<LineupPlace> lineup;
  /// Of the first roster: manager, pitching coach, batting coach.
  std::array<int, 3> staffLineup{};
  int lastUniqueID = 0;
};

}  // namespace StandIn
