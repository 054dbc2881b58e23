#pragma once

#include "modes/season/SeasonInfo.h"
#include "modes/season/scene/SeasonSubScene.h"

/// The user has no season: they pick a level, and the server starts one.
class SeasonCreateScene : public SeasonSubScene {
 public:
  explicit SeasonCreateScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonCreate) {}
  void Enter() override;
  void Exit() override;

 private:
  void OnSelectSeasonLevel(int value);
  void OnCreateSeason();

  /// Its team stays 0, because the server assigns one.
  SeasonSetInfo setInfo;
};
