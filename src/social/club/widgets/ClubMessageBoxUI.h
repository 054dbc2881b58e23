#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class Label;

/// A question in the club's own frame.
class ClubMessageBoxUI : public UIBase {
 public:
  /// Always shows two buttons; without texts of their own they say OK and Cancel. The back key closes the box without
  /// an answer.
  static Ref<ClubMessageBoxUI> Open(const BoxMessage& message);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnClickAction() { Answer(MsgID::Ok); }
  void OnClickClose() { Answer(MsgID::Cancel); }

 private:
  void Apply(const BoxMessage& message);
  void Answer(MsgID id);

  Ref<Label> label_Desc;
  Ref<ClubBoxBaseFrameUI> uiFrame;
  dgMsgInvoke onAction;
};
