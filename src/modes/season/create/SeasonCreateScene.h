#pragma once

#include "modes/season/SeasonInfo.h"
#include "modes/season/scene/SeasonSubScene.h"

/// The page for a user who has no season: they pick a level, and the server starts one.
class SeasonCreateScene : public SeasonSubScene {
 public:
  explicit SeasonCreateScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonCreate) {}
  void Enter() override;
  void Exit() override;

 private:
  void OnSelectSeasonLevel(int value);
  void OnCreateSeason();

  /// The season that the server is asked to start. The team stays 0, because the server assigns one.
  SeasonSetInfo setInfo;
};
