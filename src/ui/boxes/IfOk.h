#pragma once

#include "ui/boxes/MessageTypes.h"

/// The answer to a question of which only a yes matters: `.onMsg = IfOk({this, [this] { Buy(); }})`.
inline dgMsgInvoke IfOk(Callback<> onOk) {
  return [onOk = std::move(onOk)](MsgID id) {
    if (id == MsgID::Ok) onOk();
  };
}
