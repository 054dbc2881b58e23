#pragma once

#include "economy/items/collection/CollectionData.h"

/// The user's collection book, kept in step with the cards that come and go.
// Partial: only what the login, the main menu and the card screens need.
class CollectionManager : public Singleton<CollectionManager> {
 public:
  /// Builds the book, with these themes rewarded already.
  void SettingInitCollection(const std::vector<int>& ceompleteIDs);
  void CheckingCardLogin(const std::vector<Ptr<PlayerBase>>& pBases);
  void CheckingCard(const Ptr<PlayerBase>& pBase);
  /// After the card has left the card manager; another copy takes its place.
  void CheckingDeleteCard(const Ptr<PlayerBase>& pBase);
  /// Whether a reward waits.
  bool GetNotice() const;

  std::map<int, CollectionData> CollectionList;

 private:
  std::span<CollectionData* const> ThemesOf(const Ptr<PlayerBase>& card) const;

  std::unordered_map<int, std::vector<CollectionData*>> themesByPlayer_;
};
