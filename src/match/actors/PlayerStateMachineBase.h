#pragma once

#include "app/helpers/CustomTimer.h"
#include "engine/anim/StateBehaviour.h"

namespace Match {
class Player;
}

/// The base of the behaviours that turn a player's motions into events of the match and into moves of his body.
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
  /// Some states of the group.
  struct States {
    bool Has(const StateInfo& state) const { return Contains(hashes, state.fullPathHash); }

    std::vector<int> hashes;
  };

  int AddHash(std::string_view name);
  States Named(std::initializer_list<std::string_view> names);
  /// Lets the player's shadows and markers follow his body from now on.
  void ShadowUpdateChecker();
  /// True if the behaviour has its player, and he is in a match instead of a viewer.
  bool isInMatch() const;

  // Root motion. If there is no player, the other moves call `MoveModel`.
  static void MoveModel(Animator& animator);
  /// Moves the player along the ground.
  void MovePlayer(Animator& animator);
  /// Moves the player along the ground, unless that would take him off the playing field.
  void MovePlayerInside(Animator& animator);
  void TurnPlayer(Animator& animator);

  Ref<Match::Player> m_Player;
  CustomTimer m_Timer;
};
