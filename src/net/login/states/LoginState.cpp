#include "net/login/states/LoginState.h"

#include "net/login/LoginScene.h"

LoginSceneUI& LoginState::sceneUI() const { return *sceneMgr.sceneUI; }

LoginSceneProtocol& LoginState::protocol() const { return sceneMgr.sceneProtocol; }
