#pragma once

#include "ui/boxes/MessageTypes.h"

/// The reactions to confirmation boxes that many screens open.
namespace Manage::App::CallBackMsg {

void OnExtendPlayerInven(MsgID id);
void OnChangeDiaShopScene(MsgID id);
/// Restarts the game to download new content, or quits it if the user refuses.
void OnCheckCDNDownLoad(MsgID id);

}  // namespace Manage::App::CallBackMsg
