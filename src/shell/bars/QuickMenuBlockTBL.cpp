/*
 * Reads pairs of scene and sub-scene from a table and finds a place in it by matching both values
 * exactly.
 */
#include "shell/bars/QuickMenuBlockTBL.h"

TABLE(QuickMenuBlockTBL)

QuickMenuBlockData QuickMenuBlockTBL::ReadRow(const Row& row) { return {row.Enum<SceneType>(0), row.Int(1)}; }

bool QuickMenuBlockTBL::IsExistInList(SceneType sceneType, int subSceneType) {
  return FindRow([&](const auto& data) { return data.sceneType == sceneType && data.subSceneType == subSceneType; });
}
