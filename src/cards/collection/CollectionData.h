#pragma once

#include "cards/collection/CollectionListTBL.h"
#include "cards/collection/CollectionTBL.h"

class PlayerBase;

/// A place in a theme of the collection book: a player, and the user's card that fills it. The user gets a reward once
/// all places of the theme are filled.
struct CollectionListItemData : CollectionListRow {
  bool IsActive = false;
  /// 0 if no card fills the place. It still counts as filled if the theme is complete, or if the player is retired.
  int InvenCardUID = 0;
};

/// One theme of the user's collection book.
class CollectionData {
 public:
  CollectionData(int collectionID, bool isComplete);

  /// Fills every open place for which the card is good enough.
  void CheckingCollection2PB(const PlayerBase& pBase);
  /// Empties the places that the card has filled. Returns the player id of the last such place, or 0 if there is none.
  int CancleCollection2IQID(int carduID);
  const std::vector<CollectionListItemData>& GetCardInfo() const { return componentList; }
  /// How many places are filled.
  int HaveCardCount2Collection() const;
  /// The share of filled places, from 0 to 1.
  float progress() const {
    return componentList.empty() ? 0 : float(HaveCardCount2Collection()) / Count(componentList);
  }

  /// True for a player whose cards can't be obtained any more; his place counts as filled.
  static bool IsRetiredCardByCollectionPID(int playerID);

  int UniqueID;
  Ptr<const CollectionSeriesData> basicData;
  CollectionSeriesData::State State;
  std::vector<CollectionListItemData> componentList;

 private:
  void CheckingCollectionState();
};
