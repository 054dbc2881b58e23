#pragma once

#include "app/frame/SceneType.h"

/// The only way from one scene to another.
class AppScene : public Singleton<AppScene> {
 public:
  static void Load(SceneType type, bool force);
  static SceneType sceneType();
};
