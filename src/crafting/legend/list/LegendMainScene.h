#pragma once

#include "crafting/scene/LegendSubScene.h"

class LegendMainSceneUI;
namespace Legend {
enum class CType : int;
}

/// The page that lists the craftable cards: legend cards or top cards.
class LegendMainScene : public LegendSubScene {
 public:
  explicit LegendMainScene(LegendScene& scene) : LegendSubScene(scene, Type::Main) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Apply();

 private:
  /// Asks the server for the state of all cards of that type; the answer fills the list.
  void OnSelectType(Legend::CType type);
  void OnClickLegendCard(int legendUID);

  Ref<LegendMainSceneUI> ui;
};
