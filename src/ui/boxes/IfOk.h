#pragma once

#include "ui/boxes/MessageTypes.h"

/// Returns a callback for a question: it calls `onOk` if the user says yes, and does nothing otherwise. For example
/// `.onMsg = IfOk({this, [this] { Buy(); }})`.
inline dgMsgInvoke IfOk(Callback<> onOk) {
  return [onOk = std::move(onOk)](MsgID id) {
    if (id == MsgID::Ok) onOk();
  };
}
