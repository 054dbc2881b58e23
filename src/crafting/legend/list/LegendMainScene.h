#pragma once

#include "crafting/scene/LegendSubScene.h"

class LegendMainSceneUI;
namespace Legend {
enum class CType : int;
}

/// The cards that can be crafted.
class LegendMainScene : public LegendSubScene {
 public:
  explicit LegendMainScene(LegendScene& scene) : LegendSubScene(scene, Type::Main) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Apply();

 private:
  /// Asks how far the user has come with the cards of that type; the answer fills the list.
  void OnSelectType(Legend::CType type);
  void OnClickLegendCard(int legendUID);

  Ref<LegendMainSceneUI> ui;
};
