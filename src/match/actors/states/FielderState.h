#pragma once

#include "engine/anim/Animator.h"
#include "match/actors/AIRotator.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/fielding/DefenseAI.h"

/// The base of the behaviours of whoever is fielding.
class FielderState : public PlayerStateMachineBase {
 public:
  /// The group lies in "DEFENDER.DEFENCER".
  explicit FielderState(std::string_view group);

 protected:
  /// One state for each motion of an enumeration.
  template <class Motion>
  struct Motions {
    std::optional<Motion> Of(const StateInfo& state) const {
      auto found = byHash.find(state.fullPathHash);
      return found == byHash.end() ? std::nullopt : std::optional(found->second);
    }
    bool Has(const StateInfo& state) const { return byHash.contains(state.fullPathHash); }

    std::unordered_map<int, Motion> byHash;
  };

  /// States that bear their motion's name and a suffix.
  template <class Motion>
  Motions<Motion> EachOf(std::string_view suffix) {
    Motions<Motion> motions;
    for (auto [name, value] : EnumNames::Of<Motion>().members) {
      motions.byHash[AddHash(std::string(name).append(suffix))] = static_cast<Motion>(value);
    }
    return motions;
  }
  /// The same, each in the group of its family; the value 0 is no motion.
  template <class Motion>
  Motions<Motion> FamiliesOf(std::string_view suffix) {
    // Nine fielders ask for these in the frame in which the sides change.
    static std::map<std::string, std::vector<std::pair<std::string, Motion>>> known;
    auto [paths, isNew] = known.try_emplace(std::string(suffix));
    for (auto [name, value] : EnumNames::Of<Motion>().members) {
      if (isNew && value != 0) paths->second.emplace_back(InFamily(name).append(suffix), static_cast<Motion>(value));
    }
    Motions<Motion> motions;
    for (const auto& [path, motion] : paths->second) motions.byHash[AddHash(path)] = motion;
    return motions;
  }

  /// Empty outside a match, and until the planner knows him.
  Ref<DefenseAI> ai() const;
  DefenseAIManager& planner() const;
  /// The motions time the catches and throws; in a simulated game the planner does.
  bool isTimedByMotions() const;
  /// The planned moment of the catch has come while this state plays, and the ball is still free.
  bool IsBallDue(const Animator& animator, const StateInfo& state) const;

  void TurnTowards(Vec3 point, float seconds);
  void TurnHome(float seconds) { TurnTowards(Vec3(0), seconds); }
  void TurnAround();
  void HoldBall(const Ref<Object>& hand);
  /// For the eye: it goes to the nearest part of that runner, and comes back when there is none.
  void LayGloveOn(const Ref<PlayerAIAttack>& runner);
  /// Puts him back in front of the wall that a motion has carried him through.
  void PullBackOnField();

 private:
  /// "DIVING.DIVING2" for "DIVING2".
  static std::string InFamily(std::string_view name);
};
