#pragma once

#include "cards/PlayerEnums.h"
#include "standin/keeping/Kept.h"

class PacketWriter;
class PlayerBase;

namespace StandIn {

/// What a card of that player is worth at that level and rank, by the same formula as `tools/content/league/prices.py`.
/// Before the tables are loaded, every card has the lowest price.
int64_t MarketPrice(int playerID, int enchant, int rank);

struct Card {
  struct Experience {
    bool isFull() const { return needed > 0 && gained >= needed; }

    /// `needed` is fixed when the card gains its first experience.
    int64_t needed = 0, gained = 0;
    KEPT(needed, gained)
  };

  struct TrainedPhase {
    int phase = 0, grade = 0;
    StatValues gains{};
    KEPT(phase, grade, gains)
  };

  /// An awakened card has potential in each stat: steps that the user can let grow one after the other.
  struct Potential {
    uint8_t grownExtra() const { return std::max(grown - open, 0); }

    /// The steps that came with the card's potential grade (`open`), those that the user has bought on top (`extra`),
    /// and how many of all these have grown (`grown`).
    uint8_t open = 0, extra = 0, grown = 0;
    KEPT(open, extra, grown)
  };

  /// Makes a card as it comes out of a pack.
  static Card New(int playerID);

  /// Sets the level and the rank, and with them the price.
  void SetGrowth(int newEnchant, int newRank) {
    enchant = newEnchant;
    rank = newRank;
    price = MarketPrice(playerID, enchant, rank);
  }

  /// What all phases of its training have added to each stat.
  StatValues TrainedStats() const;
  /// Builds the card as the client holds it, without equipment. Throws if the table has no such player.
  Ptr<PlayerBase> Build() const;
  /// What training, awakening, potential and transfers add to each stat; a match is told these sums, not how they came
  /// about.
  std::array<uint8_t, kStatCount> AddedStats() const;
  /// Writes that member of `Potential` for each of the fourteen stats, in one byte each.
  void WriteSteps(PacketWriter& out, uint8_t Potential::* steps) const;

  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 1, rank = 0, playStyle = 0;
  bool isLock = false, isAwakened = false;
  int skillUID = 0;
  int64_t price = 0;
  Experience enchantExp = {}, awakeningExp = {};
  /// What materials of the same player have added to the chance of the next enchant.
  int enchantBonus = 0;
  /// The level that the card had before its last enchant failed, which the user can buy back; 0 for none.
  uint8_t lostLevel = 0;
  std::vector<TrainedPhase> training = {};
  uint8_t potentialGrade = 0;
  // Keyed by `PlayerAddStat`.
  std::map<int, Potential> potential = {};
  std::map<int, uint8_t> transferred = {};
  KEPT(uniqueID, playerID, enchant, rank, playStyle, isLock, isAwakened, skillUID, price, enchantExp, awakeningExp,
       enchantBonus, lostLevel, training, potentialGrade, potential, transferred)
};

struct StaffCard {
  struct Bonus {
    uint8_t stat = 0, value = 0;
    KEPT(stat, value)
  };

  /// The stats of the table plus the bonuses, as the client shows them on the card.
  StatValues Stats() const;

  int uniqueID = 0, staffID = 0;
  uint8_t playStyle = 1;
  bool isLock = false;
  std::vector<Bonus> bonuses = {};
  KEPT(uniqueID, staffID, playStyle, isLock, bonuses)
};

struct Item {
  int uniqueID = 0, itemID = 0, count = 1;
  KEPT(uniqueID, itemID, count)
};

struct Equipment {
  int uniqueID = 0, itemID = 0;
  /// The card that wears it, or 0.
  int wearer = 0;
  KEPT(uniqueID, itemID, wearer)
};

struct LineupPlace {
  uint8_t rosterNo = 1, position = 0, index = 0;
  int uniqueID = 0;
  bool isWithDH = true;
  KEPT(rosterNo, position, index, uniqueID, isWithDH)
};

/// The unique ids of manager, pitching coach and batting coach; 0 for none.
using StaffLineup = std::array<int, 3>;

}  // namespace StandIn
