#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class CapsuleSceneUI;

/// The capsule machine, from which the user draws one capsule, or ten in a run. Each draw of a run is a request of its
/// own, sent once the prize before it has been shown.
class CapsuleScene : public Component, public IScene {
 public:
  /// The number of draws in a run.
  static constexpr int kRun = 10;

  bool OnBack() override { return false; }
  bool OnMove(int /*subScene*/) override { return true; }

  void OnClickOnce() { BeginRun(1); }
  void OnClickTenth();
  /// Sends the next draw of the run; false if none is left, or if the user can't pay it.
  bool DrawNext();
  void StopRun() { triggerCount = 0; }
  /// Ends the run after a refusal, and tells the user the reason.
  void OnError(Net::Result result);

  Ref<CapsuleSceneUI> sceneUI;
  /// How many draws of the run are still to be sent.
  int triggerCount = 0;

 protected:
  void OnStart() override;
  void OnUpdate() override;
  void OnDestroy() override;

 private:
  void BeginRun(int count);

  SceneProtocol<CapsuleScene> sceneProtocol;
  /// True if the run is paid in diamonds, false if it is paid in coins.
  bool isPaidInCash = false;
  float prevRefreshTime = 0;
};
