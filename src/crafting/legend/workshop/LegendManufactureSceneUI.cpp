/*
 * Shows the player's side and the recipe's side of the workshop, and hides the recipe once the
 * card is in its final state. It also watches for the timer running out and tells the scene
 * through `onCompleted`, which leads back to `Apply` with the new state.
 */
#include "crafting/legend/workshop/LegendManufactureSceneUI.h"

#include "crafting/legend/LegendManager.h"
#include "crafting/legend/workshop/LegendPlayerInfoUI.h"
#include "engine/scene/FieldList.h"
#include "ui/bars/MainTopUI.h"

TEMPLATE("Legend/LegendManufactureSceneUI", LegendManufactureSceneUI)

void LegendManufactureSceneUI::Describe(Fields& f) { FIELDS(playerInfoUI, materialUI); }

void LegendManufactureSceneUI::Apply(const Legend::MaterialInfo& material, const Legend::CardInfo& card) {
  // A card that can be made only once is still shown afterwards, but without its recipe.
  bool isOver = card.cardState == Legend::CardState::FinalComplete;
  playerInfoUI->Apply(card.legendUID);
  materialUI->SetActive(!isOver);
  isOver ? MainTopUI::SetGuideButton(false) : materialUI->Apply(material, card);
}

void LegendManufactureSceneUI::OnUpdate() {
  if (LegendManager::Inst().CompleteExpired()) onCompleted();
}
