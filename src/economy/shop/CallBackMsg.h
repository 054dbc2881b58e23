#pragma once

#include "ui/boxes/MessageTypes.h"

/// The answers to confirmation boxes that many screens open.
namespace Manage::App::CallBackMsg {

void OnExtendPlayerInven(MsgID id);
void OnChangeDiaShopScene(MsgID id);
/// Starts over to download new content; a refusal quits.
void OnCheckCDNDownLoad(MsgID id);

}  // namespace Manage::App::CallBackMsg
