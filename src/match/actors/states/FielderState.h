#pragma once

#include "engine/anim/Animator.h"
#include "match/actors/AIRotator.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/fielding/DefenseAI.h"

/// The base class of the code that runs while an animation state of a fielder plays.
class FielderState : public PlayerStateMachineBase {
 public:
  /// `group` is a group of states within "DEFENDER.DEFENCER", such as "THROW". `tools/content/controllers/defender.py`
  /// defines them.
  explicit FielderState(std::string_view group);

 protected:
  /// Finds the motion that an animation state plays.
  template <class Motion>
  struct Motions {
    std::optional<Motion> Of(const StateInfo& state) const {
      auto found = byHash.find(state.fullPathHash);
      return found == byHash.end() ? std::nullopt : std::optional(found->second);
    }
    bool Has(const StateInfo& state) const { return byHash.contains(state.fullPathHash); }

    std::unordered_map<int, Motion> byHash;
  };

  /// The animation states of all motions. A state has the name of its motion, followed by `suffix`.
  template <class Motion>
  Motions<Motion> EachOf(std::string_view suffix) {
    Motions<Motion> motions;
    for (auto [name, value] : EnumNames::Of<Motion>().members) {
      motions.byHash[AddHash(std::string(name).append(suffix))] = static_cast<Motion>(value);
    }
    return motions;
  }
  /// Does the same as `EachOf` for motions that are grouped by families: the state of `DIVING2` is "DIVING.DIVING2".
  /// The value 0 has no state.
  template <class Motion>
  Motions<Motion> FamiliesOf(std::string_view suffix) {
    // Cached, because nine fielders ask for these names in the frame in which the teams change sides.
    static std::map<std::string, std::vector<std::pair<std::string, Motion>>> known;
    auto [paths, isNew] = known.try_emplace(std::string(suffix));
    for (auto [name, value] : EnumNames::Of<Motion>().members) {
      if (isNew && value != 0) paths->second.emplace_back(InFamily(name).append(suffix), static_cast<Motion>(value));
    }
    Motions<Motion> motions;
    for (const auto& [path, motion] : paths->second) motions.byHash[AddHash(path)] = motion;
    return motions;
  }

  /// The fielder's AI; empty outside a match, and until the planner (`DefenseAIManager`) knows him.
  Ref<DefenseAI> ai() const;
  DefenseAIManager& planner() const;
  /// True if the fielders' motions decide when a ball is caught and thrown, instead of planned times.
  bool isTimedByMotions() const;
  /// True if the motion in this state has to catch the ball now: the planned time of the catch has come, and nobody has
  /// the ball yet.
  bool IsBallDue(const Animator& animator, const StateInfo& state) const;

  void TurnTowards(Vec3 point, float seconds);
  void TurnHome(float seconds) { TurnTowards(Vec3(0), seconds); }
  void TurnAround();
  void HoldBall(const Ref<Object>& hand);
  /// Moves the glove onto the runner's body, or back if there is no runner. This has no effect on the play.
  void LayGloveOn(const Ref<PlayerAIAttack>& runner);
  /// Puts the fielder back in front of a wall through which his motion has carried him.
  void PullBackOnField();

 private:
  /// "DIVING.DIVING2" for "DIVING2".
  static std::string InFamily(std::string_view name);
};
