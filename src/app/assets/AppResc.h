#pragma once

#include "engine/layout/Template.h"

class BackCardItem;
class DualCardItem;
class FrontCardItem;
class SmallCardItem;
class StaffBackCardUI;
class StaffDualCardUI;
class StaffFrontCardUI;
class StaffSmallCardUI;
namespace Unit {
class ItemIconUI;
class ItemToolTipUI;
class ItemUnitUI;
}  // namespace Unit

/// The built-in templates that many screens copy: `Instantiate(AppResc::uiItemIcon64(), parent)`.
namespace AppResc {

/// Calling it gives the template, which is loaded on first use; empty if the template is missing.
template <class T>
struct Prefab {
  Ref<T> operator()() const { return LoadTemplate<T>(path); }
  const char* path;
};

constexpr Prefab<Unit::ItemIconUI> uiItemIcon42{"Item/ItemIconUI_42"};
constexpr Prefab<Unit::ItemIconUI> uiItemIcon64{"Item/ItemIconUI_64"};
constexpr Prefab<Unit::ItemIconUI> uiItemIcon128{"Item/ItemIconUI_128"};
constexpr Prefab<Unit::ItemIconUI> uiItemIconCMK64{"Item/ItemIconUI_CMK64"};
constexpr Prefab<Unit::ItemIconUI> uiItemIconCMK128{"Item/ItemIconUI_CMK128"};
constexpr Prefab<Unit::ItemToolTipUI> uiItemToolTip{"Item/ItemToolTipUI"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit36RS{"Item/ItemUnitUI_36RS"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit42R{"Item/ItemUnitUI_42R"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit64R{"Item/ItemUnitUI_64R"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit128P{"Item/ItemUnitUI_128P"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit128E{"Item/ItemUnitUI_128E"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit64EQ{"Item/ItemUnitUI_64EQ"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit128EQ{"Item/ItemUnitUI_128EQ"};
constexpr Prefab<Unit::ItemUnitUI> uiItemUnit128LabelEmpty{"Item/ItemUnitUI_128LabelEmpty"};

constexpr Prefab<SmallCardItem> smallCardPrefab{"PlayerCard/SmallCard"};
constexpr Prefab<FrontCardItem> frontCardItem{"PlayerCard/FrontCard"};
constexpr Prefab<BackCardItem> backCardItem{"PlayerCard/BackCard"};
constexpr Prefab<DualCardItem> dualCardItem{"PlayerCard/DualCardItem"};
constexpr Prefab<StaffSmallCardUI> staffSmallCardPrefab{"PlayerCard/SmallCard_Staff"};
constexpr Prefab<StaffFrontCardUI> staffFrontCardPrefab{"PlayerCard/FrontCard_Staff"};
constexpr Prefab<StaffBackCardUI> staffBackCardPrefab{"PlayerCard/BackCard_Staff"};
constexpr Prefab<StaffDualCardUI> staffDualCardPrefab{"PlayerCard/DualCard_Staff"};

}  // namespace AppResc
