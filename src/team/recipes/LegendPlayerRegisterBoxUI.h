#pragma once

#include "cards/recipes/PlayerMaterial.h"
#include "ui/boxes/PopupUI.h"

class FrontCardItem;
class Label;
class LegendPossibleRegisterGroupUI;
class MaterialPlayerConditionRegisterUI;

/// Lets the user choose the card for a player slot of a recipe, or shows what the slot needs if they have no such card.
class LegendPlayerRegisterBoxUI : public PopupUI {
 public:
  /// `onClickRegister` gets the slot with the chosen card in its `playerUID`.
  static void Open(const PlayerMaterial& material, Callback<const PlayerMaterial&> onClickRegister);

  void Describe(Fields& f) override;
  void Init() override;

  void OnClickRegister(int playerUID);
  void OnClickGetPlayer();
  void OnClickGoTeamManagement();

 private:
  /// Shows the card of the player whom the slot asks for, if it asks for a certain one.
  struct FixRegisterUI {
    void Describe(Fields& f);

    Ref<Object> go_FixRegsterGroup;
    Ref<FrontCardItem> frontCardUI;
    Ref<Label> label_Desc;
  };

  void Apply(const PlayerMaterial& material);
  /// True if the slot asks for a player whom the market doesn't sell.
  bool isUntradeable() const;
  bool isFixed() const { return playerMaterial.cardType() == PlayerMaterial::CardType::FixEnchant; }

  Callback<const PlayerMaterial&> onClickRegister;
  PlayerMaterial playerMaterial;
  Ref<LegendPossibleRegisterGroupUI> registerPossibleGroupUI;
  FixRegisterUI fixRegisterUI;
  Ref<MaterialPlayerConditionRegisterUI> conditionRegisterUI;
  Ref<Object> go_ButtonGetPlayer;
  Ref<Label> label_ButtonName;
};
