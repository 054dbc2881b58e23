#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "net/Result.h"
#include "ui/boxes/MessageTypes.h"

class CapsuleSceneUI;

/// The capsule machine. Ten draws are ten requests: each one goes out when the one before has been watched.
class CapsuleScene : public Component, public IScene {
 public:
  /// The draws of a run.
  static constexpr int kRun = 10;

  bool OnBack() override { return false; }
  bool OnMove(int /*subScene*/) override { return true; }

  void OnClickOnce() { BeginRun(1); }
  void OnClickTenth();
  /// Sends the next draw of the run; false when there is none, or it cannot be paid.
  bool DrawNext();
  void StopRun() { triggerCount = 0; }
  /// What the server refused.
  void OnError(Net::Result result);

  Ref<CapsuleSceneUI> sceneUI;
  /// The draws of the run that are still to be sent.
  int triggerCount = 0;

 protected:
  void OnStart() override;
  void OnUpdate() override;
  void OnDestroy() override;

 private:
  void BeginRun(int count);

  SceneProtocol<CapsuleScene> sceneProtocol;
  /// A whole run is paid one way.
  bool isPaidInCash = false;
  float prevRefreshTime = 0;
};
