#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Label;
struct PlayerData;

/// The cell templates of the item boxes.
GAME_ENUM(ITEM_BOX_OBJECT, int, player, item, Max)

/// What the message boxes with items share: the texts, one or two buttons, and the answer.
class ItemBoxUI : public UIBase {
 public:
  /// The icons that stand for a card.
  static constexpr std::string_view playerIcon = "Item40600001", staffIcon = "Item40600008";

  static std::string PlayerCardName(const PlayerData& player, int64_t enchant, int rank, bool isAwakening);
  static std::string StaffCardName(std::string_view shortName, int grade);

  void Describe(Fields& f) override;
  void Clear() override { onMessage = nullptr; }
  bool Shuts() override;

  void OnClick_Ok();
  void OnClick_Cancel();
  /// Answers `Ok` for one button, `Cancel` for two.
  void OnBreak();
  /// Hides the box, then answers; the answer may open it again.
  virtual void OnMessage(MsgID msgID);

 protected:
  /// A request that still waits is dropped without an answer.
  void Apply(const BoxMessage& message);

  /// A new copy of one of the two templates.
  static Ref<Object> MakeCell(ITEM_BOX_OBJECT type, std::string_view playerPath, std::string_view itemPath);

 private:
  dgMsgInvoke onMessage;
  Ref<Label> label_Title, label_Message;
  Ref<Object> OneBtn, TwoBtn;
};
