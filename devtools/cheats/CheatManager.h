#pragma once

#include "devtools/frame/Inspector.h"

class CheatManager;
class cheat_batter;
class cheat_camera;
class cheat_defenser;
class cheat_pitcher;
class cheat_runner;
class cheat_util;

namespace Match {
class GameManager;
}

GAME_ENUM(cheatType, int, none = -1, pitcher, batter, runner, defenser, utility, camera, total)

/// The running match if it is the test match, which this tool and `./play --match` start; else null, so that no cheat
/// reaches a match that is reported for rewards.
Match::GameManager* TestMatch();

/// The heading of settings that have no effect.
inline constexpr const char* kHeldOnly = "The match reads none of these:";

/// One page of cheats.
class cheatBase : public Component {
 public:
  virtual void Initialize(CheatManager& manager);

  Ref<CheatManager> mgr;

 protected:
  Remark held{kHeldOnly};
};

/// Holds the pages of cheats for a match.
class CheatManager : public Component {
 public:
  void Initialize();

  Ref<cheat_pitcher> cheatPitcher() const;
  Ref<cheat_batter> cheatBatter() const;
  Ref<cheat_runner> cheatRunner() const;
  Ref<cheat_defenser> cheatDefenser() const;
  Ref<cheat_util> cheatUtil() const;
  Ref<cheat_camera> cheatCamera() const;

  /// The page that is shown.
  cheatType type = cheatType::none;
  std::array<Ref<cheatBase>, ToInt(cheatType::total)> cheat;

 protected:
  void OnCreate() override;
};
