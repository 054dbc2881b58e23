#pragma once

#include "economy/items/boxes/ItemBoxUI.h"
#include "economy/items/widgets/ItemUnitUX.h"

namespace Unit {
class ItemSlotUI;
}

/// A message with one large reward: an item, a player card or a staff card.
class MessageItemBoxExUI : public ItemBoxUI {
 public:
  NESTED_ENUM(TYPE, int, Player, Item)

  static Ref<MessageItemBoxExUI> OpenDialog(int itemId, int64_t itemcount, const BoxMessage& message);
  static Ref<MessageItemBoxExUI> OpenDialog(int itemId, int64_t itemcount, bool isOnlyName, const BoxMessage& message);
  static Ref<MessageItemBoxExUI> OpenDialog(int playerID, int64_t playerEnchant, int playerRank, bool isAwakening,
                                            const BoxMessage& message);
  /// Shows a staff card. This isn't another `OpenDialog`, because its parameters could also be an item id and a count.
  static Ref<MessageItemBoxExUI> OpenStaffDialog(int staffID, uint8_t staffRank, const BoxMessage& message);
  /// Hides the box without an answer.
  static Ref<MessageItemBoxExUI> Close();
  static Ref<Object> GetItemObj(ITEM_BOX_OBJECT type);

  void Describe(Fields& f) override;
  void OnClose() { SetActive(false); }

 private:
  struct RewardItemBoxUI {
    void SetActive(bool active) const;

    Ref<Object> itemRoot;
  };
  struct RewardItemBoxUI_Player : RewardItemBoxUI {
    void Describe(Fields& f);
    void Apply(std::string_view icon, const Text& name);

    Ref<Unit::ItemSlotUI> itemUI;
  };
  struct RewardItemBox_Item : RewardItemBoxUI {
    void Describe(Fields& f);
    void Apply(int itemId, int64_t itemcount, bool isOnlyName);

    Unit::ItemUnitUX uiItemUnit;
    Ref<Label> label_ItemName;
  };

  static Ref<MessageItemBoxExUI> Open(TYPE type, const BoxMessage& message);

  RewardItemBox_Item reward_Item;
  RewardItemBoxUI_Player reward_Player;
};
