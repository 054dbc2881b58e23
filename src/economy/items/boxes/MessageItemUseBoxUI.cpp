/*
 * Asks the user to confirm using up an item and shows how many they hold against how many are
 * needed. Both Open overloads store their own extra, a second text or a play style, and then call
 * Apply, which stores the rest and redraws. OnOk checks the count again: with enough items it
 * calls the handler, otherwise it hides the box and offers the shop. While registered with
 * RefreshUI, the box also redraws its count when the shop closes.
 */
#include "economy/items/boxes/MessageItemUseBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ImageUtility.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/draw/Atlas.h"
#include "engine/scene/FieldList.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"
#include "user/items/ItemManager.h"

using namespace Manage::Utility;

TEMPLATE("BoxUI/MessageItemUseBox", MessageItemUseBoxUI)

static constexpr std::string_view kItemUseBoxInfoRefresh = "ItemUseBoxInfo";

Ref<MessageItemUseBoxUI> MessageItemUseBoxUI::Open(dgMsgInvoke onMsg, int useItemID, int itemCount,
                                                   const Text& desc1String, const Text& desc2String) {
  auto box = MainUI::ActiveUI<MessageItemUseBoxUI>(UI::MessageItemUseBox, "BoxUI/MessageItemUseBox");
  if (!box) return {};
  // Set before Apply, which already draws the second text.
  box->desc2String = desc2String.str();
  box->Apply(std::move(onMsg), useItemID, itemCount, desc1String);
  return box;
}

Ref<MessageItemUseBoxUI> MessageItemUseBoxUI::Open(dgMsgInvoke onMsg, int useItemID, int itemCount,
                                                   const Text& desc1String, PlayStyle style) {
  auto box = MainUI::ActiveUI<MessageItemUseBoxUI>(UI::MessageItemUseBox, "BoxUI/MessageItemUseBox");
  if (!box) return {};
  // Set before Apply, because SetPlayStyle reads it there.
  box->style = style;
  box->Apply(std::move(onMsg), useItemID, itemCount, desc1String);
  return box;
}

void MessageItemUseBoxUI::Close() { MainUI::InactiveUI(UI::MessageItemUseBox); }

void MessageItemUseBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiStrings, label_Desc1, label_Desc2, label_ItemUse, label_ItemInfo, go_PlayStyleGroup, label_PlayStyleTitle,
         sprite_PlayStyle, label_PlayStyle);
  METHOD(OnOk);
}

void MessageItemUseBoxUI::Init() {
  constexpr StringId kCurrentStyle{925272}, kUseItem{911252}, kOk{900081}, kCancel{900082};
  // The index is the position in uiStrings: 0 for the use text, 1 for Ok and 2 for Cancel. The
  // field has room for three, so another text needs a larger size there.
  for (int index = 0; StringId text : {kUseItem, kOk, kCancel}) Unit::StringUIs::SetLabel(uiStrings, index++, text);
  UIUtil::SetLabel(label_PlayStyleTitle, kCurrentStyle);
  // The user may have bought the item in the shop, so the held count is read again. The
  // registration holds a pointer to this box; Clear must remove it under the same key.
  RefreshUI::Register(kItemUseBoxInfoRefresh, RefreshType::Shop_Close, {this, &MessageItemUseBoxUI::SetItemInfo});
}

void MessageItemUseBoxUI::Clear() {
  // Without this, a later refresh would still call SetItemInfo on this box.
  RefreshUI::Remove(kItemUseBoxInfoRefresh);
  onMessage = nullptr;
}

void MessageItemUseBoxUI::OnOk() {
  constexpr StringId kOfferItems{911253};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Reads the count at the time of the press, not the one on the label. Holding exactly itemCount
  // is enough. The handler is kept, because the box stays open and the user may press again.
  if (ItemManager::Inst().GetItemCount(itemID) >= itemCount) return onMessage(MsgID::Ok);
  // With too few items, the handler isn't called; the caller only sees the box close.
  SetActive(false);
  ShopPopUp::Offer(kOfferItems, GoodsCategory::Item);
}

// Closing hides the box without calling the handler, so a caller must not wait for Cancel.
void MessageItemUseBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
}

void MessageItemUseBoxUI::SetItemInfo() {
  constexpr StringId kUses{925273};
  int held = ItemManager::Inst().GetItemCount(itemID);
  // Colours the held number when it is too low. Holding 3 of 5 gives "[F96767]3[-][E6E6E6] / 5",
  // and holding 5 of 5 gives plain "5 / 5".
  std::string heldText = Format(held < itemCount ? "[F96767]{0}[-][E6E6E6]" : "{0}", held);
  UIUtil::SetLabel(label_ItemInfo, Format("{0} / {1}", heldText, itemCount));
  UIUtil::SetLabel(label_ItemUse, GetStringFormat(kUses, GetItemName(itemID, 0)));
}

void MessageItemUseBoxUI::SetDescInfo() {
  UIUtil::SetLabel(label_Desc1, desc1String);
  // The second text is optional; its label is hidden when there is none.
  UIUtil::SetActive(UIUtil::SetLabel(label_Desc2, desc2String), !desc2String.empty());
}

void MessageItemUseBoxUI::SetPlayStyle() {
  UIUtil::SetActive(go_PlayStyleGroup, style != PlayStyle::None);
  // There is no style to name or draw, and the group is already hidden.
  if (style == PlayStyle::None) return;
  // The atlas must be there before the sprite is chosen by name. One that is already set is kept.
  if (sprite_PlayStyle && !sprite_PlayStyle->atlas) sprite_PlayStyle->atlas = AppAtlas::Utility::GetCardCommonAtlas();
  UIUtil::SetSprite(sprite_PlayStyle, GetPlayStyleBGName(style, UnitEnum::Size::Large));
  UIUtil::SetLabel(label_PlayStyle, GetPlayStyle(style));
}

void MessageItemUseBoxUI::Apply(dgMsgInvoke onMsg, int useItemID, int count, const Text& desc1) {
  // The fields come first, because the three methods below read them and take no arguments.
  onMessage = std::move(onMsg);
  itemID = useItemID;
  itemCount = count;
  desc1String = desc1.str();
  SetItemInfo();
  SetDescInfo();
  SetPlayStyle();
}
