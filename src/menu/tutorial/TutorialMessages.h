#pragma once

#include "net/Result.h"

class PacketRead;

// The messages about the tutorials that the user has completed, and about the guides that they have read: the pages
// that explain a screen.
namespace Net::GProtocol {

Result OnSend_R_TUTORIAL_USER_INFO();
Result OnRecv_A_TUTORIAL_USER_INFO(PacketRead& in);
Result OnSend_R_TUTORIAL_COMPLETE(uint8_t tutorialID);
Result OnRecv_A_TUTORIAL_COMPLETE(PacketRead& in);

/// Tells the server that the user has read the guide of this sub-scene.
void OnSend_N_GUIDE_UPDATE(int mainScene, int subScene);

}  // namespace Net::GProtocol
