#include "economy/items/roulette/select/RouletteItemListBoxUI.h"

#include "economy/items/ItemToolTip.h"
#include "economy/items/roulette/RouletteLook.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Roulette/RouletteItemListBox", RouletteItemListBoxUI)

void RouletteItemListBoxUI::OpenDialog(Roulette::eType type) {
  const Roulette::RouletteData* wheel = RouletteManager::Inst().GetRouletteData(type);
  auto box = MainUI::ActiveUI<RouletteItemListBoxUI>(UI::RouletteItemListBox, "Roulette/RouletteItemListBox");
  if (box && wheel) box->Apply(*wheel);
}

void RouletteItemListBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Title, prizes);
  METHOD(OnOk);
}

void RouletteItemListBoxUI::Apply(const Roulette::RouletteData& wheel) {
  UIUtil::SetLabel(label_Title, Roulette::TitleOf(wheel.type));
  for (int slot = 0; slot < Count(prizes); ++slot) {
    prizes[slot]->SetToolTip(&ItemToolTip::Inst());
    prizes[slot]->Apply(wheel.items[slot].itemUnit(), true);
  }
}
