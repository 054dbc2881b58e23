#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
class TouchArea;
struct ItemTBLData;

namespace Unit {

/// An item's picture with the small marks on it, such as the grade of a piece of equipment.
class ItemIconUI : public UIBase {
 public:
  static constexpr int OPTION_TOP = 0, OPTION_BOTTOM = 1, OPTION_EQUIP = 2, MAX = 3;

  /// One mark; a text "0" counts as empty.
  struct Option {
    void Describe(Fields& f);
    void SetActive(bool active) const;
    void Apply(std::string_view bg, std::string_view optionType, std::string_view value) const;
    void ApplyEquip(std::string_view bg, std::string_view optionType, std::string_view value) const;

    Ref<Object> root;
    Ref<Sprite> sprite_BG;
    Ref<Label> label_Type, label_Value;
  };

  void Describe(Fields& f) override;

  void Apply(int itemID, bool optionEnable);
  void Apply(const ItemTBLData* tblData, bool optionEnable);
  void Apply_Texture(int itemID);
  void SetCollider(bool enable);

  // Called when the icon is pressed, released and clicked.
  void OnActive() { onActive(goTipRoot ? goTipRoot : Ref<Object>(object())); }
  void OnBreak() { onBreak(); }
  void OnClickItem() { onClick(); }

  /// Called with the object beside which a tool tip should appear.
  Callback<Ref<Object>> onActive;
  Callback<> onBreak, onClick;

 private:
  Ref<Picture> texture_Icon;
  std::array<Option, MAX> option;
  Ref<Object> goTipRoot;
  Ref<TouchArea> collider;
};

}  // namespace Unit
