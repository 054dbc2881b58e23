#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class Label;
class Sprite;

/// What the message box can show besides its message. An amount of -1 is not shown.
struct MessageBoxExtras {
  int64_t nCash = -1, nGold = -1, nMileage = -1;
  /// The prices before a discount.
  int64_t nCashOrigin = -1, nGoldOrigin = -1, nMileageOrigin = -1;
  /// If this is set, the message is a pattern whose "{0}" counts down to this deadline.
  std::optional<ExpireTimer> timer;
  bool isPlayAni = true;
};

/// The one modal message box: `MessageBoxUI::Open({.msgType = MsgType::OkCancel, .msg = text, .onMsg = {this, ...}})`.
class MessageBoxUI : public UIBase {
 public:
  static inline Ref<MessageBoxUI> main;

  /// Opens the box. If another one is still open, that one is closed, with the answer that `Close` gives. But an alert
  /// whose OK does something is only covered, and comes back afterwards.
  static Ref<MessageBoxUI> Open(BoxMessage message, MessageBoxExtras extras = {});
  /// Calls `onOk` if the user says yes: `MessageBoxUI::Ask({.msg = kAskToBuy}, {this, [this] { Buy(); }})`.
  static Ref<MessageBoxUI> Ask(BoxMessage question, Callback<> onOk, MessageBoxExtras extras = {});
  /// Closes the box and the covered alerts. A box with one button answers `Ok`, one with two `Cancel`.
  static void Close();
  /// Says no to a question that is open; an alert stays.
  static void CancelQuestion();
  /// Removes the covered alerts without calling their callbacks.
  static void DropCovered();

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;

  void OnOk();
  void OnCancel();
  void Break();
  void Add_Event(const Text& strEvent);

 protected:
  struct Request {
    BoxMessage message;
    MessageBoxExtras extras;
  };

  void Show(Request request);

  Ref<ClipPlayer> animation;

 private:
  void AddCost(int64_t cost, int64_t origin, std::string_view sprite);
  Routine Countdown(std::string pattern, ExpireTimer timer);
  Request Hide();
  void Answer(MsgID id);

  Ref<Label> uiTitle, uiMessage;
  Ref<Sprite> uiOutLine;
  Ref<Object> grupCost, gridCost, group_Event, gridEvent, goOneBtn, goTwoBtn;

  std::optional<Request> shown_;
  std::vector<Request> covered_;
};
