#pragma once

#include "app/helpers/CustomTimer.h"
#include "engine/anim/StateBehaviour.h"

namespace Match {
class Player;
}

/// The base class of the behaviours. A behaviour is the code that runs while the animation states of one group play: it
/// turns a player's motions into events of the match and into moves of his body.
class PlayerStateMachineBase : public StateBehaviour {
 public:
  explicit PlayerStateMachineBase(std::string_view groupPath);

  virtual void Initialize(Match::Player& player);
  bool IsEqualHash(std::string_view groupPath) const { return m_szHashPath == groupPath; }
  std::string GetHashPath(std::string_view szPath) const;
  /// The name of a state to which this behaviour reacts; empty for all others.
  std::string_view FindHash(int stateHash) const;

  void OnStateEnter(Animator&, const StateInfo&) override { ShadowUpdateChecker(); }

  const std::string m_szHashPath;
  const int m_nStateMachineHash;
  /// The states to which this behaviour reacts, by their hash.
  std::map<int, std::string> dicState;

 protected:
  /// A few of the group's states, which the behaviour treats alike.
  struct States {
    bool Has(const StateInfo& state) const { return Contains(hashes, state.fullPathHash); }

    std::vector<int> hashes;
  };

  int AddHash(std::string_view name);
  States Named(std::initializer_list<std::string_view> names);
  /// Lets the player's shadows and markers follow his body from now on.
  void ShadowUpdateChecker();
  /// False in menus, which also show players, and until the behaviour knows its player.
  bool isInMatch() const;

  // These move the player as his animation does. If there is no player, they only move the model, as `MoveModel` does.
  static void MoveModel(Animator& animator);
  /// Moves the player along the ground.
  void MovePlayer(Animator& animator);
  /// Moves the player along the ground, unless that would take him off the playing field.
  void MovePlayerInside(Animator& animator);
  void TurnPlayer(Animator& animator);

  Ref<Match::Player> m_Player;
  CustomTimer m_Timer;
};
