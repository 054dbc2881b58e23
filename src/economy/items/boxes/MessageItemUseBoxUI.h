#pragma once

#include "cards/PlayerEnums.h"
#include "ui/boxes/MessageTypes.h"
#include "ui/boxes/PopupUI.h"
#include "ui/text/StringUIs.h"

class Sprite;

/// Asks whether to use up an item, or offers the shop if the user has too few. The box stays open after `Ok`: the
/// caller closes it once its request is done.
class MessageItemUseBoxUI : public PopupUI {
 public:
  static Ref<MessageItemUseBoxUI> Open(dgMsgInvoke onMsg, int useItemID, int itemCount, const Text& desc1String,
                                       const Text& desc2String);
  static Ref<MessageItemUseBoxUI> Open(dgMsgInvoke onMsg, int useItemID, int itemCount, const Text& desc1String,
                                       PlayStyle style);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  void OnOk() override;
  void OnClose() override;
  void SetItemInfo();
  void SetDescInfo();
  void SetPlayStyle();

 private:
  void Apply(dgMsgInvoke onMsg, int useItemID, int count, const Text& desc1);

  dgMsgInvoke onMessage;
  Unit::StringUIs uiStrings{3};
  Ref<Label> label_Desc1, label_Desc2, label_ItemUse, label_ItemInfo, label_PlayStyleTitle, label_PlayStyle;
  Ref<Object> go_PlayStyleGroup;
  Ref<Sprite> sprite_PlayStyle;
  int itemID = 0, itemCount = 0;
  std::string desc1String, desc2String;
  PlayStyle style = PlayStyle::None;
};
