#pragma once

#include "ui/boxes/MessageTypes.h"

/// Runs in every frame, whatever the scene: handles the back key and calls `AppData::Update`.
class g_AppManager : public Component {
 protected:
  void OnUpdate() override;

 private:
  double backTime = 0;
};

/// The first stage of the start-up, and the ways out of the application.
namespace AppMaster {

/// Created on first use.
Ref<g_AppManager> appMgr();
/// Sets up what works without downloaded data; the login scene calls it when it is created.
void Initialize();

/// Offers the back key to the open screens, then to the scene, then goes back one scene. Always true.
bool OnBack();
/// Lets the platform ask whether the user wants to leave.
void ShowGameExit();
void ForceQuit();
/// Starts over from the logo scene.
void ForceRestart();

// Answers of message boxes.
void OnForceQuit(MsgID msgID);
void OnForceRestart(MsgID msgID);
/// Quits unless the user agrees to update.
void OnUpdateVersion(MsgID msgID);

}  // namespace AppMaster
