#pragma once

#include "social/missions/collection/Collection.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class Label;
class Picture;
class ProgressBar;
class ScrollView;
class Sprite;
class Toggle;

/// Lists the clubs and leagues of the collection book, and the themes of the chosen one. A theme names players whose
/// cards the user collects for a reward.
class CollectionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Lists the groups; the chosen one stays chosen if it is still among them.
  void Apply(std::vector<CollectionGroup> newGroups);

  Callback<Collection::LeagueOption> filterAction;
  Callback<const CollectionData&> SelectThemaAction;

 private:
  void OnSelectGroup(int groupNo);
  void ShowGroup(const CollectionGroup& group);
  void OnEL() { Switch(toggle_EL, toggle_WL, Collection::LeagueOption::EL); }
  void OnWL() { Switch(toggle_WL, toggle_EL, Collection::LeagueOption::WL); }
  void Switch(const Ref<Toggle>& league, const Ref<Toggle>& other, Collection::LeagueOption option);

  Ref<ScrollView> groupScroll, themaScroll;
  /// Chooses which of the two leagues are listed; hidden in editions of the game that have only one.
  Ref<Object> toggle_league;
  Ref<Object> groupTemplate, themaTemplate;
  Ref<GameObjectPool> groupPool, themaPool;
  Ref<Toggle> toggle_EL, toggle_WL;
  // These describe the chosen group.
  Ref<Label> label_GroupName, label_GroupCards;
  Ref<ProgressBar> pb_GroupCards;
  Ref<Sprite> sprite_GroupColor;
  std::vector<Ref<Picture>> groupLogos;
  std::vector<CollectionGroup> groups;
  int chosenGroup = 0;
};
