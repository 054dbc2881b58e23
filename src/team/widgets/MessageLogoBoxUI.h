#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;

/// A question about a team, with its emblem, name and colour; always with two buttons.
class MessageLogoBoxUI : public UIBase {
 public:
  /// If a question is still open, it is answered with `Cancel`.
  static Ref<MessageLogoBoxUI> Open(int teamID, const BoxMessage& message);

  void Describe(Fields& f) override;
  bool Shuts() override;

  void OnOk();
  void OnCancel();
  void Break() { OnBreak(); }
  void OnBreak() { OnMessage(MsgID::Cancel); }
  void OnMessage(MsgID msgID);

 private:
  void Apply(int teamID, const BoxMessage& message);

  dgMsgInvoke onMessage;
  Ref<Label> uiTitle, uiMessage, labelok, labelcancel, label_teamName;
  Ref<Picture> texture_logo;
  Ref<Sprite> sprite_Teamcolor;
};
