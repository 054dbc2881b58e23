#include "social/friends/scene/FriendSubScene.h"

#include "app/frame/AppScene.h"

void FriendSubScene::Enter() { AppScene::Change(ToInt(sceneType)); }
