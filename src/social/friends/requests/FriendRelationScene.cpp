#include "social/friends/requests/FriendRelationScene.h"

#include "social/friends/FriendData.h"
#include "social/friends/FriendMessages.h"
#include "social/friends/requests/FriendRelationSceneUI.h"
#include "social/friends/scene/FriendScene.h"
#include "social/friends/scene/FriendSceneUI.h"
#include "ui/screens/UIUtil.h"

using namespace Net::GProtocol;

void FriendRelationScene::Enter() {
  FriendSubScene::Enter();
  ui = scene.sceneUI->ActiveUI<FriendRelationSceneUI>(sceneType);
  ui->actions = {.onCancel = [](const auto& user) { OnSend_R_FRIEND_REQUEST_CANCEL(*user); },
                 .onAccept = [](const auto& user) { OnSend_R_FRIEND_CONFIRM(*user); },
                 .onDelete = [](const auto& user) { OnSend_R_FRIEND_REQUEST_DENY(*user); },
                 .onRequest = [](const auto& user) { OnSend_R_FRIEND_REQUEST(user->friendName); }};
  Apply();
}

void FriendRelationScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void FriendRelationScene::Apply() {
  if (ui) ui->Apply();
}
