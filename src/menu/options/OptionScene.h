/*
 * Joins the tab manager and the UI: a tab change, from OnStart or from a toggle, runs through
 * StateChange, which passes the type to the manager.
 */
#pragma once

#include "menu/options/OptionSceneManager.h"
#include "net/HostScene.h"

class OptionSceneUI;

/// Hosts the user's settings, their account and the credits.
class OptionScene : public HostScene<OptionScene, OptionSceneUI, OptionSceneManager> {
 public:
  static constexpr StringId kTitle{991030};

  bool OnBack() override { return false; }
  bool OnMove(int) override { return true; }
  void StateChange(OptionSubScene::Type type) { sceneMgr.Change(type, true); }
  void Refresh();

 protected:
  void OnStart() override;
};
