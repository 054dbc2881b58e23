#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class Picture;
class Sprite;

namespace Unit {

/// An icon and a name, of an item or of anything else.
class ItemSlotUI : public UIBase {
 public:
  /// Calls `Apply` of the slot that is on or below `root`, and adds a slot to `root` if there is none. False if `root`
  /// is null.
  template <class... Args>
  static bool ApplyItem(const Ref<Object>& root, const Args&... args) {
    Ref<ItemSlotUI> slot = Of(root);
    if (slot) slot->Apply(args...);
    return static_cast<bool>(slot);
  }
  template <class... Args>
  static bool ApplyItem(const Ref<Component>& root, const Args&... args) {
    return root && ApplyItem(Ref<Object>(root->object()), args...);
  }

  void Describe(Fields& f) override;
  void FindUIs();

  void Apply(int uID, int64_t count, bool bNameMark, bool bShowBG);
  void Apply(const ItemUnitEx& item, bool bNameMark, bool bShowBG);
  void Apply(std::string_view szIcon, const Text& szName, bool bShowBG);

 private:
  static Ref<ItemSlotUI> Of(const Ref<Object>& root);

  Ref<Label> label_Name;
  Ref<Picture> texture_Icon;
  Ref<Sprite> spriteBG;
};

}  // namespace Unit
