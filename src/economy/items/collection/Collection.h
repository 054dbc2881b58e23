#pragma once

#include "economy/items/collection/CollectionManager.h"
#include "social/missions/scene/MissionSubScene.h"

class CollectionUI;

/// The collection book as a place of the mission scene.
class Collection : public MissionSubScene {
 public:
  /// The two leagues, as bits.
  NESTED_ENUM(LeagueOption, int, EL = 1, WL)

  explicit Collection(MissionScene& scene) : MissionSubScene(scene, Type::Collection) {}

  void Enter() override;
  void Exit() override;
  /// After a reward.
  void Refresh();

  /// The leagues first, then the user's club, then the others; those of leagues that are not shown are left out.
  static std::vector<CollectionGroup> Order(std::vector<CollectionGroup> groups, int leagues, int teamNo);

 private:
  void Apply();
  void FilterAction(LeagueOption type);

  int FilterType = 0b11;
  Ref<CollectionUI> ui;
};
