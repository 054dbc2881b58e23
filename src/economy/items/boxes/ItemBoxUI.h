#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Label;
struct PlayerData;

/// The cell templates of the item boxes.
GAME_ENUM(ITEM_BOX_OBJECT, int, player, item, Max)

/// The base of the message boxes that show items. It shows the texts and one or two buttons, and reports which button
/// the user presses.
class ItemBoxUI : public UIBase {
 public:
  /// The item icons that stand for a player card and for a staff card.
  static constexpr std::string_view playerIcon = "Item40600001", staffIcon = "Item40600008";

  static std::string PlayerCardName(const PlayerData& player, int64_t enchant, int rank, bool isAwakening);
  static std::string StaffCardName(std::string_view shortName, int grade);

  void Describe(Fields& f) override;
  void Clear() override { onMessage = nullptr; }
  bool Shuts() override;

  void OnClick_Ok();
  void OnClick_Cancel();
  /// Handles the back key: answers `Ok` if the box has one button, and `Cancel` if it has two.
  void OnBreak();
  /// Hides the box before it answers, because the answer may open it again.
  virtual void OnMessage(MsgID msgID);

 protected:
  /// Replaces a message that is still open; whoever opened that one gets no answer.
  void Apply(const BoxMessage& message);

  /// A new copy of one of the two templates.
  static Ref<Object> MakeCell(ITEM_BOX_OBJECT type, std::string_view playerPath, std::string_view itemPath);

 private:
  dgMsgInvoke onMessage;
  Ref<Label> label_Title, label_Message;
  Ref<Object> OneBtn, TwoBtn;
};
