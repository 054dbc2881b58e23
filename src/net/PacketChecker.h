#pragma once

#include "engine/scene/Component.h"

/// The watchdog that gives up on requests whose answers do not come. A request is locked until its answer has come, so
/// that it is not sent twice.
class PacketChecker : public Component {
 public:
  /// `limit` is in seconds. `onDisorder` is called if the game server or the live-match server does not answer in time.
  /// `onClubDisorder` is called if the club server does not; the game can go on without that one.
  static Ref<PacketChecker> Active(Object& object, float limit, Callback<> onDisorder, Callback<> onClubDisorder);
  /// Changes the limit of the watchdog that is running.
  static void Refresh(float limit);
  /// Logs all locks, then releases those of the game and live-match servers.
  static void UnlockAll();

  void Checking();

 private:
  void OnStart() override;
  void OnApplicationPause(bool paused) override;
  Routine Watch();

  Callback<> onDisorder, onClubDisorder;
  float normalTime = 0;
  bool pauseState = false;
};
