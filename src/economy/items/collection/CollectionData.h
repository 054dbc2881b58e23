#pragma once

#include "economy/items/collection/CollectionListTBL.h"
#include "economy/items/collection/CollectionTBL.h"

class PlayerBase;

/// One player that a theme asks for, and the user's card that fills the place.
struct CollectionListItemData : CollectionListRow {
  bool IsActive = false;
  /// 0 where the place counts as filled without a card.
  int InvenCardUID = 0;
};

/// One theme of the user's collection book.
class CollectionData {
 public:
  CollectionData(int collectionID, bool isComplete);

  /// Fills every open place that the card is good enough for.
  void CheckingCollection2PB(const PlayerBase& pBase);
  /// Opens the places that the card filled; gives the player of the last one, or 0.
  int CancleCollection2IQID(int carduID);
  const std::vector<CollectionListItemData>& GetCardInfo() const { return componentList; }
  /// The filled places.
  int HaveCardCount2Collection() const;
  /// From 0 to 1.
  float progress() const {
    return componentList.empty() ? 0 : float(HaveCardCount2Collection()) / Count(componentList);
  }

  /// A player who can no longer be had counts as collected.
  static bool IsRetiredCardByCollectionPID(int playerID);

  int UniqueID;
  Ptr<const CollectionSeriesData> basicData;
  CollectionSeriesData::State State;
  std::vector<CollectionListItemData> componentList;

 private:
  void CheckingCollectionState();
};
