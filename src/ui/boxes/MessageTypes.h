#pragma once

GAME_ENUM(MsgType, int, Ok, OkCancel)
GAME_ENUM(NotiType, int, Notification, Question, Alert)
GAME_ENUM(MsgID, int, None, Ok, Cancel)

/// Called with the user's answer to a message box.
using dgMsgInvoke = Callback<MsgID>;

/// What every kind of message box is asked to show. If a title or button text is empty, the usual one is shown.
struct BoxMessage {
  MsgType msgType = MsgType::Ok;
  NotiType notiType = NotiType::Notification;
  Text title, msg, ok, cancel;
  dgMsgInvoke onMsg;

  Text titleText() const { return title.empty() ? StringId{900958} : title; }
  Text okText() const { return ok.empty() ? StringId{900951} : ok; }
  Text cancelText() const { return cancel.empty() ? StringId{900952} : cancel; }
  /// The answer of a box that is closed without a button.
  MsgID breakAnswer() const { return msgType == MsgType::Ok ? MsgID::Ok : MsgID::Cancel; }
  Color outlineColor() const {
    if (notiType == NotiType::Question) return Color::Bytes(0, 255, 54);
    return notiType == NotiType::Alert ? Color::Bytes(255, 0, 0) : Color::Bytes(28, 101, 181);
  }
};
