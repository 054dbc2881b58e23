#pragma once

#include "cards/collection/CollectionManager.h"
#include "social/missions/scene/MissionSubScene.h"

class CollectionUI;

/// The collection book, a sub-scene of the missions. For each club and each league it has themes: lists of players
/// whose cards the user collects for a reward.
class Collection : public MissionSubScene {
 public:
  /// The two leagues, as bits.
  NESTED_ENUM(LeagueOption, int, EL = 1, WL)

  explicit Collection(MissionScene& scene) : MissionSubScene(scene, Type::Collection) {}

  void Enter() override;
  void Exit() override;
  /// Redraws the book after the user has received a reward.
  void Refresh();

  /// Puts the groups of the leagues first, then that of the user's club, then the other clubs. Leaves out the leagues
  /// that aren't in `leagues`, and their clubs.
  static std::vector<CollectionGroup> Order(std::vector<CollectionGroup> groups, int leagues, int teamNo);

 private:
  void Apply();
  void FilterAction(LeagueOption type);

  int FilterType = 0b11;
  Ref<CollectionUI> ui;
};
