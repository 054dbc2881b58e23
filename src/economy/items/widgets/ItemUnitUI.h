#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class Sprite;

namespace Unit {

class ItemIconUI;

/// An item cell: icon, name, count and perhaps badges. It only reacts to touches if it has a tool tip, usually
/// `&ItemToolTip::Inst()`.
class ItemUnitUI : public UIBase {
 public:
  struct Viewer {
    void Describe(Fields& f);

    /// Shows the count without the name.
    bool isOnlyValue = false;
    bool isActiveBG = false;
    /// How many seconds the tool tip should show; below 0, it stays until it is hidden.
    float tipShowTime = 0;
  };

  /// Explains the item of a pressed cell. It must outlive all cells that have it.
  class ToolTip {
   public:
    virtual void Show(const ItemUnit& item, const Ref<Object>& go, float showTime) = 0;
    virtual void Show(StringId stringID, const Ref<Object>& go, float showTime) = 0;
    virtual void Hide() = 0;

   protected:
    ~ToolTip() = default;
  };

  /// Finds the cell on or below `root`, and shows or hides it; if there is none, `root` becomes one.
  static Ref<ItemUnitUI> Active(const Ref<Object>& root, bool active);
  // These find the cell in the same way, and fill it without badges.
  static Ref<ItemUnitUI> Apply(const Ref<Object>& goParent, const ItemUnit& item, Callback<> onClick = {});
  static Ref<ItemUnitUI> Apply(const Ref<Object>& goParent, const ItemUnit& item, Viewer viewer, ToolTip* tooltip,
                               Callback<> onClick = {});
  static Ref<ItemUnitUI> Apply(const Ref<Object>& goParent, const ItemUnit& item, Viewer viewer, const UIResc& icon,
                               ToolTip* tooltip, Callback<> onClick = {});

  /// In layouts, `item_IconPrefab` is the path of the icon's template.
  void Describe(Fields& f) override;

  void Apply(const ItemUnit& item, bool enableOption, int subValue = 0);
  void FindUIs();
  void SetViewer(Viewer viewer) { item_Viewer = viewer; }
  void SetToolTip(ToolTip* tooltip, bool isForce = false);
  /// Sets the icon's template. An icon that already exists stays, unless `isReload`.
  void SetItemIconPrefab(const UIResc& resc, bool isReload);
  // These two only change what the tool tip says.
  void SetTrophyUID(int value) { trophyUID = value; }
  void SetItemUnit(const ItemUnit& itemUnit) { item_Unit = itemUnit; }
  int itemUID() const { return item_Unit.itemID; }
  void SetStringColor(Color color);
  void ActiveName(bool bActive);

  void OnShowToolTip(const Ref<Object>& goTipRoot);
  void OnHideToolTip();
  void OnClickItem() { onClick(); }

  Callback<> onClick;

 protected:
  void OnCreate() override { InitItemIcon(); }

 private:
  void InitItemIcon();

  Ref<Object> root_ItemIcon;
  Ref<ItemIconUI> unit_ItemIcon;
  Ref<Label> label_ItemName;
  Ref<Sprite> sprite_Backgroud;
  UIResc item_IconPrefab;
  Viewer item_Viewer;
  ToolTip* item_ToolTip = nullptr;
  ItemUnit item_Unit;
  int trophyUID = 0;
};

}  // namespace Unit
