/*
 * Draws one recipe slot and reports taps on it. Apply copies the slot's data, chooses between a
 * card picture and the conditions, and then calls Refresh for the state's text and colour. Refresh
 * alone redoes only that last part from the copy, so a change to the slot itself needs another
 * Apply.
 */
#include "team/recipes/MaterialPlayerItemUI.h"

#include "app/sound/AppSound.h"
#include "cards/widgets/SmallCardItem.h"
#include "engine/scene/FieldList.h"
#include "team/recipes/PlayerMaterialConditionUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Material/MaterialPlayerItemUI", MaterialPlayerItemUI)

using CardType = PlayerMaterial::CardType;
using RegisterState = PlayerMaterial::RegisterState;

void MaterialPlayerItemUI::Describe(Fields& f) {
  FIELDS(smallCardUI, unit_playerMaterialUI, go_ConditionGroup, go_Notice, sprite_RegisterState, label_RegisterState);
  METHOD(OnClickMaterialCard);
}

void MaterialPlayerItemUI::Apply(const PlayerMaterial* material) {
  if (material) playerMaterial = *material;
  SetActive(material && material->cardType() != CardType::None);
  // Null and CardType::None both end here. After null, playerMaterial still holds the slot from
  // before.
  if (!isActive()) return;
  ApplyCardTypeUI();
  Refresh();
}

void MaterialPlayerItemUI::ApplyCardTypeUI() {
  // A slot that asks for a certain player shows his card even while it is empty; other slots show
  // their conditions until they are filled.
  bool showsCard = playerMaterial.bRegister() || playerMaterial.cardType() == CardType::FixEnchant;
  smallCardUI->SetActive(showsCard);
  go_ConditionGroup->SetActive(!showsCard);
  showsCard ? SetSmallCardUI() : unit_playerMaterialUI->Apply(playerMaterial);
}

void MaterialPlayerItemUI::SetSmallCardUI() {
  if (Ptr<PlayerBase> card = playerMaterial.BuildCard()) smallCardUI->Apply(card);
  smallCardUI->onClick = {this, [this](int) { OnClickMaterialCard(); }};
}

void MaterialPlayerItemUI::ApplyRegisterUI(RegisterState state) {
  // The state is the index into this table, so the rows must stay in the order of the
  // RegisterState values.
  const std::pair<int, UIColor> looks[] = {
      {940034, CustomColor::Color_09}, {940022, CustomColor::Color_16}, {940021, CustomColor::Color_20}};
  auto [text, color] = At(looks, state);
  UIUtil::SetLabel(label_RegisterState, StringId{text});
  UIUtil::SetColor(sprite_RegisterState, color);
  go_Notice->SetActive(state == RegisterState::Possible);
}

void MaterialPlayerItemUI::OnClickMaterialCard() {
  // A filled slot ignores taps, without a sound.
  if (playerMaterial.bRegister() || !onClickMaterialCard) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickMaterialCard(playerMaterial);
}
