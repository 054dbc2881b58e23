#pragma once

#include "cards/PlayerBase.h"
#include "user/items/ItemUnit.h"

/// The clubs and kinds of the cards that an automatic pick may take as materials. Materials are the cards and items
/// that are given up for the growth of a card.
struct MaterialFilter {
  bool Passes(const PlayerBase& card) const {
    return Contains(teams, card.teamNo()) && Contains(kinds, card.cardKind());
  }

  std::vector<int> teams, kinds;
};

/// The cards and items that the user is about to turn into one card's experience, for an enchant or an awakening.
class MaterialChoice {
 public:
  using Items = std::vector<ItemUnitEx>;
  NESTED_ENUM(Refusal, int, None, Rental, Target, Locked, InRoster, NoRank, NoPlace, Enough)
  /// The outcome of an automatic pick; `Enough` means that the experience suffices and places are left.
  NESTED_ENUM(Pick, int, Nothing, Some, Enough)

  struct Rules {
    /// How many materials can be given up at once. Each piece of an item counts.
    int maxCount = 0;
    /// What an event adds to the experience, in percent.
    int eventRate = 0;
    bool roundsUp = false;
    /// Cards of rank 0 are refused.
    bool needsRank = false;
    /// Other cards of the target's player raise the chance, and are marked.
    bool hasEqualPlayerBonus = false;
  };

  int realTotalCount() const;
  /// The experience that the materials give, with what a running event adds.
  int64_t totalPlayerExp() const;
  int64_t realTotalExp() const { return gathered + totalPlayerExp(); }
  bool isEnough() const { return realTotalExp() >= required; }
  bool isEmpty() const { return lstMatPlayers.empty() && lstSelectItems.empty(); }
  bool Has(int uniqueID) const;
  bool IsEqualPlayer(const PlayerBase& card) const;

  /// Says what keeps the card from being a material, apart from the room that is left.
  Refusal Check(const PlayerBase& card) const;
  /// Says why nothing more can be added. The material that crosses the requirement is still accepted.
  Refusal CheckRoom() const;
  /// Adds the card, or removes it if it is chosen already.
  Refusal Toggle(const Ptr<PlayerBase>& card);
  /// Adds the candidates in their order, and then takes out those that are not needed to reach the requirement.
  Pick AutoPick(const CardList& candidates, const MaterialFilter& filter);

  int GetSelectItemCount(int itemID) const;
  /// Chooses `wanted` pieces of an item, as if they were added one by one. If not all of them can be added, says why.
  Refusal SetItemCount(int itemID, int wanted);

  /// Removes materials that were locked, put into a roster or used up since they were chosen.
  void DropUnusable();
  void Clear();

  Rules rules;
  Ptr<PlayerBase> target;
  /// The target's experience: what it has, and what it needs in all.
  int64_t gathered = 0, required = 0;
  /// The chosen cards, in the order of choosing.
  CardList lstMatPlayers;
  Items lstSelectItems;

 private:
  /// Takes out cards that are not needed to reach the requirement, from the last one back to `first`. Cards that raise
  /// the chance stay.
  void PutBackNeedless(int first);
};
