/*
 * Gives the states their scene's UI and protocol, which takes the full definition of `LoginScene`.
 */
#include "shell/login/states/LoginState.h"

#include "shell/login/LoginScene.h"

LoginSceneUI& LoginState::sceneUI() const { return *sceneMgr.sceneUI; }

LoginSceneProtocol& LoginState::protocol() const { return sceneMgr.sceneProtocol; }
