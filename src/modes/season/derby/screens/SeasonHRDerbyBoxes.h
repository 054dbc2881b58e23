#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class HRDerbyRoundUIs;
class Label;
enum class UIEffectSound : int;

/// A popup with the derby's bracket, which tells its caller how it was closed.
class SeasonHRDerbyBracketBoxUI : public UIBase {
 protected:
  void Describe(Fields& f) override;
  void Apply(dgMsgInvoke onMsg, bool isAnim);
  void OnMessage(UIEffectSound sound, MsgID id);

 private:
  Ref<HRDerbyRoundUIs> uiRoundUIs;
  dgMsgInvoke onMessage;
};

/// Asks whether to bat now.
class SeasonHRDerbyStartBoxUI : public SeasonHRDerbyBracketBoxUI {
 public:
  static void Open(dgMsgInvoke onMsg);

  void Describe(Fields& f) override;
  bool Shuts() override;
};

/// Tells how far the user has come.
class SeasonHRDerbyResultBoxUI : public SeasonHRDerbyBracketBoxUI {
 public:
  static void Open(dgMsgInvoke onMsg, bool isAnim);

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  Ref<Label> label_result;
};
