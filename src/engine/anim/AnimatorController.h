#pragma once

#include "engine/anim/Gaits.h"
#include "engine/anim/StateBehaviour.h"

GAME_ENUM(ParameterKind, int, Int, Float, Bool, Trigger)

/// The plan of an animation state machine, shared by all animators that play it. One without states is only a list of
/// clips.
class AnimatorController {
 public:
  static constexpr std::array extensions{".controller"};
  static Ptr<AnimatorController> Decode(const AssetFile& file);

  static constexpr int kNone = -1;

  struct Parameter {
    std::string name;
    ParameterKind kind;
  };
  struct Condition {
    enum class Test { Equal, NotEqual, Less, Greater };

    int parameter;
    Test test;
    float value;
  };
  struct Transition {
    int target;
    std::vector<Condition> conditions;
    /// The earliest normalized time of the old state at which the transition may be taken.
    float at = 0;
    /// In seconds.
    float blend = 0;
    /// The groups that are left aren't notified.
    bool isJump = false;
    /// As a group's transition it also cuts a committed state short.
    bool isUrgent = false;
  };
  /// Where a clip plays whose root motion moves only the body, and leaves the model's object where it is.
  struct Stage {
    Vec3 place{0};
    /// Degrees to the right, and how many more in each second.
    float facing = 0, turn = 0;
  };
  struct Behaviour {
    BehaviourRegistration::Maker maker;
    StateBehaviour::Settings settings;
    int group;
  };
  /// A state, or a group of states and groups.
  struct Node {
    bool isGroup() const { return clip == kNone; }

    std::string path;
    int hash = 0;
    /// The groups around it from the outermost inwards, and last the node itself.
    std::vector<int> lineage;
    /// The behaviours of all nodes in its lineage.
    std::vector<int> behaviours;
    /// The first whose conditions hold is taken. A group's transitions are open to every state inside and come before
    /// that state's own.
    std::vector<Transition> transitions;
    /// Where a group goes when it is entered; the last has no conditions.
    std::vector<Transition> entries;

    int clip = kNone;
    float speed = 1;
    bool loop = false;
    /// The bool parameter that mirrors the clip.
    int mirror = kNone;
    /// How long the old pose shows through after `Animator::Play`.
    float playBlend = 0;
    /// The normalized time of a blow, such as the bat meeting the ball; -1 without one. The first frame after it still
    /// shows that moment.
    float blow = -1;
    /// Only its own transitions and urgent ones lead out of it.
    bool isCommitted = false;
    std::optional<Stage> stage;
  };

  int FindNode(int hash) const;
  int FindParameter(int hash, ParameterKind kind) const;

  std::vector<Parameter> parameters;
  std::vector<MotionClip> clips;
  std::vector<Gait> gaits;
  std::vector<Behaviour> behaviours;
  std::vector<Node> nodes;
  int start = kNone;
  /// The float parameter that gets the model's speed over the ground.
  int speedParameter = kNone;
  /// The bone that `Animator::LookAt` turns.
  std::string head;

  std::unordered_map<int, int> nodeByHash, parameterByHash;
};
