#pragma once

#include "economy/items/collection/CollectionData.h"

/// Themes that belong together, in the order in which they are listed; never empty.
using CollectionGroup = std::vector<const CollectionData*>;

/// The user's collection book, kept in step with the cards that come and go.
class CollectionManager : public Singleton<CollectionManager> {
 public:
  /// Builds the book, with these themes rewarded already.
  void SettingInitCollection(const std::vector<int>& ceompleteIDs);
  void CheckingCardLogin(const std::vector<Ptr<PlayerBase>>& pBases);
  void CheckingCard(const Ptr<PlayerBase>& pBase);
  /// Checks all cards anew: they grow and lose levels without a word to the book.
  void CheckingCardLineup();
  /// After the card has left the card manager; another copy takes its place.
  void CheckingDeleteCard(const Ptr<PlayerBase>& pBase);
  /// Whether a reward waits.
  bool GetNotice() const;

  /// Null for no theme.
  CollectionData* GetMyCollectionInfo(int collectionID);
  void SettingRewardCollection(int collectionID);
  /// The themes of each club or league. Those with a reward that waits come first, then those that are nearest to it.
  std::vector<CollectionGroup> GetMyCollectionIDList2Group() const;

  std::map<int, CollectionData> CollectionList;

 private:
  std::span<CollectionData* const> ThemesOf(const Ptr<PlayerBase>& card) const;

  std::unordered_map<int, std::vector<CollectionData*>> themesByPlayer_;
};
