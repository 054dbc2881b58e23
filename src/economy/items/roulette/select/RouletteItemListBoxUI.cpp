#include "economy/items/roulette/select/RouletteItemListBoxUI.h"

#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Roulette/RouletteItemListBox", RouletteItemListBoxUI)

void RouletteItemListBoxUI::OpenDialog(Roulette::eType type) {
  const Roulette::RouletteData* wheel = RouletteManager::Inst().GetRouletteData(type);
  auto box = MainUI::ActiveUI<RouletteItemListBoxUI>(UI::RouletteItemListBox, "Roulette/RouletteItemListBox");
  if (box && wheel) box->Apply(*wheel);
}

void RouletteItemListBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(boxFrameUI, prizes);
  METHOD(OnOk);
}

void RouletteItemListBoxUI::Apply(const Roulette::RouletteData& wheel) {
  constexpr StringId kGoldPrizes{936111}, kDiamondPrizes{936117};
  boxFrameUI->SetTitleString(wheel.type == Roulette::eType::CASH ? kDiamondPrizes : kGoldPrizes);
  for (int slot = 0; slot < Count(prizes); ++slot) {
    prizes[slot]->SetToolTip(&ItemToolTip::Inst());
    prizes[slot]->Apply(wheel.items[slot].itemUnit(), true);
  }
}
