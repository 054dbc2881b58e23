#include "social/friends/FriendMatchInviteBoxUI.h"

#include "app/text/TextUtility.h"
#include "ui/boxes/MessageBoxUI.h"

namespace {
bool isWaiting = false;
}

void FriendMatchInviteBoxUI::Open(const std::string& name, Callback<> onCancel) {
  Close();
  MessageBoxUI::Open({.msg = Manage::Utility::GetStringFormat(812002, AsTyped(name)),
                      .ok = StringId{900952},
                      .onMsg = [onCancel](MsgID) {
                        if (std::exchange(isWaiting, false)) onCancel();
                      }});
  isWaiting = true;
}

void FriendMatchInviteBoxUI::Close() {
  if (std::exchange(isWaiting, false)) MessageBoxUI::Close();
}
