#include "economy/items/ItemToolTip.h"

#include "app/assets/AppResc.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/StatUtility.h"
#include "economy/items/ItemToolTipUI.h"
#include "ui/screens/MainUI.h"
#include "user/items/ItemTBL.h"

using namespace Manage::Utility;

namespace {

std::string PieceText(int playerID) {
  constexpr StringId kPieceOf{900078};
  const PlayerData* player = PlayerTBL::GetData(playerID);
  if (!player) return "-";
  return GetStringFormat(kPieceOf, GetKindNameKor(player->kind), Card::Utility::GetPlayerYearAndName(player));
}

std::string EquipText(const PlayerEquipData& equip, const std::string& heading) {
  constexpr StringId kStatRaised{900073};
  // The text with this id is only a heading. The texts with the next three ids have one, two and three lines below it.
  constexpr int kHeading = 900074;
  std::array<std::string, 3> lines{"-", "-", "-"};
  int count = 0;
  for (const AddStatData& bonus : equip.addStat) {
    if (!bonus.isValid() || count == Count(lines)) continue;
    lines[count++] = GetStringFormat(kStatRaised, GetAddStatName(bonus.statType), bonus.statValue);
  }
  return GetStringFormat(kHeading + count, heading, lines[0], lines[1], lines[2]);
}

}  // namespace

std::string ItemToolTip::GetItemToolTip(const ItemUnit& item) {
  constexpr StringId kValueAndName{900071}, kNameAndCount{900072};
  const ItemTBLData* row = ItemTBL::GetData(item.itemID);
  if (!row) return "--NONE--";
  // For pieces of a player, the count holds the player's id.
  if (row->effectCategory() == ITEM_EFFECT_CATEGORY::PlayerPiece) return PieceText(static_cast<int>(item.itemCount));

  bool isMoney = row->filter() >= ITEM_FILTER::GameMoney && row->filter() <= ITEM_FILTER::Mileage;
  std::string text = row->GetItemName();
  if (item.isValid())
    text = GetStringFormat(isMoney ? kValueAndName : kNameAndCount, text, GetMoneyText(item.itemCount));
  const PlayerEquipData* equip =
      row->filter() == ITEM_FILTER::Equip ? EquipListTBL::GetData(row->itemEffectValue) : nullptr;
  return equip ? EquipText(*equip, text) : text;
}

void ItemToolTip::Show(const ItemUnit& item, const Ref<Object>& go, float showTime) {
  Show(GetItemToolTip(item), go, showTime);
}

void ItemToolTip::Show(StringId stringID, const Ref<Object>& go, float showTime) {
  if (stringID.value != -1) Show(GetString(stringID), go, showTime);
}

void ItemToolTip::Show(std::string_view strString, const Ref<Object>& go, float) {
  if (strString.empty()) return;
  auto box = MainUI::ActiveUI<Unit::ItemToolTipUI>(UI::ItemToolTip, AppResc::uiItemToolTip.path, /*active*/ true,
                                                   /*staticUI*/ true);
  if (box) box->Show(strString, go);
}

void ItemToolTip::Hide() {
  if (auto box = MainUI::GetUI<Unit::ItemToolTipUI>(UI::ItemToolTip)) box->Hide();
}
