#pragma once

#include "crafting/scene/LegendSubScene.h"

class LegendManufactureSceneUI;
class PlayerMaterial;
namespace Legend {
struct CardInfo;
struct MaterialInfo;
}  // namespace Legend

/// The workshop: the page on which the user crafts the card that they have chosen from the list.
class LegendManufactureScene : public LegendSubScene {
 public:
  explicit LegendManufactureScene(LegendScene& scene) : LegendSubScene(scene, Type::Manufacture) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Apply();

 private:
  const Legend::MaterialInfo* material() const;
  const Legend::CardInfo* card() const;

  void OnClickMaterialCard(const PlayerMaterial& slot);
  void OnClickRegister(const PlayerMaterial& slot);
  void OnClickManufacture();
  void OnClickFinishNow();
  void OnClickAD();

  /// Makes the card. If that would spend a trophy that was harder to win than the one in the recipe, the user is asked
  /// first.
  void AskForTrophy();
  void Manufacture();
  void Collect();

  Ref<LegendManufactureSceneUI> ui;
};
