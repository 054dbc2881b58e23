#pragma once

#include "engine/anim/Gaits.h"
#include "engine/anim/StateBehaviour.h"

GAME_ENUM(ParameterKind, int, Int, Float, Bool, Trigger)

/// The states that an animated figure can be in, such as standing or swinging a bat, and the transitions between them.
/// Several animators can play the same controller. Without states it is only a list of clips. Normalized times count in
/// lengths of the clip: 0.5 is half way through.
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
    /// How far the old state must have played before the transition can be taken, as a normalized time.
    float at = 0;
    /// In seconds.
    float blend = 0;
    /// True if the behaviours of the groups that are left get no `OnStateMachineExit`.
    bool isJump = false;
    /// For a group's transition: true if it may also leave a state that `isCommitted`.
    bool isUrgent = false;
  };
  /// Where the body is in a clip that moves it while the model's object stays where it is. It begins at `place`,
  /// relative to the object.
  struct Stage {
    Vec3 place{0};
    /// In degrees to the right: how far the body is turned at first, and how much farther in each second.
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
    /// The first whose conditions hold is taken. A group's transitions also lead out of every state inside it, and are
    /// tried before that state's own.
    std::vector<Transition> transitions;
    /// For a group: the states and groups that it can begin with. The first whose conditions hold is entered. The last
    /// one has no conditions.
    std::vector<Transition> entries;

    int clip = kNone;
    float speed = 1;
    bool loop = false;
    /// The bool parameter that mirrors the clip.
    int mirror = kNone;
    /// How many seconds the old pose shows through after `Animator::Play`.
    float playBlend = 0;
    /// The normalized time of a blow, such as the bat meeting the ball; -1 without one. Frames rarely fall on that
    /// moment, so the first frame after it shows the figure as it was then.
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
