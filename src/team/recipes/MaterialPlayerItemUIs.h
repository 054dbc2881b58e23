#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class PlayerMaterial;
class ScrollView;

/// The player slots of a recipe, in a row that scrolls.
class MaterialPlayerItemUIs : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Clear() override;

  void Apply(const Callback<const PlayerMaterial&>& action, const std::vector<PlayerMaterial>& lstPlayers);

 private:
  Ref<Object> go_PlayerItemPrefab;
  Ref<ScrollView> scrollView;
  Ref<GameObjectPool> goPool;
};
