#include "social/club/scene/ClubSubScene.h"

#include "app/frame/AppScene.h"

void ClubSubScene::Enter() { AppScene::Change(ToInt(sceneType)); }
